/*
 * Draws an opponent's head and name from the two ids of his base info; the caller supplies the
 * node and the label.
 */
import type { RobotBaseInfo } from '../../account/save/territory';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { RobotUserNameConfigData } from '../../tables/RobotUserNameConfigData';

/** Shows who an opponent is. */
export function showFace({ id, chefId }: RobotBaseInfo, head: Node, name: Label): void {
  ViewUtil.setSingleSpriteFrame(head, GameResPath.getChefSkinHeadIc(chefId), 'game');
  // An id without a name row gives an empty label.
  name.text = RobotUserNameConfigData.getDataById(id)?.getDesc() ?? '';
}
