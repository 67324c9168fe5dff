/*
 * Runs the game pass panel: the list of levels, the progress in the head and the box below.
 * refreshTxzUI reads all of it anew from the save, when the panel is enabled, on two events and
 * after a box is opened. The rewards of the levels are claimed in GamePassItem, whose last pop-up
 * calls back with RefreshGamePass.
 */
import { gamePassStep, isPassBoxFull, openPassBox, passLevels } from '../../../account/gamePass';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { DropType } from '../../../core/enums/DropType';
import { GameEvent } from '../../../core/GameEvent';
import type { RewardBox } from '../../../core/looks/RewardBox';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Label } from '../../../engine/scene/ui/Label';
import type { ListView } from '../../../engine/scene/ui/ListView';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { GamePassConfigData } from '../../../tables/GamePassConfigData';
import { LangData } from '../../../tables/LangData';
import { GamePassItem } from './GamePassItem';

const boxText = 510001;
/** Waits at the fifth level of the bought pass. */
const keeper = { type: DropType.shopKeeper, rewardId: 1, rewardNum: 1, isDeal: true };

/** Thirty levels of rewards, free ones and those of the bought pass, and boxes beyond. */
export class GamePassPanelCtr extends Hearing {
  lvNum!: Label;
  proLabel!: Label;
  proBar!: Sprite;
  txzView!: ListView;
  box!: RewardBox;
  boxBar!: Sprite;
  boxLabel!: Label;
  boxNum!: Label;
  boxDesc!: Label;

  override onLoad(): void {
    this.hear(GameEvent.RefreshGamePass, () => this.refreshTxzUI());
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refreshTxzUI());
    const levels = passLevels();
    this.txzView.onRender = (row, index) => row.getComponent(GamePassItem)!.setData(levels[index]);
  }

  /** Whenever the panel is chosen. */
  override onEnable(): void {
    this.refreshTxzUI();
    // Levels count from 1 and rows from 0, so with 8 levels taken this scrolls to index 8, the
    // ninth level. The refresh comes first because it gives the list its rows.
    this.scheduleOnce(() => this.txzView.scrollToIndex(this.save.hasFreeGetId), 0);
  }

  private get save() {
    return smc.account.AccountModel.usr.gamePassSave;
  }

  refreshTxzUI(): void {
    const { lv, exp, getBoxNum } = this.save;
    const last = passLevels().length;
    // Rows don't listen for events themselves; setting the number again is what renders them anew.
    this.txzView.numItems = last;
    // At level 8 this shows 9, the level being worked at; at 30 it stays 30.
    this.lvNum.text = Math.min(lv + 1, last);
    this.proLabel.text = `${exp}/${gamePassStep}`;
    this.proBar.fillRange = Math.min(1, exp / gamePassStep);

    const extra = GamePassConfigData.getExraReward()!;
    const isBeyond = lv >= last;
    // Below the last level exp still counts towards the next one, so the box shows 0.
    const boxExp = isBeyond ? exp : 0;
    this.boxLabel.text = `${boxExp}/${extra.exp}`;
    this.boxBar.fillRange = Math.min(1, boxExp / extra.exp);
    this.boxNum.text = `${isBeyond ? getBoxNum : 0}/${extra.count}`;
    this.boxDesc.text = services.language.getLangString(new LangData(boxText).getDesc(), extra.exp);
    // The count is checked first: once all boxes are taken the box stays opened, however much exp
    // there is.
    if (getBoxNum >= extra.count) this.box.state = 'opened';
    else this.box.state = isPassBoxFull(this.save) ? 'ready' : 'closed';
  }

  btn_txz_boxClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const reward = openPassBox(this.save);
    // With too little exp there is no reward, and the tap ends here without a pop-up.
    if (!reward) return;
    services.gui.open(UIID.CommonRewardGetView, { reward: [reward] });
    this.refreshTxzUI();
  }

  btn_info(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.ItemInfoView, keeper);
  }
}
