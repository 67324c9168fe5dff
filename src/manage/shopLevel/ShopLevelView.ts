/*
 * Switches between the three pages of the shop's screen. `tagIdx` holds the current tab: onAdded
 * may set it from the opener's argument, start shows it, and the tab buttons change it through
 * choose. Each change ends in refreshTag, which activates one page and brings it up to date.
 */
import { Feature, isOpen, sayWhatOpens } from '../../account/features';
import type { FootTabs } from '../../core/looks/FootTabs';
import { Screen } from '../../core/screens/Screen';
import type { Node } from '../../engine/scene/Node';
import type { AvatarTab } from './AvatarTab';
import type { LevelTab } from './LevelTab';
import type { SettingTab } from './SettingTab';

type Then = (() => void) | null;

/**
 * Counts from 1, while the tabs at the foot count from 0.
 */
enum ShopTab {
  level = 1,
  avatar,
  setting,
}

/** The shop as a whole: its level, the hero's clothes and the settings. */
export class ShopLevelView extends Screen {
  shopNode!: LevelTab;
  avatarNode!: AvatarTab;
  settingNode!: SettingTab;
  tabs!: FootTabs;
  locked!: Node;
  private tagIdx = ShopTab.level;
  private callBack: Then = null;
  /**
   * Read once in start, so it holds for as long as the screen is open.
   */
  private unlockAdventure = false;

  /**
   * Takes either a callback alone or a pair with the tab to open first. It has to run before start
   * for that tab to show.
   */
  onAdded(argument: Then | [Then, ShopTab]): void {
    if (Array.isArray(argument)) [this.callBack, this.tagIdx] = argument;
    else this.callBack = argument;
  }

  override start(): void {
    this.refreshTag();
    this.unlockAdventure = isOpen(Feature.adventure);
    this.locked.active = !this.unlockAdventure;
  }

  /**
   * The opener's callback runs here, however the screen was closed.
   */
  override onDestroy(): void {
    super.onDestroy();
    this.callBack?.();
  }

  refreshTag(): void {
    const { tagIdx, shopNode, avatarNode, settingNode } = this;
    shopNode.node.active = tagIdx === ShopTab.level;
    avatarNode.node.active = tagIdx === ShopTab.avatar;
    settingNode.node.active = tagIdx === ShopTab.setting;
    // The settings page has nothing to refresh.
    if (tagIdx === ShopTab.level) shopNode.refrshUI();
    if (tagIdx === ShopTab.avatar) avatarNode.refreshAvatar();
    // The avatar tab, 2, becomes index 1.
    this.tabs.choose(this.tagIdx - 1);
  }

  private choose(tab: ShopTab): void {
    this.tagIdx = tab;
    this.refreshTag();
  }
  btn_tag_shop(): void {
    this.choose(ShopTab.level);
  }
  btn_tag_avatar(): void {
    // A closed tab leaves the current page in place and tells what opens it.
    if (this.unlockAdventure) this.choose(ShopTab.avatar);
    else sayWhatOpens(Feature.adventure);
  }
  btn_tag_setting(): void {
    this.choose(ShopTab.setting);
  }
}
