/*
 * Fills the page of one guest from the save and the guest table. SetData must come first, since it
 * keeps the guest and his table row that the other methods rely on; it draws what stays the same
 * and leaves level, friendship, box and stories to refreshExp. That method runs again whenever
 * RefreshGuestExp names the guest on view.
 */
import type { SaveGuest } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import type { RewardBox } from '../../core/looks/RewardBox';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { LangData } from '../../tables/LangData';
import { readRewards } from '../../tables/rewards';
import type { LoveWareItem } from './LoveWareItem';
import { friendshipNeed, isBoxFull, openBox } from './rules';
import type { StoryItem } from './StoryItem';

/**
 * Text id of the title for level 1; the rest follow one by one, so level 3 reads 410003.
 */
const firstLevelTitle = 410001;

/** The page of one guest: friendship, favourite dishes and stories. */
export class GuestInfo extends Hearing {
  icon!: Node;
  labelName!: Label;
  labelDesc!: Label;
  labelLevel!: Label;
  labelLevelDesc!: Label;
  labelExp!: Label;
  progress!: Sprite;
  box!: RewardBox;
  labelReward!: Label;
  readonly foodContent: LoveWareItem[] = [];
  readonly btnStoryList: StoryItem[] = [];
  private cfg!: GuestConfigData;
  private guestInfo: SaveGuest | null = null;

  override onLoad(): void {
    this.hear(GameEvent.RefreshGuestExp, (_, id) => {
      // Before the first SetData there is no guest, so no id matches and the event is ignored.
      if (id === this.guestInfo?.id) this.refreshExp();
    });
  }

  SetData(guest: SaveGuest): void {
    this.guestInfo = guest;
    this.cfg = GuestConfigData.getDataById(guest.id)!;
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/guestIcon/guest_${guest.id}`, 'game');
    this.labelName.text = this.cfg.getName();
    this.labelDesc.text = this.cfg.getDesc();
    // The page has a fixed number of cells; those beyond the guest's favourite dishes are hidden.
    for (const [i, cell] of this.foodContent.entries()) {
      const dish = this.cfg._loveWares[i];
      cell.node.active = dish !== undefined;
      if (dish !== undefined) cell.SetData(dish);
    }
    this.refreshExp();
  }

  refreshExp(): void {
    const guest = this.guestInfo!;
    const { level } = guest;
    // Null means that there is no further level: the numbers vanish, the bar is full and the box
    // stays opened.
    const need = friendshipNeed(guest);
    this.labelLevel.text = level;
    // A recipe may lead here to a guest who has yet to come: then his level matters less than what brings him.
    this.labelLevelDesc.text = guest.isUnlock
      ? new LangData(firstLevelTitle + level - 1).getDesc()
      : smc.account.AccountModel.GetDescByLimitType(this.cfg.limit);
    // Levels count from 1 and the list from 0, so level 1 reads entry 0. It is read at the last
    // level too, so that level also needs an entry with a reward.
    this.labelReward.text = `x${readRewards(this.cfg._rewardList[level - 1])[0].rewardNum}`;
    // Friendship may exceed the need while the box waits: 130 of 100 is shown as 100/100.
    this.labelExp.text = need === null ? '' : `${Math.min(guest.exp, need)}/${need}`;
    this.progress.fillRange = need === null ? 1 : Math.min(1, guest.exp / need);
    this.box.state = need === null ? 'opened' : isBoxFull(guest) ? 'ready' : 'closed';
    const { storyId, _storyIdList: stories, _storyOpenList: levels } = this.cfg;
    for (const [i, story] of this.btnStoryList.entries()) {
      // A storyId of '0' marks a guest without stories and hides all the buttons.
      story.node.active = storyId !== '0';
      // A story opens once the level reaches its own: at level 3, one set for 2 is open and one
      // set for 4 is not.
      if (story.node.active) story.SetData(stories[i], levels[i], level >= levels[i], guest.id, i);
    }
  }

  /**
   * Draws nothing itself; the page changes when RefreshGuestExp arrives for this guest.
   */
  onBtnBoxClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    openBox(smc.account.AccountModel, this.guestInfo!);
  }
}
