/*
 * Shows the player's foods, shards and items in tabs and lets bags be spent on a larger ice box.
 * onAdded notes the aim of the visit and has to run before start, which prepares the data, picks
 * the panel and opens the first tab; events from the tabs, the bag and the food stock drive later
 * refreshes. The shards and items tabs share itemList, with currentType telling the renderer which
 * data to use. isShowAdd decides whether finishing with the expansion panel leaves the screen or
 * returns to the main board.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { GodownConfigData } from '../../tables/GodownConfigData';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { canExtend, extend, iceBoxFill, nextExtension } from '../stock/iceBox';
import { WareHouseItemCtr } from './WareHouseItemCtr';
import { WarehouseItem } from './WarehouseItem';
import type { WareNavItem } from './WareNavItem';

enum Tab {
  Foods = 1,
  Shards = 2,
  Items = 3,
}

/** The rewards that are things to keep, and the last of them that the warehouse shows. */
const kept = 3;
const lastShown = 31;

/** What the player holds, and the ice box that bags enlarge. */
export class WarehouseView extends Screen {
  mainNode!: Node;
  addConentNode!: Node;
  foodNode!: Node;
  itemNode!: Node;
  memberList!: ListView;
  itemList!: ListView;
  readonly navList: WareNavItem[] = [];
  labelBoxNum!: Label;
  btnAdd!: Node;
  redPoint!: Node;
  expansionReason!: Label;
  addBagNum!: Label;
  labelMagicNum!: Label;
  btnUpContent!: Node;
  btnGetMagic!: Node;

  /** The player came to enlarge the ice box, and leaves when it is done. */
  isShowAdd = false;
  /**
   * 0 belongs to no tab, so the first wareNavClick from start isn't dropped as a repeat.
   */
  currentType = 0;
  private itemData: readonly RewardRankConfigData[] = [];
  private chefData: readonly ChefConfigData[] = [];

  /**
   * Any truthy aim asks for the expansion panel; 'isFull' only changes the reason written on it.
   */
  onAdded(aim: boolean | 'isFull' | null): void {
    this.isShowAdd = !!aim;
    this.expansionReason.text = services.language.getLangByID(
      aim === 'isFull' ? 'toast.tips1' : 'warehosue.tips14',
    );
  }

  override onLoad(): void {
    this.hear(GameEvent.RefreshInventoryFoodNum, this.refreshCooking);
    this.hear(GameEvent.RefreshBag, this.refreshUI);
    this.hear(GameEvent.WareNavClick, this.wareNavClick);
  }

  override start(): void {
    const account = smc.account.AccountModel;
    this.memberList.onRender = (cell, i) => cell.getComponent(WarehouseItem)!.SetData(account.map.foods[i]);
    this.itemList.onRender = (cell, i) => this.onItemMembersListRender(cell, i);
    this.itemData = RewardRankConfigData.getAllData().filter(
      ({ id, type }) => type === kept && id <= lastShown,
    );
    this.chefData = ChefConfigData.getAllData();
    this.refreshUI();
    // With no extension left, the main board opens even if the player came to enlarge the box.
    this.showExpansion(this.isShowAdd && !!nextExtension(account));
    this.wareNavClick('', Tab.Foods);
    this.memberList.numItems = account.map.foods.length;
  }

  // What the screen shows

  private refreshCooking(): void {
    const account = smc.account.AccountModel;
    this.labelBoxNum.text = `${iceBoxFill(account)}/${account.iceBoxNum}`;
  }

  /**
   * Once nextExtension gives nothing, only the fill label and btnAdd are updated, and the
   * expansion panel keeps its last texts and buttons. Otherwise canExtend picks the label's colour
   * and which of the two overlapping buttons shows; 3 bags against a price of 5 read 3/5.
   */
  refreshUI(): void {
    const account = smc.account.AccountModel;
    this.refreshCooking();
    this.btnAdd.active = account.usr.bagUpgradeNum < GodownConfigData.getAllData().length;
    const next = nextExtension(account);
    if (!next) return;
    const isPayable = canExtend(account);
    this.addBagNum.text = services.language.getLangByID('warehosue.tips7', next.upNumber);
    this.labelMagicNum.text = `${account.bag}/${next.upConsume}`;
    this.labelMagicNum.color = isPayable ? '#ffffff' : '#ff8f80';
    this.btnUpContent.active = this.redPoint.active = isPayable;
    this.btnGetMagic.active = !isPayable;
  }

  /**
   * currentType changes before numItems is set, because the renderer reads it to choose between
   * chefs and items. The foods tab returns early, as start gives memberList its count. The scroll
   * to 0 keeps a newly chosen tab from inheriting the other's position in the shared list.
   */
  private wareNavClick(_event: string, tab: number): void {
    if (tab === this.currentType) return;
    this.currentType = tab;
    for (const nav of this.navList) nav.refreshUI(tab);
    this.foodNode.active = tab === Tab.Foods;
    this.itemNode.active = tab !== Tab.Foods;
    if (tab === Tab.Foods) return;
    this.itemList.numItems = (tab === Tab.Shards ? this.chefData : this.itemData).length;
    this.itemList.scrollToIndex(0);
  }

  private onItemMembersListRender(node: Node, index: number): void {
    const cell = node.getComponent(WareHouseItemCtr)!;
    if (this.currentType === Tab.Shards) cell.SetSkinData(this.chefData[index]);
    else cell.SetItemData(this.itemData[index]);
  }

  // The ice box

  private showExpansion(isShown: boolean): void {
    // Exactly one of the two panels is active after this, which onBesideClick relies on.
    this.addConentNode.active = isShown;
    this.mainNode.active = !isShown;
  }

  onBtnShowAddNodeClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.showExpansion(true);
  }

  /**
   * The result of extend isn't looked at: refreshUI shows this button only if canExtend held at
   * the last refresh. Refreshing again puts the new size and price in place before the main board
   * can come back.
   */
  onBtnAddClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    extend(smc.account.AccountModel);
    this.refreshUI();
    this.endExpansion();
  }

  onBtnCloseAddNodeClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.endExpansion();
  }

  private endExpansion(): void {
    if (this.isShowAdd) this.leave();
    else this.showExpansion(false);
  }

  onBtnGetMagicClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The pair is what AddItemView.onAdded unpacks: the kind, then the amount held.
    services.gui.open(UIID.AddItemTipsView, [DropType.bag, smc.account.AccountModel.bag]);
  }

  // Ways out

  onBtnShopClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    services.gui.open(UIID.RestockView);
  }

  /** A tap beside the board leaves the panel that is open. */
  onBesideClick(): void {
    // Going through the close button's handler keeps the click sound and the choice made in
    // endExpansion.
    if (this.addConentNode.active) this.onBtnCloseAddNodeClick();
    else this.close();
  }
}
