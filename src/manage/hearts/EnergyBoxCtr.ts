/*
 * Fills the comparison of this level with the next whenever its node is switched on. HeartBoxView
 * raises the level only when the panel closes, so level 3 reads as 3 and 4 here.
 */
import { smc } from '../../account/smc';
import { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';

/** What the next level of the heart box brings. */
export class EnergyBoxCtr extends Component {
  levelNow!: Label;
  levelNext!: Label;
  saveNow!: Label;
  saveNext!: Label;

  override onEnable(): void {
    const { energyLevel } = smc.account.AccountModel.usr;
    // A level without a table row gives an empty text.
    const room = (level: number) => CatSummaryConfigData.getDataById(level)?.maxHeart ?? '';
    this.levelNow.text = energyLevel;
    this.levelNext.text = energyLevel + 1;
    this.saveNow.text = room(energyLevel);
    this.saveNext.text = room(energyLevel + 1);
  }
}
