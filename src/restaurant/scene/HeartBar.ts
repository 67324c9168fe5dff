/*
 * Draws the account's hearts as a share of what the box holds at the current energy level, with a
 * red point once it is full. A heart event redraws the bar from the account; the amount it carries
 * serves only for the rising "+n" label.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';

const gainPlace = { from: -130, to: -100 };

/** How full the box of hearts below the cat is, and what has just come into it. */
export class HeartBar extends Hearing {
  labelHeartNum!: Label;
  heartPro!: Sprite;
  catRedpoint!: Node;

  override onLoad(): void {
    this.hear(GameEvent.RefreshHeartNum, this.refreshHeartNum);
  }
  override start(): void {
    this.refreshHeartBar();
  }

  /**
   * A change of zero or less, as when hearts are taken out, moves the bar without a label.
   */
  private refreshHeartNum(_: string, change: number): void {
    if (change > 0) this.showGain(change);
    this.refreshHeartBar();
  }

  private showGain(change: number): void {
    const { node } = this.labelHeartNum;
    this.labelHeartNum.text = `+${change}`;
    // A second gain may come within the half second; the first tween, left running, would wipe the
    // new text when it ends. Gains are not summed: +5 and then +3 ends up showing +3.
    stopTweens(node);
    node.setPosition(0, gainPlace.from);
    tween(node)
      .to(0.5, { x: 0, y: gainPlace.to })
      .call(() => {
        this.labelHeartNum.text = '';
        node.setPosition(0, gainPlace.from);
      })
      .start();
  }

  private refreshHeartBar(): void {
    const { heartNum, usr } = smc.account.AccountModel;
    const row = CatSummaryConfigData.getDataById(usr.energyLevel);
    // Without a row for this level there is no maximum to divide by, so bar and red point stay as
    // they were.
    if (!row) return;
    // 30 hearts of 120 fill a quarter; the red point comes on at exactly 120.
    this.heartPro.fillRange = heartNum / row.maxHeart;
    this.catRedpoint.active = heartNum >= row.maxHeart;
  }

  btn_catCushion(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.HeartBoxView);
    if (smc.account.AccountModel.guideStep === Step.heartBox) guide.close();
  }
}
