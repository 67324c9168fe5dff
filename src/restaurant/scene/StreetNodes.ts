import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { AdminCtr } from '../actors/AdminCtr';
import type { GhostCtr } from '../actors/GhostCtr';
import type { GuideRoleCtr } from '../actors/GuideRoleCtr';

/** The parts of a street that the layouts bind; null stands for what the large street has no use for. */
export abstract class StreetNodes extends Component {
  /** What rides on the belt. */
  foodRoot!: Node;
  /** The layers between the stalls on which guests walk. */
  readonly guestRootArray: Node[] = [];
  /** The places of the stalls, in the order of their ids; the same for the signs of the closed ones. */
  readonly stallEnableRoot: Node[] = [];
  /** What lies on the stalls' tables, by the stalls' ids: before the guests, who would hide it. */
  readonly tabletops: Node[] = [];
  stallLockedNode!: Node;
  lockedNode1!: Node;
  lockedNode2!: Node;
  lockedNode3!: Node;
  lockedNode4!: Node;
  lockedNode5: Node | null = null;
  lockedNode6: Node | null = null;

  /** The hint finger, and where it may point. */
  finger!: Node;
  posCut!: Node;
  posWash!: Node;
  posTransform!: Node;
  posPingfeng!: Node;
  posGround!: Node;
  /** Moves to the table that has coins. */
  posGold!: Node;

  btnStopTips!: Node;
  tipsNode!: Node;

  cookNode!: Node;
  washNode!: Node;

  admin!: AdminCtr;
  catCushion!: Node;
  cat!: Node;

  ghost1!: GhostCtr;
  ghost2!: GhostCtr;

  // The opening plays on the small street.
  chuansongNode: Node | null = null;
  lineNode: Node | null = null;
  cookMaskNode: Node | null = null;
  washMaskNode: Node | null = null;
  chuansongMaskNode: Node | null = null;
  guidePathNode: Node | null = null;
  guideRole: GuideRoleCtr | null = null;
  guidePet: GuideRoleCtr | null = null;
  dasaoNode1: Node | null = null;
  dasaoNode2: Node | null = null;
  dasaoNode3: Node | null = null;
}
