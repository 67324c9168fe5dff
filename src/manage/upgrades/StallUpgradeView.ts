/*
 * Drives the board beside a facility of the street, where the player buys levels until a star is
 * due. What shows follows from the saved record: nextRaise picks the button, stepsOf fills the bar
 * and the step markers. A purchase goes through buyLevel and writes no label itself; the two
 * refresh methods run on opening and again on the game events heard in onLoad. The lantern takes a
 * path of its own, with fixed gifts and nothing to buy. CuttingLesson is told of the taps, so that
 * it can lead a new player on.
 */
import { Facility, lanternSet, RestaurantAtt } from '../../account/attributes';
import type { SaveFacilites } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { keepUntilShown } from '../../account/untakenRewards';
import { CommonRewardData } from '../../core/CommonRewardData';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import type { StarCtr } from '../../core/looks/StarCtr';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node, Point } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { Price } from '../../goods/Price';
import { savedFacility } from '../../restaurant/facilities/saved';
import { AttConfigData } from '../../tables/AttConfigData';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { numberList } from '../../tables/lists';
import type { AttItem } from './AttItem';
import { attributeName, attributeValue } from './attributeText';
import { CuttingLesson } from './cuttingLesson';
import { buyLevel, levelCost, type NextRaise, nextRaise, stepGold, stepsOf } from './rules';

/**
 * Limits for infoNode, sideways from the middle and upwards; a facility beyond them keeps its
 * board's origin at the limit.
 */
const sideRoom = 200;
const topRoom = 650;
/** How far the board stands from the middle of the street, and what the main screen covers. */
const boardAside = 105;
const topBar = 170;
const bottomBar = 170;
/** The stars' place while the gold of the next step shows. */
const besideGold = -34;

/** Raises a facility of the street level by level; at each star's threshold it leads to the star. */
export class StallUpgradeView extends Screen {
  infoNode!: Node;
  panel!: Node;
  textTitle!: Label;
  textLevel!: Label;
  attNode!: Node;
  attItem!: AttItem;
  attItem2!: AttItem;
  attItem3!: AttItem;
  starContent!: Node;
  readonly startList: StarCtr[] = [];
  starProgress!: Sprite;
  progressNode!: Node;
  labelrewardNum!: Label;
  btnRaise!: Node;
  btnLevel!: Node;
  price!: Price;
  btnStar!: Node;
  btnMax!: Node;
  btnTips!: Node;
  spine!: Skeleton;

  stallId = 0;
  private cfg!: FacilitiesConfigData;
  /**
   * Made while stallId is still 0, so the lesson has to read the id from the panel at each call
   * and must not keep a copy.
   */
  private readonly lesson = new CuttingLesson(this);

  onAdded([place, id]: [Point, number]): void {
    // The id and its table row come first, because everything below looks the facility up through
    // them.
    this.stallId = id;
    this.cfg = FacilitiesConfigData.getDataById(id)!;
    this.AdaptView(place);
    this.textTitle.text = this.cfg.getNameByLevel(0);
    this.RefreshStarPart();
    this.RefreshLevelPart();
  }

  override onLoad(): void {
    this.hear(GameEvent.StallLevelUpgrade, this.RefreshLevelPart);
    this.hear(GameEvent.StallStarUpgreade, this.StarUpgrade);
  }

  private get record(): SaveFacilites {
    return savedFacility(this.stallId)!;
  }

  /** The board hangs beside the facility, which stays in sight, and within the screen. */
  private AdaptView({ x, y }: Point): void {
    const { infoNode, panel } = this;
    infoNode.setPosition(clamp(x, -sideRoom, sideRoom), Math.min(y, topRoom));
    // A facility left of the middle gets the board on the right, and the other way round. The
    // lantern counts as left wherever it hangs.
    const isLeft = x < 0 || this.stallId === Facility.Lantern;
    // Half the height that the panel leaves free, which is how far it can move from the middle
    // before it touches an edge. If that is 300, the bars of 170 keep the panel's middle between
    // -130 and 130.
    const half = (tree.root.height - panel.height) / 2;
    const height = clamp(infoNode.y, bottomBar - half, half - topBar);
    // The panel's place is relative to infoNode, so the node's own position is taken off again.
    // For a facility at x -182 this gives 105 + 182 = 287, which is 105 from the middle of the
    // street.
    panel.setPosition((isLeft ? boardAside : -boardAside) - infoNode.x, height - infoNode.y);
    this.scheduleOnce(() => this.lesson.show(), 0.3);
  }

  private StarUpgrade(_event: string, id: number): void {
    if (id === this.stallId) this.RefreshStarPart();
  }

  // Stars and attributes

