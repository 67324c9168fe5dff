/*
 * Fills a card with a piece's rank, name, level and attributes, and can then mark how it differs
 * from another piece. Base values and extra attributes go to separate rows, matched by index, so
 * the order of the bound rows has to follow that of baseOf. Filling also decides which extra rows
 * are visible, while comparing only sets their marks. A card that is never compared keeps the
 * marks its look began with.
 */
import type { EquipInfo } from '../../../account/save/AdventureInfo';
import { services } from '../../../core/services';
import { ViewUtil } from '../../../core/ViewUtil';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { AdventureEquipConfigData } from '../../../tables/AdventureEquipConfigData';
import { AdventureEquipRankConfigData } from '../../../tables/AdventureEquipRankConfigData';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { secondsText } from '../../rules/texts';
import type { AttributeRow } from './AttributeRow';
import { colourOf, type GearIcon } from './GearIcon';

const better = 'texture/adventureEquip/maoxian_kaixiang_icon_sheng02';
const worse = 'texture/adventureEquip/maoxian_kaixiang_icon_jian02';

/** Which of the base values counts seconds. */
const slowness = 2;

const title = (kind: number): string => services.language.getLangByID(`equipAtt.att${kind}`);

/** All that makes a piece of equipment strong; beside another one also where it is better and where worse. */
export class GearCard extends Component {
  gear!: GearIcon;
  rankBg!: Node;
  rankLabel!: Label;
  nameLabel!: Label;
  lvLabel!: Label;
  /**
   * Needs one row for each value of baseOf, in the same order.
   */
  readonly base: AttributeRow[] = [];
  readonly extras: AttributeRow[] = [];

  show(equip: EquipInfo): void {
    this.gear.show(equip);
    const plate = `texture/adventureEquip/maoxian_kaixiang_pinzhidi_0${colourOf(equip.rank)}`;
    ViewUtil.setSingleSpriteFrame(this.rankBg, plate, 'game');
    this.rankLabel.text = AdventureEquipRankConfigData.getDataById(equip.rank)!.getName();
    this.nameLabel.text = AdventureEquipConfigData.getDataById(equip.id)!.getName();
    this.lvLabel.text = `Lv.${equip.level}`;
    // The text keys count from 1: index 0 takes att1, and index 2 takes att3 and is written as
    // seconds.
    for (const [i, value] of baseOf(equip).entries())
      this.base[i].show(title(i + 1), i === slowness ? secondsText(value) : String(value));
    for (const [i, row] of this.extras.entries()) {
      // A piece may have fewer extras than there are rows; the rows left over are hidden.
      const extra = equip.secondAttList[i];
      row.node.active = !!extra;
      if (!extra) continue;
      const rules = AdventureMgr.Instance;
      row.show(title(extra.key), rules.getAttNumDesc(extra), rules.getSecondAttDesc(extra.key));
    }
  }

  /** Beside an empty part everything is a gain. */
  compare(equip: EquipInfo, worn: EquipInfo | null): void {
    const old = worn && baseOf(worn);
    // An equal value gets no picture, and mark then hides the arrow.
    const sign = (gain: number) => (gain > 0 ? better : gain < 0 ? worse : null);
    for (const [i, value] of baseOf(equip).entries()) {
      // Seconds are subtracted the other way round so that fewer count as a gain: from 2 to 1.5
      // gives 0.5 and the better arrow, while attack from 100 to 90 gives -10 and the worse one.
      const gain = old ? (i === slowness ? old[i] - value : value - old[i]) : 1;
      this.base[i].mark(sign(gain));
    }
    // Each extra needs a row here, so the list must not be longer than extras.
    for (const [i, { key, value }] of equip.secondAttList.entries()) {
      // Extras are matched by kind and not by place, as two pieces may list them in different
      // order. A kind the worn piece lacks gets the new tag in place of an arrow.
      const same = worn?.secondAttList.find((one) => one.key === key);
      this.extras[i].mark(sign(same ? value - same.value : 0));
      this.extras[i].newTips.active = !same;
    }
  }
}

/** Attack, hit points, and the seconds between two blows, of which fewer are better. */
const baseOf = ({ baseAtt1, baseAtt2, creatSpeed }: EquipInfo): number[] => [baseAtt1, baseAtt2, creatSpeed];
