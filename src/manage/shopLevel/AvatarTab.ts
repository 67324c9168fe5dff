/*
 * Runs the hero's page around one piece of state, the id of the selected skin. Selecting a cell
 * stores its id and calls refreshAvatar, which rebuilds the list and redraws figure, texts and
 * buttons from the account and the tables. The buttons then act on that same selection: wearing
 * and jumping close the screen, while buying stays and redraws. ShopLevelView calls refreshAvatar
 * whenever it shows this tab.
 */
import { adventureInfo, smc } from '../../account/smc';
import { AdventureMgr } from '../../adventure/rules/AdventureMgr';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Price } from '../../goods/Price';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import { SkinCell } from './SkinCell';
import { buySkin, OpenType, wearSkin } from './skins';

/** The hero's clothes: looked at, bought for silk and put on. */
export class AvatarTab extends Component {
  avatar_memberList!: ListView;
  avatarShowSp!: Skeleton;
  skinName!: Label;
  fightAtt!: Label;
  hpAtt!: Label;
  skillLabel!: Label;
  skillAddBg!: Label;
  /**
   * One entry for each line of the page's second bonus box; entry i shows bonus i of the selected
   * skin.
   */
  readonly skinAddBg: Label[] = [];
  changeBtn!: Node;
  goBtn!: Node;
  payBtn!: Node;
  /**
   * Sits on the same button as `payBtn`: that field switches the node, this one writes the cost.
   */
  price!: Price;
  /** 0 until the tab is first shown. */
  private avatarSelectId = 0;
  /**
   * The rows in the order in which the list shows them. Both list handlers turn a cell's index
   * into a skin through this array, so it must change together with the list's item count.
   */
  private avatarBaseData: AdventureMasterConfigData[] = [];

  /**
   * Hooks the list up once. A selection redraws the whole tab, which also moves the mark to the
   * new cell, since rendering compares each row with the selected id.
   */
  override onLoad(): void {
    this.avatar_memberList.onRender = (cell, index) => {
      const row = this.avatarBaseData[index];
      cell.getComponent(SkinCell)!.show(row, row.id === this.avatarSelectId);
    };
    this.avatar_memberList.onSelect = (index) => {
      this.avatarSelectId = this.avatarBaseData[index].id;
      this.refreshAvatar();
    };
  }

  /**
   * Needs an id that the table has. refreshAvatar replaces the initial 0 before it reads this.
   */
  private get selected(): AdventureMasterConfigData {
    return AdventureMasterConfigData.getDataById(this.avatarSelectId)!;
  }

  refreshAvatar(): void {
    const { skins, curUseSkin } = adventureInfo();
    // Takes the worn skin at the first showing alone; later calls, such as the one after a
    // purchase, keep what the player picked.
    this.avatarSelectId ||= curUseSkin;
    // Sorted anew each time, because a skin that has become owned moves ahead of those still
    // missing. The array is set before the count, so that cells drawn for the new count find their
    // rows.
    this.avatarBaseData = skinsInOrder();
    this.avatar_memberList.numItems = this.avatarBaseData.length;
    const { selected, avatarShowSp } = this;
    avatarShowSp.figure = `spine/am_master/${selected.spineName}`;
    avatarShowSp.setAnimation(0, selected.uiIdle, true);

    this.skinName.text = selected.getName();
    const rules = AdventureMgr.Instance;
    this.fightAtt.text = rules.getTotalAttNumByType(FightAttEnum.attack);
    this.hpAtt.text = Math.floor(rules.getTotalAttNumByType(FightAttEnum.hp));
    // Read from the worn skin, unlike the next line, which describes the selected one.
    this.skillLabel.text = AdventureMasterConfigData.getDataById(curUseSkin)?.getUseSkillDesc() ?? '';
    this.skillAddBg.text = selected.getUseSkillDesc();
    // Goes by the lines and not by the bonuses: with one entry in `attArray` the first line is
    // filled and the second hidden.
    for (const [i, line] of this.skinAddBg.entries()) {
      const bonus = selected.attArray[i];
      line.node.active = !!bonus;
      if (bonus) line.text = rules.getSkillAttByEnum(bonus.key, bonus.value);
    }

    // Ownership decides first: an owned skin can just be put on, and the way of getting it counts
    // for the others alone.
    const isOwned = skins.includes(selected.id);
    this.changeBtn.active = isOwned && selected.id !== curUseSkin;
    this.payBtn.active = !isOwned && selected.openType === OpenType.silk;
    this.goBtn.active = !isOwned && selected.openType === OpenType.elsewhere;
    if (this.payBtn.active) this.price.show(DropType.silk, selected.typeValue);
  }

  /**
   * The screen closes here, so no refresh follows.
   */
  btn_avatar_change(): void {
    services.gui.remove(UIID.ShopLevelView);
    wearSkin(smc.account.AccountModel, this.avatarSelectId);
  }

  btn_avatar_go(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Taken from the selected row before the screen is removed; the jump comes last, once the
    // screen is out of the way.
    const { openJump } = this.selected;
    services.gui.remove(UIID.ShopLevelView);
    TaskMgr.Instance.jump(openJump);
  }

  btn_avatar_pay(): void {
    // A purchase redraws the tab, so the button and the order follow the new ownership; a refusal
    // leads to the offer of silk.
    if (buySkin(smc.account.AccountModel, this.selected)) this.refreshAvatar();
    else this.askForSilk();
  }

  btn_supplySichou(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.askForSilk();
  }
  private askForSilk(): void {
    services.gui.open(UIID.AddItemTipsView, [DropType.silk, smc.account.AccountModel.silk]);
  }

  btn_avatar_help(): void {
    services.gui.open(UIID.AdventureInfoView);
  }
}

/** The one in use, the owned ones, then the rest; in each part the newest first. */
function skinsInOrder(): AdventureMasterConfigData[] {
  // Example: with skins 1, 2, 3 and 5, of which 1, 2 and 5 are owned and 1 is worn, the places are
  // 0, 1, 2 and 1, giving 1, 5, 2, 3. Ids are compared just when two places are equal.
  const { skins, curUseSkin } = adventureInfo();
  const place = (id: number) => (id === curUseSkin ? 0 : skins.includes(id) ? 1 : 2);
  // Sorting works in place, so the copy keeps the table's own order untouched.
  return [...AdventureMasterConfigData.getAllData()].sort((a, b) => place(a.id) - place(b.id) || b.id - a.id);
}
