import { account } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { missedLessons } from './missedLessons';

/** Gives a lesson that the player missed, or left before its end, at the game's next start: one at a time. */
export class MissedLesson extends Component {
  override start(): void {
    if (!this.next) return;
    // Nothing may open in between.
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
    this.schedule(this.begin, 1);
  }

  private get next() {
    return missedLessons.find(({ isDue }) => isDue(account()));
  }

  private readonly begin = (): void => {
    const { shop, isGuiding } = GameMgr.Instance;
    if (!shop?.ShopView || isGuiding || !guide.canBegin) return;
    this.unschedule(this.begin);
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, false);
    this.next?.begin(account());
  };
}
