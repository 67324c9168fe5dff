/*
 * Runs the crew's window: tabs, places, training and the shift clock. `start` draws everything
 * once; afterwards events redraw single parts, a timer moves the clock each second, and a new
 * level redraws the whole crew. The data stays in the account's `saveKeeper`; the window itself
 * keeps just the tab to start with and the selected place. Hiring and filling a place are left to
 * two components of their own, and taps that may belong to the lesson are reported to
 * `KeeperLesson`.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import type { FootTabs } from '../../core/looks/FootTabs';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import type { Label } from '../../engine/scene/ui/Label';
import { Sprite } from '../../engine/scene/ui/Sprite';
import type { Price } from '../../goods/Price';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { shiftLeft } from '../../restaurant/game/shift';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import type { ChooseNodeCtr } from './ChooseNodeCtr';
import { showFace } from './KeeperCard';
import type { KeeperItemCtr } from './KeeperItemCtr';
import { KeeperLesson } from './KeeperLesson';
import type { KepperSwitchNodeCtr } from './KepperSwitchNodeCtr';
import {
  canHire,
  crewWaits,
  highestLevel,
  keeperAt,
  missingExp,
  rowOf,
  skillText,
  starsOf,
  startShift,
  train,
} from './rules';

/**
 * The opener counts tabs from 1, `showTab` from 0, so this is index 1 there.
 */
const hiringTab = 2;

/** The crew of shopkeepers: its level, its places and its hours of work. */
export class ShopKeeperView extends Screen {
  tabs!: FootTabs;
  upgradeRedpoint!: Node;
  chooseRedpoint!: Node;
  upgradeNode!: Node;
  chooseNode!: ChooseNodeCtr;
  switchNode!: KepperSwitchNodeCtr;
  /**
   * Filled by the prefab in the order of the places, so place 1 is at index 0.
   */
  readonly slots: KeeperItemCtr[] = [];

  skillNode!: Node;
  iconBg!: Node;
  icon!: Node;
  labelKeeperSkill!: Label;

  labelLevel!: Label;
  readonly starList: Node[] = [];
  labelExp!: Label;
  progress!: Sprite;
  btnOne!: Node;
  coastOne!: Price;
  btnMult!: Node;
  coastMult!: Price;
  btnMax!: Node;

  attNode!: Node;
  /**
   * These three run side by side: the same index means the same value, for this level and for the
   * next.
   */
  readonly nowAtts: Label[] = [];
  readonly nextAtts: Label[] = [];
  readonly nextAttNode: Node[] = [];

  btnStart!: Node;
  btnRest!: Node;
  labelRestTime!: Label;
  btnWorking!: Node;
  labelWorkingTime!: Label;

  private startIndex = 1;
  /**
   * Moves only to places where somebody sits, so `refreshSlots` can count on finding a shopkeeper
   * there.
   */
  private nowPosIndex = 1;
  private readonly lesson = new KeeperLesson(this);

  /**
   * Just keeps the number; the tab is opened in `start`.
   */
  onAdded(startIndex: number): void {
    this.startIndex = startIndex;
  }

  private get crew() {
    return smc.account.AccountModel.map.saveKeeper;
  }

  override start(): void {
    this.hear(GameEvent.SwitchKeeper, () => this.refreshSlots());
    this.hear(GameEvent.keeperGoldChange, () => this.refreshProgess());
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
    // The first page is set up in any case, and the hiring page is opened over it if it was asked
    // for.
    this.showTab(0);
    this.refreshCrew();
    this.refreshTime();
    this.schedule(() => this.refreshTime(), 1);
    if (this.startIndex === hiringTab) this.btn_choose();
    this.lesson.begin();
    this.refreshRedPoint();
  }

  // Tabs

  private showTab(index: number): void {
    this.tabs.choose(index);
    this.upgradeNode.active = index === 0;
    this.chooseNode.node.active = index === 1;
  }
  btn_upgrade(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.showTab(0);
  }
  btn_choose(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.showTab(1);
    // Starts the page afresh at each tap on its tab: the picker goes back to the first place's
    // shopkeeper and the buttons are hidden.
    this.chooseNode.refreshUI();
  }

  private refreshRedPoint(): void {
    const account = smc.account.AccountModel;
    this.upgradeRedpoint.active = crewWaits(account);
    // One shopkeeper who can be hired is enough for the dot.
    this.chooseRedpoint.active = ShopKeeperConfigData.getAllData().some((row) => canHire(account, row));
  }

  // The places

  private refreshSlots(): void {
    // All places, not just the tapped one, so that the old arrow goes out.
    for (const slot of this.slots) slot.refreshUI(this.nowPosIndex);
    const keeper = ShopKeeperConfigData.getDataById(keeperAt(this.crew, this.nowPosIndex)!)!;
    showFace(this, keeper.id, keeper.rank);
    this.labelKeeperSkill.text = skillText(keeper);
  }

  btn_slot(_: TouchEvent, data?: string): void {
    const slot = Number(data);
    // A larger crew has this place open already; its panel would lie over what the lesson shows next.
    if (this.lesson.slotTapped(slot)) return;
    // A place that the crew's level hasn't opened yet doesn't react.
    if (slot > rowOf(this.crew).number) return;
    // An empty place leads to the panel and doesn't become the selected one, because the skill row
    // needs somebody to describe.
    if (!keeperAt(this.crew, slot)) {
      this.openSwitchNode(slot);
      return;
    }
    services.audio.playEffect(AudioType.Sound_2);
    this.nowPosIndex = slot;
    this.refreshSlots();
  }

