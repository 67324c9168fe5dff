/*
 * Lays out a strip at the bottom edge and the tabs that stand on it. A tab builds its nodes from
 * its props and ties them by bind names to an `NBarBtnItem`, which later switches the lock and the
 * news node and restyles the title. The tab's index picks its place from left to right and also
 * goes out, as text, with the click.
 */
import type { Feature } from '../../account/features';
import { lang } from '../../core/looks/lang';
import { inked } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { NBarBtnItem } from './NBarBtnItem';

/**
 * The gaps beside the middle are 158 and the outer ones 144, so the centre has more room. Valid
 * indexes are 0 to 4; another one gives an undefined `x`.
 */
const places = [-302, -158, 0, 158, 302];

/** The counter at the foot of the screen with its tabs. */
export function NavigationBar({ children }: { children: Element[] }): Element {
  return (
    <sprite picture="texture/hud/counter" w={750} h={190} edges={{ bottom: 0 }} blocks>
      {children}
    </sprite>
  );
}

interface TabProps {
  name?: string;
  index: number;
  icon: string;
  label: string;
  click: string;
  /** The list of tabs that this one joins. */
  list?: string;
  /**
   * Left out, it becomes 0, and `refreshUI` returns early: the lock stays inactive as built here.
   */
  feature?: Feature;
  dot?: string;
  /** The field that gets the icon, for lessons to point at. */
  bindNode?: string;
  isLarge?: boolean;
}

export function NavigationTab(props: TabProps): Element {
  const {
    index,
    name = `tab${index}`,
    icon,
    label,
    click,
    list,
    feature = 0,
    dot,
    bindNode,
    isLarge,
  } = props;
  // At 94 the icon is 67.68 wide and the news node sits at (37, 49); at 118 they are 84.96 and
  // (49, 61).
  const size = isLarge ? 118 : 94;
  return (
    <node
      name={name}
      x={places[index]}
      y={isLarge ? 14 : 6}
      w={140}
      h={170}
      click={click}
      clickData={String(index)}
      bindNode={list}
      use={component(NBarBtnItem, { funckId: feature })}
    >
      <sprite
        picture={isLarge ? 'texture/ui/nav_on' : 'texture/ui/nav'}
        y={12}
        w={size}
        h={size}
        bindNode={bindNode}
      >
        <sprite picture={`texture/icon/${icon}`} w={size * 0.72} h={size * 0.72} />
      </sprite>
      <node name="locked" y={12} bindNode="lockedNode" active={false}>
        <sprite picture="texture/ui/nav" color="#8a6a58" opacity={0.72} w={size} h={size} />
        <sprite picture="texture/icon/lock" w={52} h={52} />
      </node>
      <label
        name="title"
        y={isLarge ? -64 : -56}
        w={140}
        h={44}
        fit="shrink"
        size={25}
        color="#f2c89d"
        {...inked}
        bind="Title"
        use={lang(label)}
      />
      <node x={size / 2 - 10} y={size / 2 + 2} bindNode="news">
        {dot ? <RedDot bindNode={dot} /> : null}
      </node>
    </node>
  );
}
