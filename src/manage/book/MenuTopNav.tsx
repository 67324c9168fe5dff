/*
 * Draws a row of restaurant tabs that agree on the chosen one through an event. A tap on an
 * unlocked tab sends out its id; the tabs hear it, the sender among them, and compare it with
 * their own. So no tab needs to know the others, and the same event sent from elsewhere moves the
 * choice too.
 */
import { GameEvent } from '../../core/GameEvent';
import { lang } from '../../core/looks/lang';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';

const openRestaurant = 1;
const [chosenWidth, width] = [210, 190];
const height = 80;

/** The tab of a restaurant. Only the first has opened so far. */
export class MenuTopNav extends Hearing {
  id = openRestaurant;
  lockedNode!: Node;
  selected!: Node;

  override onLoad(): void {
    this.hear(GameEvent.MenuStallNavClick, this.refreshUI);
  }

  /**
   * Of the ids 1 to 3 this locks 2 and 3. The lock's node is also the state that
   * `OnBtnStallNavClick` reads, so hiding it makes the tab open to taps.
   */
  override start(): void {
    this.lockedNode.active = this.id !== openRestaurant;
  }

  refreshUI(_event: string, chosen: number): void {
    this.selected.active = chosen === this.id;
    // While one tab is chosen the row measures 210 + 190 + 190 and two gaps of 14, 618 in all.
    this.node.width = this.selected.active ? chosenWidth : width;
  }

  OnBtnStallNavClick(): void {
    if (this.lockedNode.active) services.gui.toast('common.tips5', true);
    else services.message.dispatchEvent(GameEvent.MenuStallNavClick, this.id);
  }
}

/**
 * The first tab is built as the chosen one, so the row is right before an event arrives. The other
 * labels are narrower and shifted by 14 to make room for the lock.
 */
export function RestaurantTabs(props: NodeProps): Element {
  return (
    <layout gap={14} {...props}>
      {[1, 2, 3].map((id) => (
        <node
          name={`btnNav${id}`}
          w={id === openRestaurant ? chosenWidth : width}
          h={height}
          use={component(MenuTopNav, { id })}
          click="OnBtnStallNavClick"
        >
          <sprite picture="texture/ui/pill" w={width} h={56} opacity={0.45} />
          <sprite
            picture="texture/ui/pill"
            w={chosenWidth}
            h={60}
            color="#ffd25e"
            bindNode="selected"
            active={id === openRestaurant}
          />
          <label
            x={id === openRestaurant ? 0 : 14}
            w={id === openRestaurant ? 180 : 134}
            h={36}
            fit="shrink"
            size={24}
            use={lang(`menu.tips${id}`)}
          />
          <sprite picture="texture/icon/lock" x={-72} w={34} h={34} bindNode="lockedNode" active={false} />
        </node>
      ))}
    </layout>
  );
}
