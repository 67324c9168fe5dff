/*
 * Plays a story as a chain of table rows, from the row it is opened with to one whose `nextId` is
 * '0'. `show` puts one row on the stage; a tap, a chosen answer or a skip decides which row comes
 * next. `cfg` holds the row on screen, and the three handlers work from it. A finished chain goes
 * through `end`, which settles the reward and leaves.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { Typewriter } from '../../core/looks/Typewriter';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { GuestStoryConfigData } from '../../tables/GuestStoryConfigData';
import { LangData } from '../../tables/LangData';
import { numberList } from '../../tables/lists';
import { claimEnding } from './storyRewards';

/**
 * These numbers are the `type` values in the story table. `show` treats a row that is neither talk
 * nor choice as narration.
 */
enum Kind {
  Talk = 2,
  Choice = 3,
  Narration = 5,
}

/**
 * An animation type of 2 repeats the motion; other values play it once.
 */
const loop = 2;
/** `guestMove`: where the guest stands, or walks to. */
const [atStart, walksIn, atEnd] = [1, 2, 3];
const scale = 1.8;
/** How much is seen of the guest's last words while the owner answers them. */
const answered = 0.4;
/** The one motion that is drawn to the other side. */
const turnedAway = 'probe';

/**
 * `nextId` is text, because a choice keeps a list of ids there, so the end is compared as '0' and
 * not as a number.
 */
const isLast = ({ nextId }: GuestStoryConfigData): boolean => nextId === '0';

/** Plays a guest's story: lines, narration, and now and then a choice. */
export class GuestStoryView extends Screen {
  /** The player's master. */
  spineNpc!: Skeleton;
  /** The guest, on the stage and beside his words. */
  spinePlayer!: Skeleton;
  talkSpinePlayer!: Skeleton;
  talkNode!: Node;
  talkBoard!: Node;
  labelTalk!: Label;
  labelName!: Label;
  npcTalkNode!: Node;
  labelNpcTalk!: Label;
  pangbaiNode!: Node;
  labelPangbai!: Label;
  btnNode!: Node;
  readonly labelBtns: Label[] = [];
  startPos!: Node;
  endPos!: Node;
  buffNode!: Node;

  private storyId = 0;
  private guestId = 0;
  private nowIndex = 0;
  private cfg!: GuestStoryConfigData;
  private readonly typewriter = new Typewriter(this);

  /**
   * `start` reads the story and the guest from these fields, so they have to be set before it
   * runs.
   */
  onAdded([storyId, guestId, index]: readonly [storyId: number, guestId: number, index: number]): void {
    this.storyId = storyId;
    this.guestId = guestId;
    this.nowIndex = index;
  }

  override start(): void {
    const { guestId } = this;
    this.spineNpc.figure = `spine/am_master/am_master${smc.account.AccountModel.map.adventureInfo.curUseSkin}`;
    this.spineNpc.setAnimation(0, 'idle', true);
    for (const figure of [this.spinePlayer, this.talkSpinePlayer]) {
      figure.figure = `spine/guest/${guestId}/guest_${guestId}`;
      figure.setAnimation(0, 'idle', true);
    }
    this.labelName.text = GuestConfigData.getDataById(guestId)?.getName() ?? '';
    this.show(this.storyId);
  }

  private show(id: number): void {
    const row = GuestStoryConfigData.getDataById(id);
    if (!row) {
      // A story must not hold the player for want of a line.
      console.error(`There is no story line ${id}`);
      // Leaving this way skips `end`, so no ending is claimed and no reward is given.
      this.leave();
      return;
    }
    this.cfg = row;
    const { type, talkId, typeValue } = row;
    const isTalk = type === Kind.Talk;
    this.btnNode.active = type === Kind.Choice;
    this.npcTalkNode.active = isTalk && talkId === 0;
    if (type === Kind.Choice) {
      // Text i goes to button i, so a choice can have at most three texts, one for each button in
      // the prefab.
      for (const [i, text] of numberList(typeValue).entries())
        this.labelBtns[i].text = new LangData(text).getDesc();
      // Figures, speech board and narration stay as the line before left them, so the question can
      // still be read above its answers.
      return;
    }
    this.pangbaiNode.active = !isTalk;
    const isGuest = talkId > 0;
    // While the master speaks in his bubble, the guest's last words stay on the board, faded to
    // 0.4. Before the guest has said anything there is nothing to keep, and the board stays
    // hidden.
    this.talkBoard.active = isTalk && (isGuest || this.labelTalk.text !== '');
    this.labelTalk.node.opacity = isGuest ? 1 : answered;
    this.changeSpine(row);
    const speaker = isGuest ? this.labelTalk : this.labelNpcTalk;
    this.typewriter.write(isTalk ? speaker : this.labelPangbai, new LangData(Number(typeValue)).getDesc());
  }

  private changeSpine(row: GuestStoryConfigData): void {
    const { spinePlayer: guest, startPos, endPos } = this;
    this.spineNpc.setAnimation(0, row.masterAnimation, row.masterAnimationType === loop);
    for (const figure of [guest, this.talkSpinePlayer])
      figure.setAnimation(0, row.guestAnimation, row.guestAnimationType === loop);
    // The figure is mirrored by default: `scaleX` is -1.8, and 1.8 for 'probe'.
    guest.node.scaleX = row.guestAnimation === turnedAway ? scale : -scale;
    // A walk from an earlier line may still be running and would pull the guest away from his new
    // place. Rows with another `guestMove` leave the walk to finish.
    if ([atStart, walksIn, atEnd].includes(row.guestMove)) stopTweens(guest.node);
    if (row.guestMove === atStart) guest.node.setPosition(startPos.x, startPos.y);
    if (row.guestMove === atEnd) guest.node.setPosition(endPos.x, endPos.y);
    if (row.guestMove === walksIn) tween(guest.node).to(1, { x: endPos.x, y: endPos.y }).start();
    this.buffNode.active = row.showSpine !== '0';
  }

  onBtnNextClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { cfg, typewriter } = this;
    if (cfg.type === Kind.Choice) return;
    // The first tap completes a line that is still being written; the next one moves on.
    if (!typewriter.isDone) typewriter.complete();
    else if (isLast(cfg)) this.end(cfg);
    else this.show(Number(cfg.nextId));
  }

  onBtnChooseClick(_event: unknown, answer = ''): void {
    // A choice's `nextId` lists one row per answer, so answer '1' leads to the second id.
    this.show(numberList(this.cfg.nextId)[Number(answer)]);
  }

  /** Skips to the next choice, or to the end. */
  onBtnJumpClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.cfg.type === Kind.Choice) return;
    this.typewriter.complete();
    let row = this.cfg;
    // Walks the table without showing the rows between. It relies on each `nextId` having a row
    // and on the chain reaching a choice or '0'.
    while (row.type !== Kind.Choice && !isLast(row))
      row = GuestStoryConfigData.getDataById(Number(row.nextId))!;
    if (row.type === Kind.Choice) this.show(row.id);
    else this.end(row);
  }

  private end({ id, reward }: GuestStoryConfigData): void {
    const account = smc.account.AccountModel;
    // The last row's id names the ending, so different answers can lead to different endings. The
    // reward is paid when `claimEnding` reports a new one; the story closes either way.
    const isNew = claimEnding(account.map.saveStory, this.storyId, this.nowIndex, id);
    if (isNew) account.GetCommonReward(reward);
    this.leave();
  }
}
