import { smc } from '../account/smc';
import { GameEvent } from '../core/GameEvent';
import { bright } from '../core/looks/letters';
import { Hearing } from '../core/screens/Hearing';
import { ViewUtil } from '../core/ViewUtil';
import type { Node } from '../engine/scene/Node';
import type { Element } from '../engine/scene/prefab/Prefab';
import type { Label } from '../engine/scene/ui/Label';
import { GameResPath } from './GameResPath';

/** Shows the name, the head and its frame that the player has chosen. */
export class PlayerFace extends Hearing {
  userName!: Label;
  icon!: Node;
  frame!: Node;

  override onLoad(): void {
    this.hear(GameEvent.refreshUserInfo, this.refreshUserInfo);
  }
  override start(): void {
    this.refreshUserInfo();
  }

  refreshUserInfo(): void {
    const { name, curHead, curFrame } = smc.account.AccountModel.usr;
    this.userName.text = name;
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getHeadIcById(curHead), 'game');
    ViewUtil.setSingleSpriteFrame(this.frame, GameResPath.getHeadFrameById(curFrame), 'game');
  }
}

/** The parts of a `PlayerFace` as they stand at the head of the street and of the adventure. */
export function Face(): Element {
  return (
    <>
      <sprite name="icon" x={-94} y={-4} w={92} h={92} bindNode="icon">
        <sprite name="frame" w={104} h={104} bindNode="frame" />
      </sprite>
      <label
        name="userName"
        capital={false}
        x={52}
        y={26}
        w={168}
        h={36}
        fit="shrink"
        align="left"
        size={26}
        {...bright}
        bind="userName"
      />
    </>
  );
}
