/*
 * Writes what each treasure in the table does, and how strongly for this player, every time the
 * component is enabled. Row i of the table goes to label i in both lists, so the lists must run
 * parallel; rows beyond the last name label are left out.
 */
import { smc } from '../../account/smc';
import { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { attributeAt, attributeNameOf, valueText } from './attributes';

/** All that the treasures do, each with its own line. */
export class TreasureTips extends Component {
  readonly names: Label[] = [];
  readonly values: Label[] = [];

  override onEnable(): void {
    const { saveTreasure } = smc.account.AccountModel.map;
    for (const [i, row] of TreasureConfigData.getAllData().slice(0, this.names.length).entries()) {
      const owned = saveTreasure.find(({ id, isUnlock }) => id === row.id && isUnlock);
      // Not owned gives undefined, a level without a row gives null; both read '0%' below.
      const att = owned && attributeAt(row, owned.level);
      this.names[i].text = attributeNameOf(row);
      this.values[i].text = att ? valueText(att.kind, att.value) : '0%';
    }
  }
}
