/*
 * Runs the main screen: it turns events and a tick each second into counters, buttons, red dots
 * and music, and it moves the player between restaurant and adventure. Events arrive through the
 * message bus, and their handlers read the account afresh instead of keeping copies of it.
 * `sceneType` and `GameMgr.Instance.isInShopPart` both tell where the player is and have to change
 * together; the second also decides whether income flies or is paid at once. Lessons come in
 * through `guideNext`, which looks up what to do by the account's current step.
 */
import { Feature, isOpen } from '../../account/features';
import { doubleIncomeLeft } from '../../account/luckyCat';
import { neighbours } from '../../account/neighbours';
import { smc } from '../../account/smc';
import { GiftType, isGiftOffered } from '../../account/superGifts';
import { AudioType } from '../../core/enums/AudioType';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { GameEvent } from '../../core/GameEvent';
import type { GameEventMap } from '../../core/GameEventMap';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { dissolve } from '../../engine/scene/dissolve';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { LangData } from '../../tables/LangData';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import type { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import { CoinFlight } from '../coins/CoinFlight';
import { refreshShopDots } from '../dots/shopDots';
import { territoriesWait } from '../dots/territories';
import { refreshFeatureButtons } from './featureButtons';
import { lessonSteps } from './lessons';
import { MainMenuButtons } from './MainMenuButtons';
import { mainScreen } from './mainScreen';
import { adventureTabs, highlight, openTab, shopTabs } from './navigation';

const musicVolume = 0.5;
const barTextId = 3001;

/** Lies over the street and the adventure for the whole run: counters, features, navigation. */
export class MainMenu extends MainMenuButtons {
  /**
   * Says which of the two places is shown. `changeScene` compares with it, so a value that lags
   * behind would make a switch be skipped or done twice.
   */
  sceneType = GameSceneType.SceneShop;
  /** The first-charge screen has opened by itself, or no longer needs to. */
  isFirstUnlock = false;
  /**
   * Fetched once on loading; nothing in this class renews it.
   */
  dataList: readonly TaskConfigData[] = [];
  private coins!: CoinFlight;

  /**
   * The coin flight must exist before `listen`, because a CoinFly event goes straight to it. The
   * iris gets its two callbacks here: one for the dark moment, one for when the view is open again
   * and the lesson goes on.
   */
  override onLoad(): void {
    this.coins = new CoinFlight(this.node, this.coinFlyPos);
    this.iris.onDark = () => GameMgr.Instance.shop?.ShopView.hideGost();
    this.iris.onOpen = () => this.wakeUp();
    for (const button of [this.btnGM, this.testBtn]) button.active = services.config.game.isTrial;
    this.listen();
    this.dataList = TaskMgr.Instance.getDailyTaskData();
    // `refreshTime` is an arrow function held in a field, so it keeps its `this` when it is handed
    // over as a bare function.
    this.schedule(this.refreshTime, 1);
  }

  override start(): void {
    mainScreen.running = this;
    // If the feature is already open when the menu starts, the flag is set from the beginning and
    // the screen does not present itself again.
    this.isFirstUnlock = isOpen(Feature.firstCharge);
    this.refreshUI();
    this.refreshBtn();
    this.refreshSuperGiftBtn();
    this.sceneType = GameSceneType.SceneShop;
    services.audio.volumeMusic = musicVolume;
    services.audio.playMusic(AudioType.Bgm_Menu);
    this.refreshRedPoint();
    this.refreshCopper();
  }

  /**
   * The listeners were registered with `this` as their target, and one call takes them all off.
   * Piles still in the air are landed, since nothing would bring them down later.
   */
  override onDestroy(): void {
    services.message.targetOff(this);
    this.coins.landAll();
  }

  /**
   * Handlers get the event's name first and its content second, hence the unused `_` in those that
   * need the content. A new listener must pass `this` as well, or `onDestroy` would not remove it.
   */
  private listen(): void {
    const on = services.message;
    on.on(GameEvent.ShopLevelUp, this.onHander, this);
    on.on(GameEvent.AdventureUpLevelTips, this.onHander, this);
    on.on(GameEvent.CoinFly, this.creatCoin, this);
    on.on(GameEvent.MainTaskFinish, this.refreshUI, this);
    on.on(GameEvent.MainMenuSwitchTop, this.switchTopBar, this);
    on.on(GameEvent.GuestEventUnlock, this.refreshBtn, this);
    on.on(GameEvent.ShowFingerMainView, this.showFinger, this);
    on.on(GameEvent.RefreshSuperGift, this.refreshSuperGiftBtn, this);
    on.on(GameEvent.RefreshGuideMask, this.refreshMask, this);
    on.on(GameEvent.GuideNext, this.guideNext, this);
    on.on(GameEvent.RefreshNave, this.refreshBtn, this);
    on.on(GameEvent.RefreshRedPoint, this.refreshRedPoint, this);
    on.on(GameEvent.RefreshAdvRedPoint, this.refreshAdvRedPoint, this);
    on.on(GameEvent.RefreshAdvDrawRedPoint, this.refreshAdvDrawRedPoint, this);
    on.on(GameEvent.CopperChange, this.refreshCopper, this);
    on.on(GameEvent.AdventureTerritoryRedDot, this.refreshAdvTerritoryRedPoint, this);
    on.on('app-left', this.landCoins, this);
  }

  onHander(): void {
    this.refreshUI();
    this.refreshBtn();
  }

  // What the player owns

  refreshCopper(): void {
    const account = smc.account.AccountModel;
    this.labelCopper.show(account.copper);
    // Gold has no event of its own here; it is redrawn along with the copper.
    this.labelGold.show(account.gold);
  }

  /**
   * In the restaurant the piles fly from their stall to the counter. On an adventure there is no
   * street to fly over, so they are paid without icons.
   */
  creatCoin(_: string, [piles, stallId]: GameEventMap[GameEvent.CoinFly]): void {
    const { shop, isInShopPart } = GameMgr.Instance;
    if (!isInShopPart) {
      this.coins.arrive(piles);
      return;
    }
    // Without a shop or a parent for this stall, the coins start from the middle of the menu's own
    // node.
    const stall = shop?.ShopView.getStallParent(stallId);
    this.coins.start(piles, (stall ?? this.node).worldPosition, stallId);
  }

  /** The saved game that the others have just written lacks what was still in the air. */
  private landCoins(): void {
    // The flight is landed first, so the map written here already holds the copper. If `landAll`
    // returns false, no second save is made.
    if (this.coins.landAll()) smc.api.saveGame(smc.account.AccountModel.map);
  }

  // The shop's level

  refreshUI(): void {
    const account = smc.account.AccountModel;
    const { usr } = account;
    this.textLevel.text = services.language.getLangString(
      new LangData(barTextId).getDesc(),
      account.shopLevel,
    );
    // The level's text is already set at this point. A level without a row keeps the bar and the
    // dot as they were.
    const row = ShopLevelConfigData.getDataById(account.shopLevel);
    if (!row) return;
    // Despite its name, `isUnlock` is used as a number: how many tasks the level asks for. With 27
    // asked and 26 done the bar stands at 26/27.
    const { isUnlock: target } = row;
    const done = usr.shoplevelTaskList.length;
    // Without the test for `target > 0`, a level that asks for nothing would count as full with 0
    // of 0 and light the dot.
    const isFull = target > 0 && done >= target;
    this.shopRedPoint.active = isFull;
    // Nothing is left to do at the last level.
    this.progress.fillRange = target > 0 ? Math.min(1, done / target) : 1;
  }

  // Features and their red dots

  refreshBtn(): void {
    refreshFeatureButtons(this);
  }

  /**
   * Runs every second by way of `refreshTime`, and also on its own event. Nothing called from here
   * may send RefreshRedPoint, or it would call itself without end.
   */
  refreshRedPoint(): void {
    refreshShopDots(this);
    this.refreshAdvRedPoint();
    this.refreshAdvDrawRedPoint();
    this.refreshAdvTerritoryRedPoint();
  }

  refreshSuperGiftBtn(): void {
    const isStoreShown = GameMgr.Instance.isShowBusinessStore;
    // Lights the dot on every refresh while the store is shown; `btn_superGift1` puts it out until
    // the next one.
    if (isStoreShown) this.gift1RedPoint.active = true;
    this.btnSuperGift1.active =
      isStoreShown && isGiftOffered(smc.account.AccountModel.map, GiftType.OfShopLevel);
  }

  refreshAdvRedPoint(): void {
    this.advRedpoint.active = neighbours.adventure.getBaseRootRedDot();
  }
  refreshAdvDrawRedPoint(): void {
    this.adv_drawRedPoint.active = neighbours.adventure.getTempHammer() > 0;
  }
  refreshAdvTerritoryRedPoint(): void {
    this.advTerritoryRedpoint.active = territoriesWait(smc.account.AccountModel);
  }

  // The clock

  readonly refreshTime = (): void => {
    const account = smc.account.AccountModel;
    const doubleLeft = doubleIncomeLeft(account.usr);
    const isDouble = doubleLeft > 0;
    this.timeNode.active = isDouble;
    // Milliseconds become whole seconds, rounded down: 359,400 left reads 05:59, and the last 600
    // read 00:00 until the time is truly over.
    if (isDouble) this.labelTime.text = this.GetFormatTime(Math.floor(doubleLeft / 1000));

    // Handed on without a division, so this value is in seconds already, unlike the doubling
    // above. It is read here, not counted down.
    const { lankeColdTime } = account.map.saveLanke;
    this.lankTimeNode.active = lankeColdTime > 0;
    if (lankeColdTime > 0) this.labelLankeTime.text = this.GetFormatTime(lankeColdTime);
    // Time alone lights some red dots and puts others out, here and on the open screens.
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  };

  GetFormatTime(seconds: number): string {
    return StringUtil.minutesAndSeconds(seconds);
  }

  // Restaurant and adventure

  changeScene(target: GameSceneType, callback?: () => void, argument = 0): void {
    // The callback runs after a switch, and also when the player is already there. If there is no
    // adventure, the method leaves before it. `argument` matters only on the way into the
    // adventure.
    if (this.sceneType !== target) {
      if (target === GameSceneType.SceneShop) this.showShop();
      else if (!this.showAdventure(argument)) return;
    }
    callback?.();
  }

  /**
   * The lesson in the adventure can hold the player back; `changeScene` does not ask about it.
   */
  onBtnBackToShop(): void {
    if (neighbours.adventure.passIdleGuide) this.showShop();
  }

  private showShop(): void {
    dissolve();
    GameMgr.Instance.hideAdventure();
    // The bars are not touched directly: the event comes back to `switchTopBar`, and other
    // listeners hear it too.
    services.message.dispatchEvent(GameEvent.MainMenuSwitchTop, true);
    services.gui.remove(UIID.AdventureView);
    this.sceneType = GameSceneType.SceneShop;
    GameMgr.Instance.isInShopPart = true;
    services.audio.playMusic(AudioType.Bgm_Menu);
  }

  /** False while there is no adventure. */
  private showAdventure(argument: number): boolean {
    // Asked before anything changes, so a refusal leaves scene, music and bars as they are.
    if (!GameMgr.Instance.hasAdventure) {
      console.info('There is no adventure yet');
      return false;
    }
    this.sceneType = GameSceneType.SceneAdventure;
    dissolve();
    // Not waited for: the view opens and the flags change while this may still be at work.
    void GameMgr.Instance.showAdventure();
    services.gui.open(UIID.AdventureView, argument);
    GameMgr.Instance.isInShopPart = false;
    services.audio.playMusic(AudioType.Bgm_Adventure);
    return true;
  }

  switchTopBar(_: string, isShop: boolean): void {
    this.topNode.active = isShop;
    this.topBg.active = isShop;
    this.shopPart.active = isShop;
    this.advenPart.active = !isShop;
    // The way home tells what waits there by now.
    if (!isShop) this.refreshRedPoint();
  }

  onBtnNavClick(_: TouchEvent, tab: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    const index = Number.parseInt(tab, 10);
    // The index comes from the prefab as text and must mean the same tab in `shopTabs` and in
    // `btnList`. The highlight moves only if `openTab` reports success, so a locked tab is not
    // marked.
    if (openTab(this, shopTabs[index])) this.setSelected(index);
  }
  setSelected(index: number): void {
    highlight(this.btnList, index);
  }

  onAdvBtnNavClick(_: TouchEvent, tab: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The click is heard even while the lesson holds the tabs, but nothing opens.
    if (!neighbours.adventure.passIdleGuide) return;
    const index = Number.parseInt(tab, 10);
    if (openTab(this, adventureTabs[index])) this.setAdvSelected(index);
  }
  setAdvSelected(index: number): void {
    highlight(this.advbtnList, index);
  }

  // Lessons

  guideNext(): void {
    // A step without an entry in the table is passed over silently.
    lessonSteps[smc.account.AccountModel.guideStep]?.(this);
  }

  refreshMask(_: string, isShown: boolean): void {
    this.guideMask.active = isShown;
  }

  /**
   * Sets the place anew each time, because a tap on the cat moves the finger far to the side as
   * well as hiding it.
   */
  showFinger(): void {
    const { x, y } = this.fingerPos.worldPosition;
    this.finger.active = true;
    this.finger.worldPosition = { x, y };
  }

  /** Closes the view over the manager, who has fallen. */
  draw(): void {
    // Without a shop or a manager the circle closes around the menu's own position.
    this.iris.draw((GameMgr.Instance.shop?.ShopView.admin?.node ?? this.node).worldPosition);
  }

  private wakeUp(): void {
    // The step has to be set before GuideNext is sent, as `guideNext` looks up the lesson by it.
    smc.account.AccountModel.guideStep = Step.managerWakes;
    services.message.dispatchEvent(GameEvent.GuideNext);
    guide.talk(
      new talkData(AvatarSpineType.avatar, 850701, AvatarFaceType.idle),
      new talkData(AvatarSpineType.chef, 850702, AvatarFaceType.idle),
    );
  }
}
