/*
 * Reads the account and the hero's power and joins them into one line of text, parted by commas.
 */
import { smc } from '../../src/account/smc';
import { AdventureMgr } from '../../src/adventure/rules/AdventureMgr';
import { StringUtil } from '../../src/core/StringUtil';

/** What the player has, in one line. */
export function standing(): string {
  const account = smc.account.AccountModel;
  const { level, boxLevel, pointId } = account.map.adventureInfo;
  const hero = AdventureMgr.Instance;
  // Has to stay ahead of getTotalPower below, so that the power is set before it is read for the
  // line.
  hero.setTotalPower(false);
  const held = [
    ['copper', account.copper],
    ['gold', account.gold],
    ['silver', account.silver],
    ['pots', account.boxNum],
  ] as const;
  return [
    ...held.map(([what, amount]) => `${StringUtil.numberToThousand(amount)} ${what}`),
    `pot level ${boxLevel}`,
    `hero level ${level}`,
    `power ${hero.getTotalPower()}`,
    `adventure point ${pointId}`,
  ].join(', ');
}
