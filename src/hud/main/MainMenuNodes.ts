import type { CountUp } from '../../core/looks/CountUp';
import type { Landing } from '../../core/looks/Landing';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { Iris } from './Iris';

/** The parts of the main screen, as its prefab hands them over. */
export abstract class MainMenuNodes extends Component {
  labelCopper!: CountUp;
  labelGold!: CountUp;
  textLevel!: Label;
  progress!: Sprite;

  /** The two countdowns. */
  timeNode!: Node;
  labelTime!: Label;
  lankTimeNode!: Node;
  labelLankeTime!: Label;

  topNode!: Node;
  topBg!: Node;
  bottomNode!: Node;
  shopPart!: Node;
  advenPart!: Node;
  btnList: Node[] = [];
  advbtnList: Node[] = [];
  taskNode!: Node;

  btnSign!: Node;
  btnGuestEvent!: Node;
  btnGift!: Node;
  btnDailyTask!: Node;
  btnSuperGift1!: Node;
  btnMenu!: Node;
  btnTreasure!: Node;
  btnAdventure!: Node;
  btnCEO!: Node;
  btnFirstCharge!: Node;
  btnActivity!: Node;
  btnLanke!: Node;
  btnCat!: Node;
  btnWarehouse!: Node;

  shopRedPoint!: Node;
  eventRedPoint!: Node;
  lankeRedpoint!: Node;
  catRedpoint!: Node;
  advRedpoint!: Node;
  adv_drawRedPoint!: Node;
  signRedPoint!: Node;
  dailyRedPoint!: Node;
  giftShopRedPoint!: Node;
  menuRedPoint!: Node;
  chefRedPoint!: Node;
  guestRedPoint!: Node;
  firstChargeRedPoint!: Node;
  warehouseRedpoint!: Node;
  treasureRedpoint!: Node;
  activityRedpoint!: Node;
  keeperRedpoint!: Node;
  advTerritoryRedpoint!: Node;
  adventureRedPoint!: Node;
  gift1RedPoint!: Node;

  /** Where copper flies to. */
  coinFlyPos!: Landing;

  iris!: Iris;

  /** Points at the lucky cat when a task asks for it. */
  finger!: Node;
  fingerPos!: Node;
  /** Keeps the buttons out of reach between two steps of a lesson. */
  guideMask!: Node;
  btnDasao!: Node;
  /** For those who try the game out. */
  btnGM!: Node;
  testBtn!: Node;
}
