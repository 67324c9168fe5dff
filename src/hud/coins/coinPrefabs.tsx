/*
 * Lays out the flying icon with its FlyCoin and the rising number, whose "+10" stands until Flight
 * writes the real text.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { FlyCoin } from './FlyCoin';

export function FlyCoinPrefab(): Element {
  return <sprite name="flyCoin" w={100} h={100} use={FlyCoin} />;
}

export function CoinNumPrefab(): Element {
  return (
    <label
      name="coinNum"
      size={34}
      color="#ffd95e"
      outline={{ color: '#5a3626', width: 4 }}
      text="+10"
      ticking
    />
  );
}
