/** Items of the local store, and commands of the game server. */
export enum API_CMD {
  login = 'login',
}
