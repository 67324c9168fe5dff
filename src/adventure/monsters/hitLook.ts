import { smc } from '../../account/smc';
import { HitType } from './HitType';

/** The first three heroes strike alike; each further one has blows of its own look and sound. */
const firstOwnSkin = 4;
const manyHit: readonly HitType[] = [HitType.Slowing, HitType.Pushing];
/** A blow that hits many at once is heard by itself; only some heroes' victims are heard as well. */
const areaSounds: Readonly<Record<number, string | undefined>> = { 4: 'master4_4', 5: 'master5_3' };
const firstFigures: Readonly<Partial<Record<HitType, string>>> = {
  [HitType.Slowing]: 'hitBurst',
  [HitType.Pushing]: 'hitPush',
};

/** How a hit looks and sounds, by the hero who strikes. */
export function hitLook(type: HitType): { figure: string; sound?: string } {
  const skin = smc.account.AccountModel.map.adventureInfo.curUseSkin;
  const isOwn = skin >= firstOwnSkin;
  const name = isOwn ? `hit${skin}` : (firstFigures[type] ?? 'hit');
  return {
    figure: `spine/effect/${name}/${name}`,
    sound: manyHit.includes(type) ? areaSounds[skin] : `master${isOwn ? skin : 1}_2`,
  };
}
