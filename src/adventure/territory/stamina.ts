import { services } from '../../core/services';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

/** Which of the bands a servants' stamina lies in, the best one first. Overdrawn stamina counts as the worst. */
function band(power: number): number {
  const limits = GlobalConfigData.getTerritoryPowerLimit();
  const index = limits.findIndex((limit) => power >= limit);
  return index < 0 ? limits.length - 1 : index;
}

/** How much a servant pulls, in percent. */
export function staminaEffect(power: number): number {
  return GlobalConfigData.getTerritoryPowerEffect()[band(power)];
}

export function staminaText(power: number): string {
  return services.language.getLangByID(`adventure.power${4 - band(power)}`);
}
