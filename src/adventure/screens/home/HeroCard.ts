import { GameEvent } from '../../../core/GameEvent';
import { GameResPath } from '../../../core/GameResPath';
import { Hearing } from '../../../core/screens/Hearing';
import { smc } from '../../../core/smc';
import { ViewUtil } from '../../../core/ViewUtil';
import type { Node } from '../../../engine/scene/Node';
import { tween } from '../../../engine/scene/tween/Tween';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { AdventureLevelConfigData } from '../../../tables/AdventureLevelConfigData';

/** Who plays, and how far the adventure level has come. */
export class HeroCard extends Hearing {
  userName!: Label;
  icon!: Node;
  frame!: Node;
  lvLabel!: Label;
  lvProBar!: Sprite;

  override onLoad(): void {
    this.hear(GameEvent.refreshUserInfo, this.refreshUserInfo);
    this.hear(GameEvent.RefreshAdvLv, this.refreshAdvLv);
    this.hear(GameEvent.RefreshAdventurePower, this.jump);
  }
  override start(): void {
    this.refreshUserInfo();
    this.refreshAdvLv();
  }

  private refreshUserInfo(): void {
    const { name, curHead, curFrame } = smc.account.AccountModel.usr;
    this.userName.text = name;
    ViewUtil.setSingleSpriteFrame(this.icon, GameResPath.getHeadIcById(curHead), 'game');
    ViewUtil.setSingleSpriteFrame(this.frame, GameResPath.getHeadFrameById(curFrame), 'game');
  }

  private refreshAdvLv(): void {
    const { level, boxExp } = smc.account.AccountModel.map.adventureInfo;
    this.lvLabel.text = `Lv.${level}`;
    this.lvProBar.fillRange = Math.min(1, boxExp / AdventureLevelConfigData.getDataById(level)!.exp);
  }

  private jump(): void {
    tween(this.icon).to(0.1, { scale: 1.15 }).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
