/*
 * Builds the sign and cover of one closed stall, with the stall's number as the thread: for stall
 * 3 the cover is bound as lockedNode3, and a tap on it passes "3" to btn_stallUnlock.
 */
import type { Element } from '../../../engine/scene/prefab/Prefab';

/** Stands before a closed stall. The order of its parts counts: three make the sign, the fourth opens it. */
export function LockSign({ stall, x, y }: { stall: number; x: number; y: number }): Element {
  // StreetNodes needs a lockedNode field for the number given. The tap belongs to the cover alone,
  // and the opening effect stays inactive until it is wanted.
  return (
    <node name={`sign${stall}`} x={x} y={y}>
      <node
        name="cover"
        w={220}
        h={240}
        y={100}
        bindNode={`lockedNode${stall}`}
        click="btn_stallUnlock"
        clickData={String(stall)}
      >
        <sprite picture="texture/street/coveredStall" y={-57} />
      </node>
      <sprite name="board" picture="texture/street/lockBoard" y={130}>
        <node name="limitNode">
          <label name="desc" w={146} size={20} lineHeight={23} fit="wrap" />
        </node>
        <node name="lockNode">
          <sprite picture="texture/street/coin" x={-44} scale={1.2} />
          <label name="numLabel" x={16} w={90} h={44} size={28} fit="shrink" />
        </node>
      </sprite>
      <sprite name="padlock" picture="texture/street/padlock" y={186} />
      <skeleton name="opening" figure="spine/effect/unlock/unlock" y={100} active={false} />
    </node>
  );
}
