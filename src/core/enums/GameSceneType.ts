/** What the main screen lies over. */
export enum GameSceneType {
  SceneShop = 1,
  SceneAdventure = 2,
}
