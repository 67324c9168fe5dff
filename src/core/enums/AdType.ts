/** What a rewarded advert is watched for; the number goes to the host app. */
export enum AdType {
  doubleBenifit = 1,
  foodNolimit = 2,
  copper = 3,
  gold = 4,
  addItem = 6,
  sign = 7,
  guestEventReset = 8,
  HearQuiky = 9,
  adventureAutoCollect = 10,
  advBoxUp = 11,
  stallUpgradeStar = 12,
  adventureSuccess = 13,
  advTerritorySuperRefresh = 14,
  searchRefresh = advTerritorySuperRefresh,
}
