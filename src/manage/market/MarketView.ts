/*
 * Shows all markets side by side in one scroll area and keeps it resting on a whole page.
 * `onAdded` settles which market to start with, `onLoad` builds a page for each table row, and
 * `start` turns to the chosen one, so the id must be known by then. Finger, wheel and arrows all
 * end in `turnTo`, which alone changes `nowIndex` and the arrows. Power and copper in the roof are
 * refreshed by events.
 */
import { smc } from '../../account/smc';
import { newestMarket } from '../../account/stock';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import type { CountUp } from '../../core/looks/CountUp';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import type { ScrollView } from '../../engine/scene/ui/ScrollView';
import { MarketConfigData } from '../../tables/MarketConfigData';
import { MarketItem } from './MarketItem';
import { MarketItemPrefab } from './MarketItemPrefab';

/** From one market's page to the next. */
export const pageWidth = 700;

/** The markets, a page each: the player turns them by finger, by wheel or by the arrows. */
export class MarketView extends Screen {
  scrollView!: ScrollView;
  marketContent!: Node;
  leftArrow!: Node;
  rightArrow!: Node;
  textPower!: Label;
  timeNode!: Node;
  textTime!: Label;
  labelCopper!: CountUp;

  nowIndex = 0;
  private marketId = 0;
  private readonly dataList = MarketConfigData.getAllData();

  /**
   * An id of 0, or none at all, means the newest market.
   */
  onAdded(marketId: number): void {
    this.marketId = marketId || newestMarket(smc.account.AccountModel).id;
  }

  override onLoad(): void {
    this.hear(GameEvent.PowerChange, this.refreshUI);
    this.hear(GameEvent.CopperChange, this.refreshCopper);
    this.hear(GameEvent.RefreshPowerTime, this.RefreshTime);
    const { marketContent, dataList, scrollView } = this;
    // One view width plus a step for each further page: with three markets, 750 + 2 * 700 = 2150.
    // The furthest scroll is then 1400, just where the last page is centred.
    marketContent.width = scrollView.node.width + pageWidth * (dataList.length - 1);
    for (const [i, row] of dataList.entries()) {
      const page = marketContent.addChild(instantiate(MarketItemPrefab));
      // Pages are centred at 375, 1075, 1775 and so on, so scrolling by 700 brings the next one to
      // the middle of the view.
      page.x = scrollView.node.width / 2 + i * pageWidth;
      page.getComponent(MarketItem)!.SetData(row);
    }
    // Goes to the nearest page: a release at 1000 gives 1.43 and page 1, one at 1100 gives 1.57
    // and page 2. Results beyond either end are left to `turnTo`.
    scrollView.onRelease = (x) => this.turnTo(Math.round(x / pageWidth));
    scrollView.onTurn = (way) => this.turnTo(this.nowIndex + way);
  }

  override start(): void {
    this.refreshUI();
    this.refreshCopper();
    // An id that is not in the table gives -1, which `turnTo` raises to the first page.
    this.turnTo(this.dataList.findIndex(({ id }) => id === this.marketId));
  }

  /** Shows a page, or the nearest that there is. */
  private turnTo(index: number): void {
    const last = this.dataList.length - 1;
    this.nowIndex = Math.max(0, Math.min(index, last));
    this.scrollView.glideTo(this.nowIndex * pageWidth, 0, 0.3);
    this.leftArrow.active = this.nowIndex > 0;
    this.rightArrow.active = this.nowIndex < last;
  }

  // Power and copper

  refreshUI(): void {
    const account = smc.account.AccountModel;
    this.textPower.text = `${account.power}/${account.getMaxPower()}`;
    // The timer has nothing to count once power is full, so it is hidden.
    this.timeNode.active = account.power < account.getMaxPower();
  }

  /**
   * The event's name comes first, its value second. Power is refreshed along with the time, so the
   * figure and the timer's visibility keep up with each tick.
   */
  private RefreshTime(_event: string, seconds: number): void {
    this.refreshUI();
    this.textTime.text = StringUtil.minutesAndSeconds(seconds);
  }

  private refreshCopper(): void {
    this.labelCopper.show(smc.account.AccountModel.copper);
  }

  // Taps

  onBtnLeftClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.turnTo(this.nowIndex - 1);
  }

  onBtnRightClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.turnTo(this.nowIndex + 1);
  }

  onBtnAddCopperClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AddMoneyView, RewardType.Copper);
  }
}