  btn_change(): void {
    // The lesson's hole lies over this button too.
    if (!this.lesson.skillTapped()) this.openSwitchNode(this.nowPosIndex);
  }

  private openSwitchNode(slot: number): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.switchNode.node.active = true;
    this.switchNode.refreshUI(slot);
  }

  // The crew's level

  private refreshCrew(): void {
    this.refreshSlots();
    this.refreshLevel();
    this.refreshAtt();
    this.refreshProgess();
  }

  private refreshLevel(): void {
    const { level } = this.crew;
    const [rank, star] = starsOf(level);
    this.labelLevel.text = services.language.getLangByID('shopKeeper.tips19', level);
    for (const [i, node] of this.starList.entries()) {
      // With rank 2 and 3 stars the first three get `star_2` and the rest `star_0`.
      node.getComponent(Sprite)!.picture = `texture/common/star_${i < star ? rank : 0}`;
    }
  }

  private refreshProgess(): void {
    const { crew } = this;
    const { exp } = rowOf(crew);
    const isHighest = crew.level >= highestLevel;
    this.labelExp.text = `${crew.exp}/${exp}`;
    this.labelExp.node.active = !isHighest;
    // A share of the bar: 30 of 120 fill a quarter.
    this.progress.fillRange = crew.exp / exp;
    showCost(this.coastOne, 1);
    showCost(this.coastMult, missingExp(crew));
    // At the highest level there is nothing to buy, and `btnMax` takes the place of both buttons.
    this.btnOne.active = this.btnMult.active = !isHighest;
    this.btnMax.active = isHighest;
    // This window hears the event itself and sets its own dots by it, since spending or gaining
    // books can change them.
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }

  private refreshAtt(): void {
    const { level } = this.crew;
    const next = ShopKeeperLevelConfigData.getDataById(level + 1);
    showLevel(this.nowAtts, rowOf(this.crew));
    // Without a next level the right-hand column disappears, and its labels needn't be written.
    for (const node of this.nextAttNode) node.active = !!next;
    if (next) showLevel(this.nextAtts, next);
  }

  btn_upgradeOne(): void {
    this.spend(1);
  }
  btn_upgradeMult(): void {
    this.spend(missingExp(this.crew));
  }
  private spend(cost: number): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { crew } = this;
    // `crew.gold` is the crew's own store, shown as `expBook`, and not the gold that hiring costs.
    // Having exactly the cost is enough.
    if (crew.gold < cost) {
      services.gui.open(UIID.AddItemTipsView, [DropType.expBook, crew.gold]);
      return;
    }
    // Without a new level just the bar and the prices change. With one, tasks and listeners are
    // told first, and then places, stars and values are drawn again, as a level may open a place.
    if (!train(crew, cost)) {
      this.refreshProgess();
      return;
    }
    TaskMgr.Instance.refreshTaskProgress();
    services.message.dispatchEvent(GameEvent.KeeperUpLevel);
    this.refreshCrew();
  }

  // Work and rest

  private refreshTime(): void {
    const { isKeeperResting, isKeeperWorking } = GameMgr.Instance;
    const { work, rest } = shiftLeft(this.crew);
    // The three conditions leave exactly one button: start if neither holds, rest if the crew
    // rests, even if it also counts as working, and work otherwise.
    this.btnStart.active = !isKeeperResting && !isKeeperWorking;
    this.btnRest.active = isKeeperResting;
    this.btnWorking.active = isKeeperWorking && !isKeeperResting;
    this.labelRestTime.text = countdown(rest);
    this.labelWorkingTime.text = countdown(work);
  }

  btn_startWork(): void {
    services.audio.playEffect(AudioType.Sound_2);
    startShift(smc.account.AccountModel);
    this.lesson.workStarted();
    // At once, as the timer might take up to a second to swap the buttons.
    this.refreshTime();
  }

  // Steps of the lesson

  btn_rest(): void {
    // A running shift or rest counts for the lesson like a start, or a player whose crew is
    // already busy couldn't get past that step.
    this.lesson.workStarted();
  }
  btn_SkillNode(): void {
    this.lesson.skillTapped();
  }
  btn_AttNode(): void {
    this.lesson.attributesTapped();
  }
  override close(): void {
    // The window closes first, so the next part of the guide is called up after it.
    super.close();
    this.lesson.closed();
  }
}

/** What the player has and what it takes. */
function showCost(price: Price, cost: number): void {
  const crew = smc.account.AccountModel.map.saveKeeper;
  // The amount held is handed over as a function, because these books are counted in `saveKeeper`.
  price.show(DropType.expBook, cost, () => crew.gold);
  price.textConsume.text = `${crew.gold}/${cost}`;
}

function showLevel(
  labels: readonly Label[],
  { id, workTimes, restTimes, payDiscount }: ShopKeeperLevelConfigData,
) {
  // In the order of the rows in the prefab. The discount is stored in hundredths of a percent: 500
  // reads 5%.
  const texts = [
    services.language.getLangByID('shopKeeper.tips20', ...starsOf(id)),
    workTimes,
    restTimes,
    `${payDiscount / 100}%`,
  ];
  for (const [i, label] of labels.entries()) label.text = texts[i];
}

/** A window that has just ended shows zero until the clock has noticed. */
const countdown = (left: number): string => StringUtil.minutesAndSeconds(Math.max(0, left));
