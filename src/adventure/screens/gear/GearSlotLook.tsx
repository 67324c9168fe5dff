/*
 * Builds one gear place out of the cell, a faint outline, the cooldown cover, the level and a
 * lock. GearSlot switches and fills these through the bound names.
 */
import { bright } from '../../../core/looks/letters';
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { GearCell } from './GearCell';
import type { GearSlot } from './GearSlot';

/**
 * The slot class is handed in so that a screen can use its own kind of GearSlot.
 */
interface Props extends NodeProps {
  part: number;
  slot: new () => GearSlot;
}

/** A place for the gear of one part; a tap calls `btn_equipInfo` with the part's number. */
export function Slot({ part, slot, ...rest }: Props): Element {
  // The part goes to the slot as a number, for the lock and the cooldown, and to the click as
  // text. The cover starts empty; GearSlot.coolDown fills it and lets it run down.
  return (
    <node
      name={`equip${part}`}
      w={112}
      h={112}
      click="btn_equipInfo"
      clickData={String(part)}
      use={component(slot, { part })}
      {...rest}
    >
      <GearCell bind="gear" />
      <sprite
        name="outline"
        picture={`texture/equipIcon/equip_${part}01`}
        grayscale
        opacity={0.25}
        w={78}
        h={78}
        bindNode="outline"
      />
      <sprite
        name="cd"
        picture="texture/adventureBox/maoxian_common_djdi_06"
        color="#3b211a"
        opacity={0.5}
        type="filled"
        fillFrom="bottom"
        fillRange={0}
        w={104}
        h={104}
        bind="cd"
      />
      <label name="lvLabel" y={-38} w={96} h={30} fit="shrink" size={22} {...bright} bind="lvLabel" />
      <sprite name="lock" picture="texture/icon/lock" w={54} h={54} bindNode="lock" />
    </node>
  );
}
