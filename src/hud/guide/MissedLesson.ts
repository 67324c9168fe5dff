import { isAdventureLessonDue, startAdventureLesson } from '../../account/levels';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import { GameMgr } from '../../restaurant/game/GameMgr';

/** Games that missed the lesson of the adventure, or broke it off before it gave anything, get it at their start. */
export class MissedLesson extends Component {
  override start(): void {
    if (!isAdventureLessonDue(smc.account.AccountModel)) return;
    // Nothing may open in between.
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
    this.schedule(this.begin, 1);
  }

  private readonly begin = (): void => {
    const account = smc.account.AccountModel;
    if (!GameMgr.Instance.shop?.ShopView || !guide.canBegin) return;
    this.unschedule(this.begin);
    if (isAdventureLessonDue(account)) startAdventureLesson(account);
  };
}
