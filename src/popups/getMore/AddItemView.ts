/*
 * Tells how much of a thing is held and shows only the ways to more that its config row offers.
 * onAdded keeps the kind and the amount, and start uses them to fill the head, switch the rows on
 * or off and fit the panel's height to them.
 */
import { SdkMgr } from '../../account/SdkMgr';
import { setHeight } from '../../core/looks/setHeight';
import { Screen } from '../../core/screens/Screen';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import type { AddItemCtr } from './AddItemCtr';
import { kindIcon } from './kindIcon';

const headHeight = 300;
/**
 * The row height of 98 plus the gap of 14 in AddItemPrefab; they have to change together.
 */
const rowHeight = 112;
const none = '0';

/** Tells that something runs short, and where there is more of it. */
export class AddItemView extends Screen {
  panel!: Node;
  labelTitle!: Label;
  icon!: Node;
  labelNum!: Label;
  /** Two places to go to, and an advert. */
  itemContent: AddItemCtr[] = [];
  itemId = 0;
  itemNum = 0;

  onAdded([kind, held]: [kind: number, held: number]): void {
    this.itemId = kind;
    this.itemNum = held;
  }

  /**
   * A kind with no config row gets an empty title and no ways, which leaves the panel at 300. Two
   * active rows give 300 + 2 × 112 = 524.
   */
  override start(): void {
    const row = RewardRankConfigData.getDataById(this.itemId);
    this.labelTitle.text = row?.getName() ?? '';
    this.labelNum.text = this.itemNum;
    ViewUtil.setSingleSpriteFrame(this.icon, ...kindIcon(this.itemId));
    const [first, second, advert] = this.itemContent;
    first.node.active = !!row && row.jump1 !== none;
    second.node.active = !!row && row.jump2 !== none;
    advert.node.active = !!row && row.adReward > 0;
    if (first.node.active) first.setData(row!.getDesc1(), row!.jump1);
    if (second.node.active) second.setData(row!.getDesc2(), row!.jump2);
    if (advert.node.active) advert.RefershAd(this.itemId);
    // The check for an active row also protects refreshAdNum, which needs the adCfg that RefershAd
    // sets.
    this.hear('day-began', () => advert.node.active && advert.refreshAdNum());
    const ways = this.itemContent.filter(({ node }) => node.active).length;
    setHeight(this.panel, headHeight + ways * rowHeight);
    SdkMgr.TrackAdBtnShow();
  }
}
