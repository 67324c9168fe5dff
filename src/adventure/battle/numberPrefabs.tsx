import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { component, type Prefab } from '../../engine/scene/prefab/Prefab';
import { Banner, bannerLooks, FloatingNumber } from './floatLooks';
import { MonsterDamageLabel } from './MonsterDamageLabel';

/** The words stand above the numbers that come with them. */
const wordHeight = 64;

const banner = (name: keyof typeof bannerLooks): [string, Prefab] => [
  name,
  () => (
    <node name={name} use={component(MonsterDamageLabel, { type: Shop_prefabEnum[name] })}>
      <node name="ani" bindNode="ani">
        <Banner look={bannerLooks[name]} y={wordHeight} scale={0.74} />
      </node>
    </node>
  ),
];

/** All that flies up in a fight, by the name of its pool, which is also its key in the bundle. */
export const numberPrefabs: Readonly<Record<string, Prefab>> = {
  /** What the hero loses, and what he or a monster gains. */
  [Shop_prefabEnum.damageLabel]: () => <FloatingNumber kind="loss" name="damageLabel" />,
  [Shop_prefabEnum.addHpLabel]: () => <FloatingNumber kind="heal" name="addHpLabel" />,
  [Shop_prefabEnum.monsterDamageLabel]: () => (
    <node name="monsterDamageLabel" use={MonsterDamageLabel}>
      <node name="ani" bindNode="ani">
        <FloatingNumber kind="damage" name="numLabel" bind="numLabel" />
      </node>
    </node>
  ),
  ...Object.fromEntries((Object.keys(bannerLooks) as (keyof typeof bannerLooks)[]).map(banner)),
};
