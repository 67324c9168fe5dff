/*
 * Fills the top-up list with one row per entry of topUpRows. The render callback is set in onLoad,
 * and refresh assigns the row count whenever the panel is enabled or RefreshGiftItemShow arrives,
 * which brings the rows up to date.
 */
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import type { ListView } from '../../../engine/scene/ui/ListView';
import { topUpRows } from '../activities';
import { TopUpRow } from './TopUpRow';

export class TopUpPanelCtr extends Hearing {
  leiji_memberList!: ListView;

  override onLoad(): void {
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refresh());
    const rows = topUpRows();
    this.leiji_memberList.onRender = (row, index) => row.getComponent(TopUpRow)!.setData(rows[index]);
  }

  /** Whenever the panel is chosen. */
  override onEnable(): void {
    this.refresh();
  }

  private refresh(): void {
    this.leiji_memberList.numItems = topUpRows().length;
  }
}
