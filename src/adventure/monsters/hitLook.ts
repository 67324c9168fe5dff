import { smc } from '../../core/smc';
import { HitType } from './HitType';

/** The first three heroes strike alike; each further one has blows of its own look and sound. */
const firstOwnSkin = 4;
const areaSounds: Readonly<Record<number, string | undefined>> = { 4: 'master4_4', 5: 'master5_3' };

/** How a hit looks and sounds, by the hero who strikes. */
export function hitLook(type: HitType): { figure: string; sound?: string } {
  const skin = smc.account.AccountModel.map.adventureInfo.curUseSkin;
  const isWide = type === HitType.Slowing || type === HitType.Pushing;
  if (skin >= firstOwnSkin) {
    return { figure: figure(`hit${skin}`), sound: isWide ? areaSounds[skin] : `master${skin}_2` };
  }
  if (!isWide) return { figure: figure('hit'), sound: 'master1_2' };
  return { figure: figure(type === HitType.Slowing ? 'hitBurst' : 'hitPush') };
}

const figure = (name: string) => `spine/effect/${name}/${name}`;
