/** The layers of the screen, lowest first. Each value is also the name of the layer's node. */
export enum LayerType {
  Game = 'LayerGame',
  AdventureUI = 'LayerAdventureUI',
  UI = 'LayerUI',
  PopUp = 'LayerPopUp',
  Dialog = 'LayerDialog',
  System = 'LayerSystem',
  Notify = 'LayerNotify',
  Guide = 'LayerGuide',
}
