/*
 * Turns a reward into a card: RefreshUI hides the sections, picks a layout by the type of the
 * reward and lets it fill and show its own section. A layout looks the thing up in the tables by
 * id and returns picture, scale and name, which RefreshUI puts on the parts that all cards share.
 * An unknown type or id leaves a card without name, picture or section. Subclasses add kinds
 * through `layouts` and `sections`.
 */
import { DropType } from '../../core/enums/DropType';
import type { RewardItem } from '../../core/RewardItem';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameResPath } from '../../goods/GameResPath';
import { attributeName } from '../../manage/upgrades/attributeText';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { AttConfigData } from '../../tables/AttConfigData';
import { attributeValueText } from '../../tables/attributeValueText';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { LangData } from '../../tables/LangData';
import type { keyValue } from '../../tables/lists';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { TreasureConfigData } from '../../tables/TreasureConfigData';

/** What is the same on every card. */
export interface CardFace {
  picture: string;
  scale: number;
  name: string;
}

/** Fills the section of one kind; nothing when the thing is unknown. */
type CardLayout = (id: number) => CardFace | undefined;

/**
 * Treasures of this type take the name of their bonus from GetAttName, all others from
 * getAdventerAtt.
 */
const restaurantTreasure = 1;
const goldFinder = 5;

/** In its shortest form: 3.5, not 3.50. */
const short = (value: number): string => String(Number(value.toFixed(4)));
/** Tables count bonuses in hundredths of a percent. */
export const percent = (hundredths: number): string => `${short(hundredths / 100)}%`;

/** Presents one thing with all that it gives: a chef's skin, a treasure, a master or a shopkeeper. */
export class RewardShowNode extends Component {
  icon!: Node;
  labelName!: Label;

  chefSkinNode!: Node;
  chefPrice!: Label;
  /**
   * Filled by index from the chef's `rankValue`, so the order of the labels matters.
   */
  perList: Label[] = [];
  chefSkill!: Label;

  treasureNode!: Node;
  treasureAttName!: Label;
  treasureAttNum!: Label;

  masterNode!: Node;
  labelMasterSkill!: Label;
  labelMasterAtt1!: Label;
  masterAtt2!: Node;
  labelMasterAtt2!: Label;

  keeperNode!: Node;
  labelKeeperAtt!: Label;

  /**
   * RefreshUI calls these as members of the table, so they are arrow functions: a plain method
   * would get the table as its `this`. A type without an entry gives an empty card.
   */
  protected readonly layouts: Partial<Record<DropType, CardLayout>> = {
    [DropType.chefSkin]: (id) => this.showChefSkin(id),
    [DropType.treasure]: (id) => this.showTreasure(id),
    [DropType.guestSkin]: (id) => this.showMaster(id),
    [DropType.shopKeeper]: (id) => this.showKeeper(id),
  };

  /**
   * A getter, because the nodes are not bound yet while the object is being built, and because a
   * subclass can extend the list.
   */
  protected get sections(): Node[] {
    return [this.chefSkinNode, this.treasureNode, this.masterNode, this.keeperNode];
  }

  RefreshUI({ type, rewardId }: RewardItem): void {
    // Comes before the layout, which switches its own section on again; the other way round the
    // card would lose it.
    for (const section of this.sections) section.active = false;
    const face = this.layouts[type]?.(rewardId);
    this.labelName.text = face?.name ?? '';
    // Scale 0 hides the icon when nothing was found, since no new picture is set in that case and
    // an earlier one could still be there.
    this.icon.scale = face?.scale ?? 0;
    if (face) ViewUtil.setSingleSpriteFrame(this.icon, face.picture, 'game');
  }

  /** The name of a bonus for the restaurant. */
  GetAttName(kind: number): string {
    // The limit is inclusive: 17 still has a name, 18 gives an empty text.
    return kind > 17 ? '' : attributeName(kind);
  }

  /** The name of a bonus for the adventure. */
  getAdventerAtt(kind: number): string {
    return services.language.getLangByID(`equipAtt.att${kind}`);
  }

