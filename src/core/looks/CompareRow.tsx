import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';

interface Props extends NodeProps {
  /** A language key. */
  caption: string;
  /** The fields that get the labels of both values. */
  now: string;
  next: string;
  /** The list that gets what shows only while there is a next value. */
  nextParts?: string;
}

/** A value and the node with the next one, which end at `x`. At the last level the value takes the next one's place. */
export const NowAndNext = ({ x, children }: { x: number; children?: Element[] }): Element => (
  <layout direction="row" x={x} anchor={[1, 0.5]}>
    {children}
  </layout>
);

/** What something is now, and what the next level makes of it. */
export function CompareRow({ caption, now, next, nextParts, w = 560, h = 62, ...rest }: Props): Element {
  return (
    <sprite picture="texture/ui/inset" w={w} h={h} {...rest}>
      <label
        x={-31 - w / 4}
        w={w / 2 - 102}
        fit="wrap"
        align="left"
        size={24}
        lineHeight={25}
        use={lang(caption)}
      />
      <NowAndNext x={273}>
        <label name={now} w={160} fit="wrap" size={24} lineHeight={25} bind={now} />
        <node w={193} bindNode={nextParts}>
          <sprite picture="texture/ui/arrow" x={-78} w={24} h={28} scaleX={-1} />
          <label
            name={next}
            x={16}
            w={160}
            fit="wrap"
            size={24}
            lineHeight={25}
            color="#3f7d70"
            bind={next}
          />
        </node>
      </NowAndNext>
    </sprite>
  );
}
