/** The store's pages, by the number with which it is opened. */
export enum GiftPage {
  adCard = 1,
  gold = 2,
  /** The adventure's page. */
  artifact = 3,
  /** The black market. */
  heishi = 4,
}
