import { coldDishes } from './cold';
import { friedDishes } from './fried';
import { grilledDishes } from './grilled';
import { pastries } from './pastries';
import { soups } from './soups';
import { stirFries } from './stirFries';

/** Every dish by its recipe id, drawn around 0, 0 within 96 by 96 points. */
export function dishes(): Record<string, string> {
  return { ...stirFries(), ...pastries(), ...coldDishes(), ...grilledDishes(), ...friedDishes(), ...soups() };
}
