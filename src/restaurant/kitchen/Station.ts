import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { letHintEnd } from '../../core/looks/PointingHand';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Tween } from '../../engine/scene/tween/Tween';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { LangData } from '../../tables/LangData';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { GameMgr } from '../game/GameMgr';
import { runBar } from '../runBar';
import { Hint } from '../scene/Hint';
import type { AddSpeedTipsCtr } from '../stalls/AddSpeedTipsCtr';

/** How much faster the work goes under the manager's eyes. */
const supervised = 1.25;

/** A place of the kitchen where one thing after the other is worked on, and where a tap finishes the work. */
export abstract class Station extends Hearing {
  spinedown!: Skeleton;
  spineUp!: Skeleton;
  proRootNode!: Node;
  proSprite!: Sprite;
  speedUpNode!: Node;
  finger!: Node;
  tipsCtr!: AddSpeedTipsCtr;
  /** Work is under way. */
  isTween = false;
  protected work: Tween<Node> | null = null;

  protected abstract readonly facilityId: number;
  /** The worker's animations, of the layer behind the table and of the one before it. */
  protected abstract readonly motions: readonly [down: string, up: string];
  /** What the worker calls out after a tap. */
  protected abstract readonly doneText: number;
  /** The work is done; the next one may begin. */
  protected abstract finish(): void;

  override onLoad(): void {
    this.hear(GameEvent.AdminSupervise, this.refreshSpeed);
    this.hear(GameEvent.ShowFinger, this.showFinger);
  }

  override start(): void {
    if (!this.isTween) this.playIdle();
  }

  protected begin(seconds: number): void {
    this.isTween = true;
    this.playWork();
    this.work = runBar(this.node, this.proSprite, [0, 1], seconds, () => this.end());
  }

  private end(): void {
    this.isTween = false;
    letHintEnd(this.finger);
    this.finish();
  }

  btn_addSpeed(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.finger.active = false;
    if (!this.isTween) return;
    this.work?.stop();
    this.end();
    TaskMgr.Instance.saveTaskDaTa(TaskKind.SpeedUps, 1);
    this.tipsCtr.showTips(new LangData(this.doneText).getDesc());
  }

  refreshSpeed(_event: string, isSupervised: boolean): void {
    this.speedUpNode.active = isSupervised;
    const factor = isSupervised ? supervised : 1;
    if (this.work) this.work.timeScale = factor;
    this.spinedown.timeScale = factor;
    this.spineUp.timeScale = factor;
  }

  showFinger(_event: string, [kind, facilityId]: [number, number]): void {
    if (kind !== Hint.SpeedUp || facilityId !== this.facilityId) return;
    this.finger.active = true;
    GameMgr.Instance.mapMgr.moveScreenToNode(this.node);
  }

  protected playWork(): void {
    const [down, up] = this.motions;
    this.proRootNode.active = true;
    this.spineUp.node.active = true;
    this.spinedown.setAnimation(0, down, true);
    this.spineUp.setAnimation(0, up, true);
  }

  protected playIdle(): void {
    this.proRootNode.active = false;
    this.spineUp.node.active = false;
    this.spinedown.setAnimation(0, 'idle', true);
  }
}
