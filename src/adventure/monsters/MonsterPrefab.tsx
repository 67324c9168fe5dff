/*
 * Builds the node tree that a monster of whatever kind wears, with MonsterViewComp at its root to
 * drive it. The figure of the body is left open here and set by initData, because the node is used
 * again for other kinds.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { MonsterViewComp } from './MonsterViewComp';

/** Stands on (0, 0). */
export function MonsterPrefab(): Element {
  // Each bind or bindNode must name a field of MonsterViewComp: bind hands over the component,
  // bindNode its node.
  return (
    <node name="monster" use={MonsterViewComp}>
      <skeleton
        name="bossBuffDown"
        figure="spine/blow/bossBuffDown"
        animation="animation"
        active={false}
        bindNode="bossBuffDown"
      />
      <skeleton name="spine" bind="spine" />
      <skeleton
        name="bossBuffUp"
        figure="spine/blow/bossBuffUp"
        animation="animation"
        active={false}
        bindNode="bossBuffUp"
      />
      <skeleton
        name="hitFxChihuan"
        figure="spine/effect/slowed/slowed"
        animation="animation"
        active={false}
        bindNode="hitFxChihuan"
      />
      <skeleton name="hitFxSp" y={50} active={false} bind="hitFxSp" />
      <sprite
        name="blood"
        picture="texture/battle/life"
        y={134}
        w={84}
        h={20}
        active={false}
        bindNode="bloodNode"
      >
        <sprite picture="texture/battle/life_red" type="filled" w={76} h={12} bind="bloodSp" />
      </sprite>
    </node>
  );
}
