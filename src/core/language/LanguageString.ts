/** The codes of the languages that the game knows. */
export enum LanguageString {
  zh = 'zh',
  en = 'en',
  tw = 'tw',
  jp = 'jp',
  ko = 'ko',
  th = 'th',
}

export enum LanguageEvent {
  CHANGE = 'LanguageEvent.CHANGE',
  RELEASE_RES = 'LanguageEvent.RELEASE_RES',
}
