import { openPool } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { monsterBullets } from '../monsters/strike';
import { numberPrefabs } from './numberPrefabs';

/** Sees to it that all that a battle shows many times is at hand. */
export async function openBattlePools(): Promise<void> {
  const inMaps = [Shop_prefabEnum.monster, Shop_prefabEnum.idleDropItem, ...Object.values(monsterBullets)];
  await Promise.all([
    ...inMaps.map((key) => openPool('maps', key!, 5)),
    ...Object.keys(numberPrefabs).map((key) => openPool('game', key, 3)),
  ]);
}
