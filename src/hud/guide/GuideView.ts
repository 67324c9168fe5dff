import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { type GuideData, guide, type Over, placeOf } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarSpineType, type talkData } from '../../core/guide/talkData';
import { Typewriter } from '../../core/looks/Typewriter';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node, Point } from '../../engine/scene/Node';
import { designWidth, tree } from '../../engine/scene/SceneTree';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import type { Cover } from '../../engine/scene/ui/Cover';
import type { Label } from '../../engine/scene/ui/Label';
import { measureText } from '../../engine/scene/ui/measureText';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { LangData } from '../../tables/LangData';
import { showFace, speakerName } from './speakers';
import { tips } from './tips';

const cornerRadius = 20;
/** How long a tip's line may become. */
const tipRoom = 400;
const lowestTip = 110;
const tipMargin = 40;
/** Seconds for which a hole outlives the control below it. */
const patience = 1;
const enoughKnocks = 10;

/** Speaks to the player: lines of a dialogue, or a hole in the dark over the one control to tap next. */
export class GuideView extends Screen {
  spineAvatar!: Skeleton;
  spineOther!: Skeleton;
  spineGhost!: Skeleton;
  spineChef!: Skeleton;
  spineJinyu!: Skeleton;
  talkNode!: Node;
  talkLabel!: Label;
  avatarName!: Label;
  mask!: Cover;
  baseMask!: Cover;
  ring!: Node;
  finger!: Node;
  tipsNode!: Node;
  labelTips!: Label;
  cookBtn!: Node;

  talks: readonly talkData[] = [];
  index = 0;
  aimWidth = 0;
  aimHeight = 0;
  aimPos: Point = { x: 0, y: 0 };
  data: GuideData | null = null;
  private readonly typewriter = new Typewriter(this);
  private over: Over | null = null;
  private lostFor = 0;
  private knocks = 0;

