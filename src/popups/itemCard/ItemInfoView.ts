/*
 * Shows the card of one item in a pop-up and adds the lantern to the kinds that RewardShowNode can
 * lay out. The item comes in through `onAdded`, which must run before `start`, where the card is
 * filled. The lantern has a layout and a section of its own, and the base class reaches them
 * through `layouts` and `sections`.
 */
import { lanternSet } from '../../account/attributes';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import type { RewardItem } from '../../core/RewardItem';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { AttConfigData } from '../../tables/AttConfigData';
import { numberList } from '../../tables/lists';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { type CardFace, percent, RewardShowNode } from './RewardShowNode';

/** Lets the player look at a prize before getting it. */
export class ItemInfoView extends RewardShowNode {
  denglongNode!: Node;
  denglongAtt1!: Label;
  denglongAtt2!: Label;
  denglongAtt3!: Label;
  denglongAttNum1!: Label;
  denglongAttNum2!: Label;
  denglongAttNum3!: Label;

  data!: RewardItem;

  onAdded(item: RewardItem): void {
    this.data = item;
  }

  override start(): void {
    // Must stand before RefreshUI, which looks the layout up by type; without it a lantern would
    // get an empty card.
    this.layouts[DropType.denglong] = () => this.showLantern();
    this.RefreshUI(this.data);
  }

  btn_close(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.ItemInfoView);
  }

  protected override get sections(): Node[] {
    // RefreshUI hides what is listed here before it fills one section; left out, the lantern rows
    // could stay visible over the card of another kind.
    return [...super.sections, this.denglongNode];
  }

  private showLantern(): CardFace | undefined {
    const bonuses = AttConfigData.getAttData(lanternSet, 1);
    if (!bonuses) return undefined;
    const [guests, preparing, washing] = numberList(bonuses.attType).map((kind) => this.GetAttName(kind));
    // The first value is shown as a plain count, the other two are hundredths of a percent: 500
    // among them becomes -5%.
    const [more, ...faster] = numberList(bonuses.typeValue);
    this.denglongNode.active = true;
    this.denglongAtt1.text = guests;
    // These names end with the sign of their number, which has a label of its own.
    this.denglongAtt2.text = preparing.replace(/\s*-$/, '');
    this.denglongAtt3.text = washing.replace(/\s*-$/, '');
    this.denglongAttNum1.text = `+${more}`;
    this.denglongAttNum2.text = `-${percent(faster[0])}`;
    this.denglongAttNum3.text = `-${percent(faster[1])}`;
    return {
      picture: GameResPath.getDropIcByType(DropType.denglong),
      scale: 2.6,
      name: RewardRankConfigData.getDataById(DropType.denglong)?.getName() ?? '',
    };
  }
}
