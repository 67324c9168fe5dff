/*
 * Builds a bar of tabs along the foot of a board and marks one of them as chosen. Each `FootTab`
 * hands its node to the `tabs` list of the surrounding `FootTabs`, and `choose` then goes through
 * that list. The lights are built switched on, so `choose` has to run once before a single tab
 * glows.
 */
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';
import { bright } from './letters';
import { RedDot } from './Marks';

const narrow = 135;
const wide = 165;

/** Tabs at the foot of a board; the one chosen glows. */
export class FootTabs extends Component {
  readonly tabs: Node[] = [];

  /**
   * An index that fits no tab leaves all of them narrow and unlit.
   */
  choose(index: number): void {
    for (const [i, tab] of this.tabs.entries()) {
      // Three tabs with one chosen take 135 + 135 + 165 and two gaps of 16, 467 in all, which fits
      // the default 560.
      tab.width = i === index ? wide : narrow;
      // Relies on the child's name in `FootTab`; a tab without a `light` would throw here.
      tab.getChildByName('light')!.active = i === index;
    }
  }
}

/** `bind` hands over the `FootTabs`. */
export function TabsAtFoot({ w = 560, children, ...rest }: NodeProps & { children: Element[] }): Element {
  return (
    <sprite name="navBottom" picture="texture/ui/plank" w={w} h={150} blocks use={FootTabs} {...rest}>
      <layout gap={16}>{children}</layout>
    </sprite>
  );
}

interface TabProps {
  name: string;
  icon: string;
  label: string;
  click: string;
  /** The field that gets its red dot. */
  dot?: string;
  children?: Element;
}

export function FootTab({ name, icon, label, click, dot, children }: TabProps): Element {
  return (
    <node name={name} w={narrow} h={135} click={click} bindNode="tabs">
      <sprite picture="texture/ui/nav" y={18} w={94} h={94} />
      <sprite name="light" picture="texture/ui/nav_on" y={18} w={106} h={106} />
      <sprite picture={`texture/icon/${icon}`} y={18} w={68} h={68} />
      <label y={-47} w={154} h={48} fit="wrap" size={24} lineHeight={23} {...bright} use={lang(label)} />
      {dot ? <RedDot x={42} y={56} bindNode={dot} /> : null}
      {children}
    </node>
  );
}