  onAdded(data: GuideData): void {
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, false);
    this.data = data;
  }

  override start(): void {
    const [talks, width, height, place, over] = this.data!;
    const hasHole = width !== undefined;
    this.talks = talks;
    this.talkNode.active = talks.length > 0;
    if (talks.length) this.showTalk();
    this.baseMask.node.active = !hasHole;
    this.mask.node.active = hasHole;
    if (hasHole) {
      for (const { node } of [this.mask, this.baseMask]) node.on('touch-end', this.knock, this);
      this.aimWidth = width;
      this.aimHeight = height!;
      this.aimPos = place!;
      this.over = over ?? null;
      tree.touches.endRunNear(this.aimPos, Math.max(width, height!) / 2);
    }
    if (smc.account.AccountModel.guideStep === Step.missingPlate) this.showCookButton();
    else if (this.aimWidth) this.draw(this.aimWidth, this.aimHeight, this.aimPos);
    this.showTip();
  }

  override update(dt: number): void {
    const { over } = this;
    if (!over) return;
    if (!over.node.activeInHierarchy) {
      this.lostFor += dt;
      if (this.lostFor > patience) this.letGo();
      return;
    }
    this.lostFor = 0;
    const place = placeOf(over);
    if (Math.hypot(place.x - this.aimPos.x, place.y - this.aimPos.y) < 0.5) return;
    this.aimPos = place;
    if (this.cookBtn.active) this.showCookButton();
    else this.draw(this.aimWidth, this.aimHeight, place);
    this.showTip();
  }

  draw(width: number, height: number, { x, y }: Point): void {
    const { node } = this.mask;
    this.mask.hole = { x: x - node.x, y: y - node.y, width, height, radius: cornerRadius };
    this.ring.active = true;
    this.ring.setPosition(x, y);
    this.ring.setSize(width + 16, height + 16);
    this.pointAt(x, y);
  }

  showTalk(): void {
    const line = this.talks[this.index];
    const figures: Record<AvatarSpineType, Skeleton> = {
      [AvatarSpineType.avatar]: this.spineAvatar,
      [AvatarSpineType.pet]: this.spineOther,
      [AvatarSpineType.ghost]: this.spineGhost,
      [AvatarSpineType.chef]: this.spineChef,
      [AvatarSpineType.jinyu]: this.spineJinyu,
    };
    for (const figure of Object.values(figures)) figure.node.active = figure === figures[line.avatarType];
    this.avatarName.text = speakerName(line.avatarType);
    showFace(figures[line.avatarType], line);
    this.typewriter.write(this.talkLabel, new LangData(line.talk).getDesc());
  }

  /** Completes a line that is still being written; then goes on. */
  btn_next(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (!this.typewriter.isDone) {
      this.typewriter.complete();
      return;
    }
    this.index++;
    if (this.index < this.talks.length) {
      this.showTalk();
      return;
    }
    guide.close();
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
    services.message.dispatchEvent(GameEvent.GuideNext);
  }

  btn_cookGuide(): void {
    guide.close();
    services.message.dispatchEvent(GameEvent.GuideNext);
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, false);
  }

  /**
   * Somebody who taps into the dark again and again can't reach the control: the lesson lets go.
   * Who only taps on from the last line hasn't looked for it yet.
   */
  private knock({ run, target }: TouchEvent): void {
    if (run.origin !== target) return;
    this.knocks++;
    if (this.knocks >= enoughKnocks) this.letGo();
  }

  /** The lesson may be taken up later; until then the street and its tasks go on. */
  private letGo(): void {
    guide.close();
    GameMgr.Instance.endLesson();
  }

  /**
   * The hand stands beside what it points at, to leave the words there in sight. At the screen's right edge it
   * would be out of sight itself: there it points from below, for to the left stands the wrong button; from the
   * left at the screen's foot; and into what is as wide as the screen.
   */
  private pointAt(x: number, y: number): void {
    const away = this.aimWidth / 2 + 50;
    const edge = designWidth / 2 - 40;
    const below = y - this.aimHeight / 2 - 60;
    const isBeside = x + away <= edge || x - away < -edge;
    const isBelow = !isBeside && below - 50 > -tree.root.height / 2;
    this.finger.active = true;
    this.finger.scaleX = isBeside || isBelow ? 1 : -1;
    if (isBelow) this.finger.setPosition(Math.min(x + this.aimWidth / 4, edge), below);
    else this.finger.setPosition(Math.min(x + away * this.finger.scaleX, edge), y - 25);
  }

  /** The stall stays in full light here; the button on it is all that can be touched. */
  private showCookButton(): void {
    const { x, y } = this.aimPos;
    this.mask.node.active = false;
    this.baseMask.node.active = true;
    this.baseMask.node.opacity = 0;
    this.cookBtn.active = true;
    this.cookBtn.setPosition(x, y);
    this.pointAt(x, y);
  }

  private showTip(): void {
    const tip = tips[smc.account.AccountModel.guideStep];
    this.tipsNode.active = !!tip;
    if (!tip) return;
    this.writeTip(new LangData(tip).getDesc());
    const { x, y } = this.besideHole();
    this.tipsNode.setPosition(x, y);
  }

  /** In lines of about the same length: a last word alone looks lost. */
  private writeTip(text: string): void {
    const { node, look } = this.labelTips;
    const { width } = measureText(text, { ...look, fit: 'none' });
    const lines = Math.ceil(width / tipRoom);
    node.width = Math.min(tipRoom, width / lines + look.size * 3);
    this.labelTips.text = text;
    this.tipsNode.height = Math.max(lowestTip, node.height + tipMargin);
  }

  /** Above the hole, or below one at the top of the screen. */
  private besideHole(): Point {
    const { x, y } = this.aimPos;
    const room = designWidth / 2 - this.tipsNode.width / 2 - 20;
    const away = this.aimHeight / 2 + this.tipsNode.height / 2 + 36;
    const isHigh = y + 2 * away > tree.root.height / 2;
    // Below stands the hand.
    return { x: Math.max(-room, Math.min(room, x)), y: isHigh ? y - away - 80 : y + away };
  }
}
