import { lang } from '../../core/looks/lang';
import { RedDot } from '../../core/looks/Marks';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { EventNavCtr, NavView } from './EventNavCtr';

interface Props extends NodeProps {
  id: number;
  /** The title's language key; without one the tab is named after the guests' event of its id. */
  title?: string;
  /** The field that gets the tab's red dot. */
  dot?: string;
}

/** A tab over a task list; the screen's `navCtrList` gets it, and `onBtnNavClick` its taps. */
export function NavTab({ id, title, dot, w = 182, h = 84, ...rest }: Props): Element {
  const view = title ? NavView.Plain : NavView.GuestEvent;
  return (
    <sprite
      name={`nav${id}`}
      picture="texture/ui/tab_off"
      w={w}
      h={h}
      {...rest}
      use={component(EventNavCtr, { id, view })}
      bind="navCtrList"
      click="onBtnNavClick"
      clickData={String(id)}
    >
      <sprite
        name="selected"
        picture="texture/ui/tab_on"
        w={w}
        h={h}
        bindNode="selectedNode"
        active={false}
      />
      <label
        y={-1}
        w={w - 32}
        h={h - 20}
        fit="wrap"
        size={24}
        lineHeight={25}
        bind={title ? undefined : 'labelTitle'}
        use={title ? lang(title) : []}
      />
      {dot ? <RedDot x={w / 2 - 16} y={h / 2 - 14} bindNode={dot} /> : null}
    </sprite>
  );
}
