/*
 * Lays out the main field on a meadow, with the node for drops and the monster of the first
 * lesson. That monster begins inactive; AdventureViewComp decides in its start whether it is still
 * needed.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AdventureViewComp } from './AdventureViewComp';
import { Field, Place } from './fieldLook';

export function AdventurePrefab(): Element {
  return (
    <node name="adventure" w={750} h={1334} use={AdventureViewComp}>
      <Field place={<Place name="meadow" />}>
        <skeleton
          name="guideMonsger"
          figure="spine/guest/1/guest_1"
          skin="monster"
          animation="monster_walk2"
          x={140}
          y={190}
          active={false}
          bindNode="guideMonsger"
        />
        <node name="dropRoot" bindNode="dropRoot" />
      </Field>
    </node>
  );
}
