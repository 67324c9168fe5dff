import type { ChefConfigData } from '../../tables/ChefConfigData';

/** A chef is drawn in two layers, behind the counter and before it. */
export const chefFigure = ({ facilitieId, spineName }: ChefConfigData, layer: 'down' | 'up'): string =>
  `spine/chef/${facilitieId}/${spineName}/${spineName}_${layer}`;

/** The chef of the second stall works in two steps, of which this is the first. */
export const cookingAnimation = (stall: number): string => (stall === 2 ? 'cooking1' : 'cooking');
