/*
 * Holds the click handlers that the prefab names as text, so renaming one here means renaming it
 * there. Nearly all of them open a screen through `go`, which adds the click sound. Some also
 * settle the lesson that led to the button: they compare the account's `guideStep` and close the
 * guide when the step is theirs. The nodes they switch come from the base class, and the menu
 * itself builds on this one.
 */
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { Opening } from '../../core/screens/ScreenArguments';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { MainMenuNodes } from './MainMenuNodes';

const shopLevelTab = 1;
const dailyTab = 1;
const keeperPanel = 1;
const advertCards = 1;

/** What a tap on each button does. A feature that is not open yet has no button, so nothing is tested here. */
export abstract class MainMenuButtons extends MainMenuNodes {
  onBtnAddCopperClick(): void {
    this.go(UIID.AddMoneyView, RewardType.Copper);
  }
  onBtnAddGoldClick(): void {
    this.go(UIID.AddMoneyView, RewardType.Gold);
  }
  btn_Shop(): void {
    // This screen takes a callback together with its tab; from here there is nothing to do
    // afterwards.
    this.go(UIID.ShopLevelView, [() => {}, shopLevelTab]);
  }
  btn_sign(): void {
    this.go(UIID.SignView);
  }
  btn_daily(): void {
    this.go(UIID.DailyTaskView, dailyTab);
  }
  btn_event(): void {
    // The guide is closed only in its own step, so a tap at another time leaves a running lesson
    // alone.
    if (smc.account.AccountModel.guideStep === Step.events) guide.close();
    this.go(UIID.GuestEventView);
  }
  btn_CEO(): void {
    if (passStep(Step.keepers, Step.keepersOpen)) guide.close();
    this.go(UIID.ShopKeeperView, keeperPanel);
  }
  btn_treasure(): void {
    this.go(UIID.TreasureView);
    if (smc.account.AccountModel.guideStep === Step.treasures) guide.close();
  }
  btn_lanke(): void {
    this.go(UIID.LankeView);
  }
  btn_DoubleBenefit(): void {
    this.finger.active = false;
    // Moved away as well as hidden; `showFinger` brings it back to its place.
    this.finger.setPosition(1000, 0);
    this.go(UIID.DoubleBenefitView);
  }
  btn_wareHosue(): void {
    this.go(UIID.WarehouseView, false);
  }
  btn_gift(): void {
    this.go(UIID.GiftView, advertCards);
  }
  btn_superGift1(): void {
    this.go(UIID.SuperGiftPanel1);
    this.gift1RedPoint.active = false;
  }
  btn_FirstCharge(): void {
    this.go(UIID.FirstChargeView);
  }
  btn_activity(): void {
    services.gui.open(UIID.ActivityRootView);
  }

  /** The first sweep of a new game. */
  btn_dasao(): void {
    // Outside this step a tap has no effect. Within it the button goes and the mask comes up, so
    // the sweep cannot be started twice and the other buttons wait for the lesson.
    if (smc.account.AccountModel.guideStep !== Step.sweep) return;
    guide.close();
    this.btnDasao.active = false;
    this.guideMask.active = true;
    services.message.dispatchEvent(GameEvent.GoClean);
  }

  btn_GM(): void {
    services.gui.open(UIID.GMView);
  }
  /** For pictures of the street alone. */
  btn_test(): void {
    for (const bar of [this.topNode, this.bottomNode]) bar.active = !bar.activeInHierarchy;
  }

  /**
   * The type of `argument` follows from the screen, so a wrong or forgotten opening argument is
   * caught when compiling. Handlers that call `services.gui.open` themselves make no sound here.
   */
  private go<S extends UIID>(screen: S, ...argument: Opening<S>): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(screen, ...argument);
  }
}
