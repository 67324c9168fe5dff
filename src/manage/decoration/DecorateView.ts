/*
 * Runs the style screen: it fills the list with cards and dresses the stage in one style at a
 * time. The stage opens in the worn style and then follows the id in either event, a look ahead or
 * a real change, through refreshShowNode. Nothing here changes the save.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Screen } from '../../core/screens/Screen';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import { DecorateConfigData } from '../../tables/DecorateConfigData';
import { DecorateItem } from './DecorateItem';

/**
 * May exceed the number of styles in the table; a card past the end gets undefined and shows as
 * still to come.
 */
const cards = 6;
/**
 * Facility id whose pictures are named in another way than the rest.
 */
const carpet = 20;

/** The styles that the whole street can wear, each with a look ahead. */
export class DecorateView extends Screen {
  showBg!: Node;
  labelTitle!: Label;
  /** What stands on the little stage, each named by its facility's id. */
  readonly showList: Node[] = [];
  memberList!: ListView;

  override onLoad(): void {
    this.hear(GameEvent.DecorateRefresh, (_, id) => this.refreshShowNode(id));
    this.hear(GameEvent.ChangeShopDecorate, (_, id) => this.refreshShowNode(id));
  }

  override start(): void {
    const styles = DecorateConfigData.getAllData();
    this.memberList.onRender = (cell, index) => cell.getComponent(DecorateItem)!.setData(styles[index]);
    this.memberList.numItems = cards;
    this.refreshShowNode(smc.account.AccountModel.map.saveDecorate.nowId);
  }

  /**
   * An unknown id leaves the stage as it was.
   */
  private refreshShowNode(id: number): void {
    const style = DecorateConfigData.getDataById(id);
    if (!style) return;
    // Ranks count from 0 and pictures from 1: rank 2 gives zh_bg3, shengjie_10.3 for facility 10
    // and shengjie_ditan3 for the carpet.
    const look = style.rankId + 1;
    this.labelTitle.text = style.getName();
    ViewUtil.setSingleSpriteFrame(this.showBg, `texture/DecorateView/zh_bg${look}`, 'game');
    for (const node of this.showList) {
      const picture = Number(node.name) === carpet ? `ditan${look}` : `${node.name}.${look}`;
      ViewUtil.setSingleSpriteFrame(node, `texture/StallUpgradeStarView/shengjie_${picture}`, 'game');
    }
  }
}
