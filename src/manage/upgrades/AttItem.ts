import type { SaveFacilites } from '../../account/save/restaurant';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import type { Label } from '../../engine/scene/ui/Label';
import { savedFacility } from '../../restaurant/facilities/saved';
import { AttConfigData } from '../../tables/AttConfigData';
import type { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { attributeName, attributeValue, timeKinds } from './attributeText';

/** What a facility's level brings, and what the next one will add. */
export class AttItem extends Hearing {
  /** The name with the present value, and the change at the next level. */
  desc1!: Label;
  desc2!: Label;
  private cfg: FacilitiesConfigData | null = null;
  private info: SaveFacilites | undefined;

  override onLoad(): void {
    this.hear(GameEvent.StallLevelUpgrade, this.RefreshUI);
  }

  InitData(cfg: FacilitiesConfigData): void {
    this.cfg = cfg;
    this.info = savedFacility(cfg.id);
    this.RefreshUI();
  }

  RefreshUI(): void {
    const { cfg, info } = this;
    const now = cfg && info && AttConfigData.getAttData(cfg.attId, info.level);
    if (!now) return;
    const kind = Number(now.attType);
    const value = Number(now.typeValue);
    this.refreshAtt2(kind, value);
    const next = AttConfigData.getAttData(cfg.attId, info.level + 1);
    this.desc2.node.active = !!next;
    if (!next) return;
    const change = Number(next.typeValue) - value;
    this.desc2.text = timeKinds.includes(kind)
      ? `-${attributeValue(kind, -change)}`
      : `+${attributeValue(kind, change)}`;
  }

  /** An attribute that no level changes. */
  refreshAtt2(kind: number, value: number): void {
    const name = attributeName(kind);
    // Some names end with the sign of their number.
    this.desc1.text = name + (/[+-]$/.test(name) ? '' : ' ') + attributeValue(kind, value);
    this.desc2.node.active = false;
  }
}
