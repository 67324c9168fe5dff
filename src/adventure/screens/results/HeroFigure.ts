/*
 * Puts the skin now in use on its skeleton and lets it stand idle in a loop. The skin is read once
 * on loading, so a later change does not show.
 */
import { smc } from '../../../account/smc';
import { Component } from '../../../engine/scene/Component';
import { Skeleton } from '../../../engine/scene/ui/Skeleton';
import { skeleton } from '../../../engine/services/skeletons';

/** The hero as he fights now. */
export class HeroFigure extends Component {
  override onLoad(): void {
    const figure = this.getComponent(Skeleton)!;
    figure.data = skeleton(
      `spine/am_master/am_master${smc.account.AccountModel.map.adventureInfo.curUseSkin}`,
    );
    figure.setAnimation(0, 'idle', true);
  }
}