  private showChefSkin(id: number): CardFace | undefined {
    const chef = ChefConfigData.getDataById(id);
    if (!chef) return undefined;
    const star = AttConfigData.getAttData(chef.starAttId, 1);
    const skill = AttConfigData.getAttData(chef.chefSkill, 1);
    this.chefSkinNode.active = true;
    this.chefPrice.text = star ? `+${percent(Number(star.typeValue))}` : '';
    // `rankValue` holds shares of 1, not hundredths of a percent. In floating point 0.07 * 100 is
    // 7.000000000000001, which `short` brings back to 7, so the label reads 7%. A rank without a
    // value shows 0%.
    for (const [i, label] of this.perList.entries()) label.text = `${short((chef.rankValue[i] ?? 0) * 100)}%`;
    // Without a skill both are NaN; the next line then writes an empty text and does not use them.
    const [kind, amount] = [Number(skill?.attType), Number(skill?.typeValue)];
    this.chefSkill.text = skill ? `${this.getAdventerAtt(kind)}+${attributeValueText(kind, amount)}` : '';
    return { picture: `texture/chefSkinIcon/${id}`, scale: 1.8, name: chef.getName() };
  }

  private showTreasure(id: number): CardFace | undefined {
    const treasure = TreasureConfigData.getDataById(id);
    if (!treasure) return undefined;
    const bonus = AttConfigData.getAttData(treasure.starAttId, 1);
    // A treasure without a bonus row keeps its name and picture and loses just the section.
    this.treasureNode.active = !!bonus;
    if (bonus) {
      const kind = Number(bonus.attType);
      const isRestaurant = treasure.type === restaurantTreasure;
      this.treasureAttName.text = isRestaurant ? this.GetAttName(kind) : this.getAdventerAtt(kind);
      this.treasureAttNum.text = percent(Number(bonus.typeValue));
    }
    return { picture: `texture/treasureIcon/treasure_${id}`, scale: 1.3, name: treasure.getName() };
  }

  private showMaster(id: number): CardFace | undefined {
    const master = AdventureMasterConfigData.getDataById(id);
    if (!master) return undefined;
    const [first, second] = master.attArray;
    this.masterNode.active = true;
    this.labelMasterSkill.text = master.getUseSkillDesc();
    this.labelMasterAtt1.text = first ? bonusText(first) : '';
    // Set either way, so that a master with one attribute does not show the second one of a master
    // laid out before.
    this.masterAtt2.active = !!second;
    if (second) this.labelMasterAtt2.text = bonusText(second);
    return { picture: GameResPath.getMasterIcById(id), scale: 1.7, name: master.getName() };
  }

  private showKeeper(id: number): CardFace | undefined {
    const keeper = ShopKeeperConfigData.getDataById(id);
    if (!keeper) return undefined;
    this.keeperNode.active = true;
    this.labelKeeperAtt.text = services.language.getLangString(
      keeper.getSkillDesc(),
      ...skillNumbers(keeper),
    );
    return { picture: GameResPath.getKeeperIcById(id), scale: 1.8, name: keeper.getName() };
  }
}

function bonusText({ key, value }: keyValue): string {
  // The text of an attribute is found under 601000 plus its key, so key 4 leads to 601004, and the
  // value is then put into that text.
  return services.language.getLangString(
    new LangData(601000 + key).getDesc(),
    attributeValueText(key, value),
  );
}

/** One shopkeeper's skill has four numbers, of which the second is a share of 1. */
function skillNumbers({ id, skillTypeValue }: ShopKeeperConfigData): string[] {
  // Other keepers pass their value on whole, as a single argument, even if it has bars in it.
  if (id !== goldFinder) return [skillTypeValue];
  const [every, chance, ...rest] = skillTypeValue.split('|');
  // '10|0.25|3|4' becomes 10, 25, 3 and 4; `short` also drops what the multiplication adds by
  // rounding.
  return [every, short(Number(chance) * 100), ...rest];
}
