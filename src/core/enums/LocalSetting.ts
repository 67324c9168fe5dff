/** Names of items in the device's plain storage. */
export enum LocalSetting {
  startGameTrack = 'startGameTrack',
  realName = 'realName',
  isNew = 'isNew',
  uid = 'uid',
  isUnderage = 'isUnderage',
  openid = 'openId',
}
