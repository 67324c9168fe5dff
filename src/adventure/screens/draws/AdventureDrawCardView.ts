/*
 * Runs the skin draws and the collecting of hammers earned with opened pots. A draw button checks
 * the price and passes a draw function to open, which draws first, plays the door and settles the
 * payment when the animation completes; then the reward pop-up follows. While the door moves, the
 * mask keeps further taps away. The free draw is recognised by a price of 0, and its countdown is
 * refreshed every second.
 */
import { account, adventureInfo } from '../../../account/smc';
import { CommonRewardData } from '../../../core/CommonRewardData';
import { AudioType } from '../../../core/enums/AudioType';
import { DropType } from '../../../core/enums/DropType';
import { GameEvent } from '../../../core/GameEvent';
import { StringUtil } from '../../../core/StringUtil';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Skeleton } from '../../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { AdventureDrawConfigData } from '../../../tables/AdventureDrawConfigData';
import type { ChefConfigData } from '../../../tables/ChefConfigData';
import { TaskKind } from '../../../tables/TaskKind';
import { TaskMgr } from '../../../tasks/TaskMgr';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { drawPrice, payDraw } from '../../rules/draws';
import { drawRewards } from '../../rules/skinRewards';

/**
 * Used for the price alone: the multiple draw is called without a count, so this number must agree
 * with how many skins it brings, and with the X5 on the button.
 */
const many = 5;
const hammerId = 23;

const text = (key: string, ...values: unknown[]): string =>
  services.language.getLangByID(`adventure.${key}`, ...values);

/** Behind the door stands a chef in new clothes: once a day for nothing, else for a hammer. */
export class AdventureDrawCardView extends Screen {
  skinSpPro!: Sprite;
  progressLabel!: Label;
  redHot!: Node;
  hammerLabel!: Label;
  freeNode!: Node;
  timeLabel!: Label;
  doorSp!: Skeleton;
  tipsNode!: Node;
  singleLabel!: Label;
  consume!: Node;
  singleTips!: Node;
  /** Covers the screen while the door opens. */
  mask!: Node;

  /**
   * The free draw can fall due while the screen is open, so button and countdown are looked at
   * again each second.
   */
  override start(): void {
    this.doorSp.setEventListener(() => services.audio.playEffect(AudioType.Sound_8));
    this.refreshSkinPro();
    this.refreshDrawPro();
    this.schedule(() => this.refreshDrawPro(), 1);
  }

  override onDestroy(): void {
    super.onDestroy();
    services.message.dispatchEvent(GameEvent.RefreshSkinPro);
  }

  // The next draw

  private refreshDrawPro(): void {
    // Free and paid exclude each other: a price of 0 hides the hammer price and the countdown and
    // shows the hint instead.
    const isFree = drawPrice(adventureInfo(), 1) === 0;
    this.freeNode.active = this.consume.active = !isFree;
    this.singleTips.active = isFree;
    this.singleLabel.text = text(isFree ? 'freeDraw' : 'singleDraw');
    this.timeLabel.text = text('cdTips', StringUtil.formatTime(adventureInfo().freeDrawCd));
  }

  btn_singleDraw(): void {
    click();
    // Asked anew at the tap, since the label may be up to a second old. At a price of 0 the check
    // below passes even with no hammers.
    const price = drawPrice(adventureInfo(), 1);
    if (account().hammerNum < price) services.gui.toast('adventure.noHammer', true);
    else this.open(() => [AdventureMgr.Instance.drawChefSkin()], price);
  }

  btn_mutipulDraw(): void {
    click();
    const price = drawPrice(adventureInfo(), many);
    if (account().hammerNum < price) services.gui.toast('adventure.tips12', true);
    else this.open(() => AdventureMgr.Instance.drawChefSkinMutipul(), price);
  }

  /** Price, promise and prize change hands in one moment: who closes the game before the door is open has lost nothing. */
  private open(draw: () => ChefConfigData[], price: number): void {
    const { usr } = account();
    // Drawing may change this flag. It is put back straight after the draw and cleared for good
    // once the door is open, together with the payment.
    const { isFirstDrawChef } = usr;
    const skins = draw();
    usr.isFirstDrawChef = isFirstDrawChef;
    // Without the mask a second tap could start another draw before this one is paid.
    this.mask.active = true;
    // The best rank decides which opening is played: ranks 1, 3, 2, 1, 1 give reward3. The draw
    // must bring at least one skin, or there is no such animation.
    this.doorSp.setAnimation(0, `reward${Math.max(...skins.map(({ rank }) => rank))}`, false);
    this.doorSp.setCompleteListener(() => {
      // Removed first, because the idle loop that starts later completes too and would pay and
      // reward once more.
      this.doorSp.setCompleteListener(null);
      this.mask.active = false;
      usr.isFirstDrawChef = false;
      payDraw(account(), price);
      TaskMgr.Instance.saveTaskDaTa(TaskKind.SkinDraws, skins.length);
      this.refreshDrawPro();
      services.gui.open(UIID.CommonRewardGetView, {
        reward: drawRewards(skins),
        callback: () => this.isValid && this.doorSp.setAnimation(0, 'idle', true),
      });
    });
  }

  // Hammers for opened pots

  private refreshSkinPro(): void {
    const { openBoxTimes, drawId } = adventureInfo();
    const price = AdventureDrawConfigData.getDataById(drawId)!.upConsume;
    const hammers = AdventureMgr.Instance.getTempHammer();
    // The bar stops at full while the text goes on counting: 30 pots at a price of 20 fill it to 1
    // and read "30/20"; 10 pots fill it to 0.5.
    this.skinSpPro.fillRange = Math.min(1, openBoxTimes / price);
    this.progressLabel.text = text('skinDesc', `${openBoxTimes}/${price}`);
    this.redHot.active = hammers > 0;
    this.hammerLabel.text = hammers;
  }

  /** The pots are used up at once: the reward pop-up has the hammers from now on. */
  btn_hammerGet(): void {
    click();
    // With true the hammers are taken, not just counted, so progress and red dot have to be
    // redrawn afterwards.
    const hammers = AdventureMgr.Instance.getTempHammer(true);
    if (!hammers) return;
    this.refreshSkinPro();
    services.gui.open(UIID.CommonRewardGetView, {
      reward: [new CommonRewardData(DropType.hammer, hammerId, hammers)],
    });
  }

  btn_buliao(): void {
    click();
    services.gui.open(UIID.AdventureClothChangeView);
  }
  btn_showTips(): void {
    click();
    this.tipsNode.active = !this.tipsNode.active;
  }
  btn_closeTips(): void {
    click();
    this.tipsNode.active = false;
  }
}

/**
 * May stand below the class, since its methods run only after the module has loaded.
 */
const click = (): void => services.audio.playEffect(AudioType.Sound_2);
