import { AttConfigData } from './AttConfigData';
import { LangData } from './LangData';
import { byId, numberList } from './lists';
import { savedGame } from './savedGame';
import { number, tableRow, text } from './TableRow';

export class TableChef extends tableRow('Chef', {
  name: number,
  spineName: text,
  facilitieId: number,
  rank: number,
  foodRankValue: text,
  chefSkill: number,
  skillOpenLimit: text,
  maxStars: number,
  upConsume: number,
  starAttId: number,
  getLimit: text,
  getJump: text,
  getRandom: number,
  repeat: number,
  overflow: number,
  price: number,
}) {}

/** The skins of the six stalls' chefs. */
export class ChefConfigData extends TableChef {
  /** How likely each food level 1 to 4 is. */
  readonly rankValue = numberList(this.foodRankValue);

  /** 0 as long as the player does not own the skin. */
  private stars(): number {
    const chef = byId(savedGame().chefs, this.facilitieId);
    return byId(chef?.skins ?? [], this.id)?.startLevel ?? 0;
  }

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  /** The adventure skill as it is now; that of a skin not owned yet is shown at its first star. */
  getSkillNum(): AttConfigData | undefined {
    return AttConfigData.getAttData(this.chefSkill, this.stars() || 1);
  }

  /** The adventure skill after one more star. */
  getNextSkillNum(): AttConfigData | null {
    const stars = this.stars();
    return (stars > 0 && AttConfigData.getAttData(this.chefSkill, stars + 1)) || null;
  }
}
