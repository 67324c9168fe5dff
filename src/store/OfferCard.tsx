import type { NodeProps } from '../engine/scene/prefab/elements';
import type { Element } from '../engine/scene/prefab/Prefab';

/** The list in which a page's offers stand: six fill the page. */
export const shelf = { w: 650, h: 902, cell: [318, 292] as [number, number], columns: 2, gap: 13 };

/** One offer of the store: its picture on a plate, and below it room for a word and a button. */
export function OfferCard({ click, children, ...rest }: NodeProps & { children: Element[] }): Element {
  return (
    <sprite picture="texture/ui/row" w={318} h={292} {...rest}>
      <sprite picture="texture/ui/inset" y={70} w={290} h={128} click={click}>
        <sprite name="icon" type="contained" y={2} w={170} h={120} bindNode="icon" />
      </sprite>
      {children}
    </sprite>
  );
}
