/*
 * Dresses a market stall by id: the number picks the back picture, the front picture and the
 * seller's skeleton, which then loops its idle animation on track 0.
 */
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';

interface Stage {
  back: Sprite;
  front: Sprite;
  spineRole: Skeleton;
}

/** Puts a market's seller into their stall. */
export function showStage({ back, front, spineRole }: Stage, marketId: number): void {
  back.picture = `texture/market/back${marketId}`;
  front.picture = `texture/market/front${marketId}`;
  spineRole.figure = `spine/am_marketRole${marketId}/am_marketRole${marketId}`;
  spineRole.setAnimation(0, 'idle', true);
}
