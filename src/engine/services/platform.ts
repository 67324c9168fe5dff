/** Where the game runs. The native apps and the mini-game hosts say so before the boot. */
export type Host = 'browser' | 'android' | 'ios' | 'weixin' | 'bytedance';

export const platform = {
  host: 'browser' as Host,
  /** The device's language code, in lower case, such as "zh-hans-cn". */
  systemLanguage: '',
  get isNative(): boolean {
    return this.host === 'android' || this.host === 'ios';
  },
};
