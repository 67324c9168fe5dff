import { TabButton } from '../../core/looks/TabButton';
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
export function NavTab({ id, title, ...rest }: Props): Element {
  return (
    <TabButton
      name={`nav${id}`}
      title={title}
      bindTitle={title ? undefined : 'labelTitle'}
      selected="selectedNode"
      use={component(EventNavCtr, { id, view: title ? NavView.Plain : NavView.GuestEvent })}
      bind="navCtrList"
      click="onBtnNavClick"
      clickData={String(id)}
      {...rest}
    />
  );
}
