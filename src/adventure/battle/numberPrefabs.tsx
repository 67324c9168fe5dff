import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { component, type Element, type Prefab } from '../../engine/scene/prefab/Prefab';
import { MonsterDamageLabel } from './MonsterDamageLabel';

const ink = (width: number) => ({ outline: { color: '#4a2a20', width } });

/** What the hero loses, and what he or a monster gains. */
const DamageLabel: Prefab = () => <label name="damageLabel" size={40} color="#ff7a62" {...ink(6)} ticking />;
const AddHpLabel: Prefab = () => <label name="addHpLabel" size={36} color="#a6ec7c" {...ink(6)} ticking />;

const MonsterDamage: Prefab = () => (
  <node name="monsterDamageLabel" use={MonsterDamageLabel}>
    <node name="ani" bindNode="ani">
      <label name="numLabel" size={38} color="#fff6e2" {...ink(6)} ticking bind="numLabel" />
    </node>
  </node>
);

const CriticalHit: Prefab = () => (
  <node name="effect_baoji" use={component(MonsterDamageLabel, { type: Shop_prefabEnum.effect_baoji })}>
    <node name="ani" bindNode="ani">
      <label y={44} size={34} color="#ff6a4d" {...ink(6)} text="暴击" />
      <label name="numLabel" size={54} color="#ffd24a" {...ink(8)} ticking bind="numLabel" />
    </node>
  </node>
);

/** A word for something out of the ordinary. It stands above the numbers. */
const word =
  (type: Shop_prefabEnum, text: string, color: string): Prefab =>
  (): Element => (
    <node name={type} use={component(MonsterDamageLabel, { type })}>
      <node name="ani" bindNode="ani">
        <label y={52} size={36} color={color} {...ink(7)} text={text} />
      </node>
    </node>
  );

/** By the name of their pool, which is also their key in the bundle. */
export const numberPrefabs: Readonly<Partial<Record<Shop_prefabEnum, Prefab>>> = {
  [Shop_prefabEnum.damageLabel]: DamageLabel,
  [Shop_prefabEnum.addHpLabel]: AddHpLabel,
  [Shop_prefabEnum.monsterDamageLabel]: MonsterDamage,
  [Shop_prefabEnum.effect_baoji]: CriticalHit,
  [Shop_prefabEnum.effect_zhongji]: word(Shop_prefabEnum.effect_zhongji, '重击', '#ffae42'),
  [Shop_prefabEnum.effect_gedang]: word(Shop_prefabEnum.effect_gedang, '格挡', '#b9d3ea'),
  [Shop_prefabEnum.effect_fenlie]: word(Shop_prefabEnum.effect_fenlie, '分裂', '#ffd24a'),
  [Shop_prefabEnum.effect_noParry]: word(Shop_prefabEnum.effect_noParry, '无视格挡', '#ffae42'),
  [Shop_prefabEnum.effect_jiansu]: word(Shop_prefabEnum.effect_jiansu, '减速', '#8fd6f2'),
  [Shop_prefabEnum.effect_yunxuan]: word(Shop_prefabEnum.effect_yunxuan, '晕眩', '#e2b5f2'),
  [Shop_prefabEnum.effect_jisi]: word(Shop_prefabEnum.effect_jisi, '即死', '#ff6a4d'),
  [Shop_prefabEnum.effect_tuizou]: word(Shop_prefabEnum.effect_tuizou, '推走', '#f2c08f'),
};