  private RefreshStarPart(): void {
    const { cfg, attItem, attItem2, attItem3 } = this;
    // The lantern's rows come from two parallel lists in one table row, each kind with the value
    // of the same index. There are three rows to fill, so the lists may hold no more than three
    // entries.
    if (this.stallId === Facility.Lantern) {
      const { attType, typeValue } = AttConfigData.getAttData(lanternSet, 1)!;
      const values = numberList(typeValue);
      for (const [i, kind] of numberList(attType).entries()) {
        [attItem, attItem2, attItem3][i].refreshAtt2(kind, values[i]);
      }
      this.starContent.active = false;
      return;
    }
    const { starLv } = this.record;
    attItem.InitData(cfg);
    const star = starLv > 0 ? AttConfigData.getAttData(cfg.rankAttId, starLv) : undefined;
    // Without a star the kind is NaN and the value 0; showRow hides the row by its value before it
    // reads the kind.
    showRow(attItem2, Number(star?.attType), Number(star?.typeValue ?? 0), '+');
    const extra = Number(cfg.attTypeShow);
    showRow(attItem3, extra, this.savedTime(extra), '');
    for (const marker of this.startList) marker.Refersh(starLv);
  }

  /** What treasures and the lantern take off the working time. */
  private savedTime(kind: number): number {
    const account = smc.account.AccountModel;
    if (kind === RestaurantAtt.CuttingTime) return account.cutfoodTimeReduce + account.getDenglongBuff(kind);
    if (kind === RestaurantAtt.WashingTime) return account.washTimeReduce + account.getDenglongBuff(kind);
    return 0;
  }

  // Levels

  private RefreshLevelPart(): void {
    const { record, stallId } = this;
    const level = stallId === Facility.Lantern ? 1 : record.level;
    this.textLevel.text = services.language.getLangByID('stallUnlock.tips7', level);
    const next = nextRaise(smc.account.AccountModel, record);
    this.offer(next);
    // Nothing follows, so no price or step is looked up. The bar is simply full, and the markers
    // keep the fill they had.
    if (next === 'none') {
      this.starProgress.fillRange = 1;
      return;
    }
    this.labelrewardNum.text = `x${stepGold(record)}`;
    const cost = levelCost(record);
    if (cost) this.price.show(cost.currency, cost.amount);
    const { complete, share } = stepsOf(record);
    // The bar tells of the step under way alone, the markers of the finished ones. Level 70 after
    // the star at 50, with 10 levels a step, gives two full markers and an empty bar.
    this.starProgress.fillRange = share;
    for (const [i, marker] of this.startList.entries()) marker.RefershPer(i < complete ? 1 : 0);
  }

  /** Shows the one button that fits; the steps show as long as levels follow. */
  private offer(next: NextRaise): void {
    this.btnLevel.active = next === 'level';
    this.btnStar.active = next === 'star';
    // Serves for both purchases; onBtnRaiseClick tells them apart by whether btnStar is active.
    this.btnRaise.active = next === 'level' || next === 'star';
    this.btnMax.active = next === 'none';
    this.btnTips.active = next === 'shop';
    this.progressNode.active = next === 'level' || next === 'shop';
    // Without the gold beside them the stars take the middle.
    this.starContent.x = this.progressNode.active ? besideGold : 0;
  }

  /**
   * The gold is noted with keepUntilShown at once and released by shown only after the reward view
   * has been opened, so that it stays noted throughout the wait. The order of those calls matters
   * for that.
   */
  private payStep(gold: number): void {
    this.spine.node.active = true;
    this.spine.setAnimation(0, 'animation', false);
    this.scheduleOnce(() => {
      this.spine.node.active = false;
    }, 0.5);
    const reward = [new CommonRewardData(DropType.gold, 0, gold)];
    const callback = () => this.lesson.stepPaid();
    // Not on the panel's own clock: who closes it at once gets the gold all the same.
    const shown = keepUntilShown(reward);
    services.timer.scheduleOnce(() => {
      services.gui.open(UIID.CommonRewardGetView, { reward, callback });
      shown();
    }, 0.3);
  }

  // Taps

  onBtnRaiseClick(): void {
    if (this.btnStar.active) this.onBtnUpgradeStarClick();
    else this.onBtnUpgradeLevelClick();
  }

  onBtnUpgradeLevelClick(): void {
    // Comes before the sale, so the lesson closes its guide even when the level turns out not to
    // be sold.
    this.lesson.levelTapped();
    const gold = buyLevel(smc.account.AccountModel, this.stallId);
    // null means that nothing was sold, 0 that a level was sold without completing a step. Testing
    // for a falsy value here would treat most sales as refusals.
    if (gold === null) {
      services.audio.playEffect(AudioType.Sound_2);
      return;
    }
    if (gold) this.payStep(gold);
    this.lesson.levelRaised();
    services.audio.playEffect(AudioType.Sound_5);
  }

  onBtnUpgradeStarClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.StallUpgradeStarView, this.stallId);
    this.leave();
    this.lesson.starTapped();
  }
}

/**
 * If least is greater than most, as for a panel too tall for the room between the bars, least
 * wins.
 */
const clamp = (value: number, least: number, most: number): number => Math.max(least, Math.min(most, value));

/** A row that shows only while there is something to tell. */
function showRow(row: AttItem, kind: number, value: number, sign: string): void {
  row.node.active = value > 0;
  if (!row.node.active) return;
  row.desc1.text = attributeName(kind);
  row.desc2.text = sign + attributeValue(kind, value);
}
