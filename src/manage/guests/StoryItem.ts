/*
 * Shows one row of a guest's stories and opens the story at a tap. SetData has to run first: it
 * fills the row and keeps the arguments with which onItemClick later opens the story screen.
 * Locked, unread and finished rows are told apart by three marks, of which one shows at a time.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { LangData } from '../../tables/LangData';
import { hasMoreToPay } from './storyRewards';

/** One of a guest's stories; its dot stays until every ending has been seen. */
export class StoryItem extends Component {
  lockNode!: Node;
  labelLevel!: Label;
  labelDesc!: Label;
  getNode!: Node;
  redPoint!: Node;
  private opening: [storyId: number, guestId: number, index: number] = [0, 0, 0];
  private isUnlock = false;

  SetData(storyId: number, level: number, isUnlock: boolean, guestId: number, index: number): void {
    this.opening = [storyId, guestId, index];
    this.isUnlock = isUnlock;
    const isNew = hasMoreToPay(smc.account.AccountModel.map.saveStory, storyId, index);
    this.labelLevel.text = level;
    this.labelDesc.text = isUnlock ? new LangData(storyId).getDesc() : '';
    this.lockNode.active = !isUnlock;
    // A story at index 2 keeps its dot with one or two endings in the save, and shows this mark
    // only from the third.
    this.getNode.active = isUnlock && !isNew;
    this.redPoint.active = isUnlock && isNew;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (!this.isUnlock) return;
    services.gui.open(UIID.GuestStoryView, this.opening);
    services.gui.remove(UIID.GuestView);
  }
}
