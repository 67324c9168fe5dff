/*
 * Animates the board on which servants and looters pull at rewards, for the player's slots as well
 * as an opponent's. show() hands over the slots, refresh() redraws whole lanes after an event, and
 * update() moves the running races frame by frame and then has finished ones settled. The cats
 * come from a shared pool that opens asynchronously, so camps stay empty until it is ready.
 * Whoever owns the board must call clear() before it goes.
 */
import type { TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { giveBack, isOpen, openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import type { Label } from '../../engine/scene/ui/Label';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { RewardCell } from '../../goods/Cell';
import { placeOf, racePlace, relaxedServants } from './race';
import { fillReward } from './rewardCell';
import { settleRaces } from './settlement';

const { territoryCat } = Shop_prefabEnum;
const catsInRow = 3;

/** Six lanes, in each of which servants and looters pull at a reward. The lanes follow the slots by themselves. */
export class TugOfWar extends Hearing {
  /**
   * The arrays run in parallel: index i is the same lane in each of them, and the slot at i in
   * slots belongs to it.
   */
  rewardRoot: Node[] = [];
  rewards: RewardCell[] = [];
  timeBg: Node[] = [];
  timeLabels: Label[] = [];
  bottomCatRoot: Node[] = [];
  topCatRoot: Node[] = [];
  managerTips!: Label;
  private slots: readonly TerritoryInfo[] = [];
  private robot: TerritoryRobot | null = null;
  /**
   * The slot that each reward cell was last filled from, so that refresh() can skip cells that are
   * up to date.
   */
  private readonly filled: TerritoryInfo[] = [];
  /** Where each race was when its last full second began, and how long ago that is. */
  private readonly seconds = new Map<TerritoryInfo, { needTime: number; since: number }>();

  override start(): void {
    const refresh = () => this.refresh();
    this.hear(GameEvent.TerritoryLoot, refresh);
    this.hear(GameEvent.TerritoryRobotLoot, refresh);
    this.hear(GameEvent.AdventureTerritoryRedDot, refresh);
    this.hear(GameEvent.RefreshServantNumShow, () => this.refreshManagerTips());
    this.refreshManagerTips();
    // Until the pool is open refreshSpines does nothing, so the camps are filled by this later
    // refresh.
    void openPool('game', territoryCat, 5).then(refresh);
  }

  /** The opponent is who owns the slots, if not the player. */
  show(slots: readonly TerritoryInfo[], robot: TerritoryRobot | null = null): void {
    this.slots = slots;
    this.robot = robot;
    this.refresh();
  }

  override update(dt: number): void {
    for (const [i, slot] of this.slots.entries()) if (slot.needTime > 0) this.pull(i, slot, dt);
    settleRaces(this.slots);
  }

  /** Between two seconds of the race's clock the reward goes on evenly. */
  private pull(i: number, slot: TerritoryInfo, dt: number): void {
    const last = this.seconds.get(slot);
    // needTime changes in steps, and the time since the last step is added up here. If it stays at
    // 42, a since of 0.4 becomes 0.416 after a frame of 0.016 seconds. When it drops to 41, or the
    // slot is new here, since starts again at 0. The cap of 1 keeps the reward from running ahead
    // when a step comes late.
    const since = last?.needTime === slot.needTime ? Math.min(1, last.since + dt) : 0;
    this.seconds.set(slot, { needTime: slot.needTime, since });
    this.rewardRoot[i].y = racePlace(slot, since);
    // The label needs new text just when needTime has changed, which is when since is 0.
    if (!since) this.refreshTime(i);
  }

  refresh(): void {
    // The pool may open after the board has gone, and its refresh would then touch dead nodes.
    if (!this.node.isValid) return;
    this.refreshManagerTips();
    for (const [i, item] of this.rewardRoot.entries()) {
      const slot = this.slots[i];
      const isShown = !!slot && !slot.isNull;
      for (const part of [item, this.bottomCatRoot[i], this.topCatRoot[i]]) part.active = isShown;
      // A hidden lane asks for 0 cats, which sends those it had back to the pool.
      this.refreshSpines(this.bottomCatRoot[i], isShown ? slot.owner.length : 0, 'opposite');
      this.refreshSpines(this.topCatRoot[i], isShown ? slot.looter.length : 0, 'front');
      if (!isShown) continue;
      item.y = placeOf(slot);
      // Slots are compared by identity, so a new reward is drawn when it comes as a new object.
      if (this.filled[i] !== slot) fillReward(this.rewards[i], slot);
      this.filled[i] = slot;
      this.refreshTime(i);
    }
  }

  private refreshTime(i: number): void {
    const { needTime } = this.slots[i];
    this.timeBg[i].active = needTime > 0;
    this.timeLabels[i].text = StringUtil.formatTime(needTime);
  }

  private refreshManagerTips(): void {
    const all = adventureInfo().servants.length;
    this.managerTips.text = services.language.getLangByID(
      'adventure.managerTips',
      relaxedServants().length,
      all,
    );
  }

  private refreshSpines(camp: Node, count: number, animation: string): void {
    if (!isOpen(territoryCat) || camp.children.length === count) return;
    dissolve();
    // The loop ends because giveBack takes the cat out of the camp.
    while (camp.children.length > count) giveBack(territoryCat, camp.children[0]);
    while (camp.children.length < count) {
      const cat = camp.addChild(takeNode(territoryCat));
      // Both camps draw on one pool, so a cat may still have the other side's animation.
      cat.getComponent(Skeleton)!.setAnimation(0, animation, true);
    }
    // All cats are placed anew, since the count decides how a row is centred. With 5 cats the
    // first row has x -27, 0 and 27, and the second, with 2 left, has x -13.5 and 13.5 at y -22.
    for (const [i, cat] of camp.children.entries()) {
      const row = Math.floor(i / catsInRow);
      const inRow = Math.min(catsInRow, count - row * catsInRow);
      cat.setPosition(((i % catsInRow) - (inRow - 1) / 2) * 27, row * -22);
    }
  }

  btn_ItemClick(_event: TouchEvent, index: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The index is the lane's clickData, which comes as text.
    const slot = this.slots[Number(index)];
    if (slot && !slot.isNull) services.gui.open(UIID.AdventureTerritoryRewardPopView, [slot, this.robot]);
  }

  /** The cats go back before the board ends with all that is on it. */
  clear(): void {
    for (const camp of [...this.bottomCatRoot, ...this.topCatRoot]) this.refreshSpines(camp, 0, '');
  }
}
