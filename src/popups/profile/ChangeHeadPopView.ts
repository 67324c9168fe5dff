/*
 * Shows heads and frames in two tabs and puts the chosen one on the player. Each tab has a
 * wardrobe with its list, its choice and what is owned; `select` changes the choice and `show`
 * brings list, mark and buttons in line with it. The choice reaches the account only through
 * `btn_confirm`, and only for the open tab. Lists count from 0 and ids from 1, so the list
 * handlers add 1.
 */
import { smc } from '../../account/smc';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Toggle } from '../../engine/scene/ui/Toggle';
import { GameResPath } from '../../goods/GameResPath';
import type { keyValue } from '../../tables/lists';

const headCount = 9;
const frameCount = 2;

/** One of the two tabs: what can be chosen there, and what is chosen. */
interface Wardrobe {
  list: ListView;
  count: number;
  chosen: number;
  /**
   * The very array of the account, not a copy: what `select` changes in an entry is changed in the
   * save.
   */
  owned: keyValue[];
  /**
   * `draw` calls it without its object, so it must not rely on `this`.
   */
  picture(id: number): string;
}

/**
 * The numbers are the places of the toggles in `toggleContainer` plus 1; the order there must
 * match.
 */
enum Tab {
  Heads = 1,
  Frames = 2,
}

/** Lets the player choose a head and its frame among those owned. */
export class ChangeHeadPopView extends Screen {
  head_memberList!: ListView;
  headFrame_memberList!: ListView;
  toggleContainer: Toggle[] = [];
  /** The mark on what is chosen; both lists share it. */
  SelectTip!: Node;
  confirmBtn!: Node;
  goBtn!: Node;
  tagIdx = Tab.Heads;
  private wardrobes!: Record<Tab, Wardrobe>;
  private callback: (() => void) | null = null;

  onAdded(callback: (() => void) | null): void {
    this.callback = callback;
  }

  override onLoad(): void {
    const { userHeadData, userHeadFrame } = smc.account.AccountModel.usr;
    this.wardrobes = {
      [Tab.Heads]: {
        list: this.head_memberList,
        count: headCount,
        chosen: 1,
        owned: userHeadData,
        picture: GameResPath.getHeadIcById,
      },
      [Tab.Frames]: {
        list: this.headFrame_memberList,
        count: frameCount,
        chosen: 1,
        owned: userHeadFrame,
        picture: GameResPath.getHeadFrameById,
      },
    };
    for (const wardrobe of Object.values(this.wardrobes)) {
      // Hands over the wardrobe itself, so that each drawing reads the present choice and not the
      // one from loading.
      wardrobe.list.onRender = (cell, index) => this.draw(wardrobe, cell, index + 1);
      wardrobe.list.onSelect = (index) => this.select(wardrobe, index + 1);
    }
    for (const toggle of this.toggleContainer) toggle.onChange = () => this.toggle_changed();
  }

  override start(): void {
    this.show();
  }

  toggle_changed(): void {
    // The second toggle has index 1 and gives 2, Frames. With none checked findIndex returns -1,
    // which makes 0 and is passed over below.
    const tab = this.toggleContainer.findIndex(({ isChecked }) => isChecked) + 1;
    // The old tab goes off before the new one is on.
    if (tab === this.tagIdx || tab === 0) return;
    this.tagIdx = tab;
    this.show();
  }

  btn_confirm(): void {
    const { usr } = smc.account.AccountModel;
    // A choice made in the other tab is dropped here.
    const { chosen } = this.wardrobes[this.tagIdx];
    if (this.tagIdx === Tab.Heads) usr.curHead = chosen;
    else usr.curFrame = chosen;
    this.leave();
    // Comes after the account has been changed, so the caller can already read the new head or
    // frame.
    this.callback?.();
  }

  /** So far there is no other head or frame to be won. */
  btn_go(): void {
    services.gui.toast('common.tips5', true);
    this.leave();
  }

  private show(): void {
    for (const [tab, { list }] of Object.entries(this.wardrobes))
      list.node.active = Number(tab) === this.tagIdx;
    const { list, count, chosen, owned } = this.wardrobes[this.tagIdx];
    // Set again even when the count is the same: no other line asks the list to draw, and the mark
    // moves to a new choice in `draw`.
    list.numItems = count;
    const isOwned = !!find(owned, chosen);
    // One of the two buttons is shown at a time, so `btn_confirm` cannot be reached by its button
    // for something that is not owned.
    this.confirmBtn.active = isOwned;
    this.goBtn.active = !isOwned;
  }

  private draw({ chosen, owned, picture }: Wardrobe, cell: Node, id: number): void {
    const own = find(owned, id);
    ViewUtil.setSingleSpriteFrame(cell, picture(id), 'game');
    ViewUtil.setSpriteGray(cell, !own);
    ViewUtil.setNodeActiveByName('lock', cell, !own);
    ViewUtil.setNodeActiveByName('newTips', cell, own?.value === 1);
    // There is a single mark, so adding it to this cell takes it away from the one that had it.
    if (id === chosen) cell.addChild(this.SelectTip);
  }

  private select(wardrobe: Wardrobe, id: number): void {
    // Things that are not owned can be chosen too; `show` then offers `goBtn` instead of
    // `confirmBtn`.
    wardrobe.chosen = id;
    const own = find(wardrobe.owned, id);
    // Seen once, it is no longer new. An entry with the value 0 still counts as owned, since
    // `find` looks at the key alone.
    if (own) own.value = 0;
    this.show();
  }
}

const find = (owned: readonly keyValue[], id: number): keyValue | undefined =>
  owned.find(({ key }) => key === id);
