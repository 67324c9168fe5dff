import { isFirstTime } from '../../account/owned';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { popIn } from '../../core/looks/popIn';
import { setHeight } from '../../core/looks/setHeight';
import type { RewardItem } from '../../core/RewardItem';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import { RewardCell } from '../../goods/Cell';
import { LangData } from '../../tables/LangData';
import type { RewardShowNode } from '../itemCard/RewardShowNode';
import { startLessonAfterReward } from './lessonAfterReward';

const cellsInRow = 4;
const rowHeight = 190;
/** So many have room to be shown larger. */
const few = 3;
const larger = 1.35;
const petText = 861101;

/** Shows what the player gets, and grants it when the player closes the screen. */
export class CommonRewardGetView extends Screen {
  paper!: Node;
  rows: Node[] = [];
  itemList: Node[] = [];
  newItemNode!: Node;
  showNode!: RewardShowNode;
  guideNode!: Node;
  guidePet!: Node;
  guideDesc!: Label;

  data: readonly RewardItem[] = [];
  /** What each cell of `itemList` shows; null where one stays empty. */
  placed: readonly (RewardItem | null)[] = [];
  cb: (() => void) | null = null;
  /** Things that the player gets for the first time and that still wait to be presented. */
  newData: RewardItem[] = [];
  isCanClose = false;
  private isCardLeaving = false;

  onAdded({ reward, callback }: { reward: readonly RewardItem[]; callback?: (() => void) | null }): void {
    this.data = reward;
    this.cb = callback ?? null;
    this.placed = places(reward);
  }

  override start(): void {
    const { placed } = this;
    const rowCount = Math.min(this.rows.length, Math.max(1, Math.ceil(placed.length / cellsInRow)));
    const size = this.data.length <= few ? larger : 1;
    setHeight(this.paper, rowCount * rowHeight * size + 130);
    for (const [i, row] of this.rows.entries()) {
      row.active = i < rowCount;
      row.scale = size;
    }
    for (const [i, cell] of this.itemList.entries()) {
      const item = placed[i];
      cell.active = !!item;
      if (item) this.refreshSingle(cell, item);
    }
    popIn(this.itemList, 0.1);
    this.stepBack(this.newData.length > 0);
    if (passStep(Step.firstGearReward, Step.adventure)) {
      this.guideNode.active = true;
    }
    this.scheduleOnce(() => this.opened(), 0.3);
  }

  private opened(): void {
    this.showNewItem();
    if (!passStep(Step.find, Step.findShown)) return;
    this.guidePet.active = true;
    this.guideDesc.text = new LangData(petText).getDesc();
  }

  refreshSingle(cell: Node, item: RewardItem): void {
    const shown = cell.getChildByName('cell')!.getComponent(RewardCell)!;
    const { name } = shown.show(item);
    if (!item.isDeal) shown.numLabel.text = replaced(item);
    const isNew = isFirstTime(smc.account.AccountModel.map, item) && !this.isQueued(item);
    if (isNew) this.newData.push(item);
    ViewUtil.setNodeActiveByName('newBg', cell, isNew);
    ViewUtil.setLabelStringByName('itemName', cell, name);
    ViewUtil.setNodeActiveByName('jiantou', cell, !item.isDeal);
  }

  private isQueued({ type, rewardId }: RewardItem): boolean {
    return this.newData.some((one) => one.type === type && one.rewardId === rewardId);
  }

  showNewItem(): void {
    this.stepBack(this.newData.length > 0);
    if (this.newData.length) this.refreshNewUI();
    else this.isCanClose = true;
  }

  /** One thing at a time: the list, and what is said about it, wait until each new thing was presented. */
  private stepBack(isHidden: boolean): void {
    for (const node of [this.paper, this.guidePet]) node.isDrawn = !isHidden;
  }

  refreshNewUI(): void {
    this.showNode.RefreshUI(this.newData[0]);
    this.newItemNode.active = true;
    const card = this.showNode.node;
    card.scale = 0.7;
    tween(card).to(0.24, { scale: 1 }, { easing: 'backOut' }).start();
    services.audio.playEffect(AudioType.Sound_8);
  }

  btn_CloseNewItemNode(): void {
    services.audio.playEffect(AudioType.Sound_3);
    if (this.isCardLeaving) return;
    this.isCardLeaving = true;
    tween(this.showNode.node)
      .to(0.2, { scale: 0 }, { easing: 'backIn' })
      .call(() => {
        dissolve();
        this.isCardLeaving = false;
        this.newItemNode.active = false;
        this.newData.shift();
        this.showNewItem();
      })
      .start();
  }

  override close(): void {
    services.audio.playEffect(AudioType.Sound_3);
    if (!this.isCanClose) return;
    this.isCanClose = false;
    this.grant();
    this.leave();
    const account = smc.account.AccountModel;
    account.refrshUnlockStateByLimit();
    services.message.dispatchEvent(GameEvent.RefreshGiftItemShow);
    this.cb?.();
    // After the callback, which puts on the lesson's first equipment and reads the step.
    if (account.guideStep === Step.adventure) services.message.dispatchEvent(GameEvent.GuideNext);
    startLessonAfterReward(account);
  }

  /** A reward that fails costs the player neither the others nor the way out. */
  private grant(): void {
    for (const item of this.data) {
      try {
        if (item.isDeal) smc.account.AccountModel.dealReward(item);
      } catch (error) {
        console.error('A reward could not be granted', item, error);
      }
    }
  }
}

/** The rewards by cell. A thing and what replaces it share a row: its arrow would point off the board. */
function places(rewards: readonly RewardItem[]): (RewardItem | null)[] {
  const placed: (RewardItem | null)[] = [];
  for (const item of rewards) {
    if (!item.isDeal && placed.length % cellsInRow === cellsInRow - 1) placed.push(null);
    placed.push(item);
  }
  return placed;
}

/** Stands in place of the count of a thing that the next reward replaces. */
function replaced({ type }: RewardItem): string {
  return services.language.getLangByID(
    type === DropType.treasure ? 'stallUnlock.tips14' : 'stallUnlock.tips6',
  );
}
