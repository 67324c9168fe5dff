/*
 * Gives each button of the trial panel a direct change to the account or to the running GameMgr.
 * Handlers with a text box read it through numberIn, so an empty or malformed box adds 0 and never
 * turns a balance into NaN.
 */
import { smc } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { Screen } from '../../core/screens/Screen';
import type { EditBox } from '../../engine/scene/ui/EditBox';
import { appLife } from '../../engine/services/appLife';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { byId } from '../../tables/lists';

const chips = 100;
const itemCount = 2000;
const fast = 4;

/** Changes the running game for trials. What it gives is real and is saved. */
export class GMView extends Screen {
  copperEdit!: EditBox;
  goldEdit!: EditBox;
  powerEdit!: EditBox;
  chefEdit!: EditBox;
  chefUnlockEdit!: EditBox;
  bagEdit!: EditBox;
  itemEdit!: EditBox;

  onBtnCopperClick(): void {
    smc.account.AccountModel.copper += numberIn(this.copperEdit);
  }
  onBtnGoldClick(): void {
    smc.account.AccountModel.gold += numberIn(this.goldEdit);
  }
  onBtnPowerClick(): void {
    smc.account.AccountModel.power += numberIn(this.powerEdit);
  }
  onBtnBagClick(): void {
    smc.account.AccountModel.usr.bag += numberIn(this.bagEdit);
  }

  /**
   * The typed id is matched against the ids of skins, and only within unlocked chefs; without a
   * match nothing changes.
   */
  onBtnChefClick(): void {
    const wanted = numberIn(this.chefEdit);
    for (const { isUnlock, skins } of smc.account.AccountModel.map.chefs) {
      const skin = isUnlock && byId(skins, wanted);
      if (skin) skin.chips += chips;
    }
  }
  onBtnChefUnlock(): void {
    const wanted = numberIn(this.chefUnlockEdit);
    const chef = byId(smc.account.AccountModel.map.chefs, wanted);
    if (chef) chef.isUnlock = true;
  }

  onBtnItemClick(): void {
    const type = numberIn(this.itemEdit);
    // A numeric enum has its values as keys too, so this test drops types that DropType doesn't
    // know.
    if (type in DropType) smc.account.AccountModel.GetCommonReward(`${type}-0-${itemCount}`);
  }

  onBtnShopLevelUP(): void {
    smc.account.AccountModel.shopLevel++;
  }
  onBtnResetClick(): void {
    // Clearing comes first, so that the restart begins from the cleared game.
    smc.api.clearGame();
    appLife.restart();
  }

  btn_doubleSpeed(): void {
    // Sets a fixed speed: pressing again neither adds up nor turns it off.
    GameMgr.Instance.gameSpeed = fast;
  }
  btn_autoPick(): void {
    GameMgr.Instance.isAutoRunning = true;
  }
  btn_gusetMenu(): void {
    GameMgr.Instance.isShowMenu = !GameMgr.Instance.isShowMenu;
  }
}

/** 0 for an empty box, and for one that holds no number. */
function numberIn({ value }: EditBox): number {
  // Only plain decimals pass: ' -50 ' gives -50 and so subtracts, and '.5' gives 0.5, while '1e3'
  // and '0x10' give 0 although Number would accept them.
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(value.trim()) ? Number(value) : 0;
}
