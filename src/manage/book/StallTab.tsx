/*
 * Draws a row of stall tabs with two marks on each, one for the selected stall and one for
 * something waiting. Both follow events: a choice carries the stall's number, while a red dot
 * event makes the tab ask `waits` again. The page supplies `waits`, so the same tabs can serve
 * pages with different conditions.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { lang } from '../../core/looks/lang';
import { RedDot } from '../../core/looks/Marks';
import { Hearing } from '../../core/screens/Hearing';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';

type Waits = (account: AccountModelComp, stall: number) => boolean;

/** The tab of one stall, with a dot while something waits on its page. */
class StallTab extends Hearing {
  type = 1;
  waits: Waits = () => false;
  selectedImage!: Node;
  redpoint!: Node;

  override onLoad(): void {
    // No tab is marked until the first `MenuTypeNavClick` arrives.
    this.selectedImage.active = false;
    this.hear(GameEvent.MenuTypeNavClick, (_, stall) => {
      this.selectedImage.active = stall === this.type;
    });
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
    // The event tells only of later changes, so the first state is worked out here.
    this.refreshRedPoint();
  }

  private refreshRedPoint(): void {
    this.redpoint.active = this.waits(smc.account.AccountModel, this.type);
  }
}

const stalls = [1, 2, 3, 4, 5, 6];
const size = { w: 106, h: 84 };

/** One tab a stall; a tap calls `OnBtnTypeNavClick` with its number. */
export function StallTabs({ waits, ...rest }: NodeProps & { waits: Waits }): Element {
  // The 3.5 is the middle of 1 to 6, which puts the tabs from -272.5 to 272.5, with 3 left between
  // neighbours; another number of stalls needs another middle. The labels run from `menu.tips5` to
  // `menu.tips10`.
  return (
    <node {...rest}>
      {stalls.map((type) => (
        <node
          name={`nav${type}`}
          x={(type - 3.5) * 109}
          {...size}
          use={component(StallTab, { type, waits })}
          click="OnBtnTypeNavClick"
          clickData={String(type)}
        >
          <sprite picture="texture/ui/tab_off" {...size} />
          <sprite picture="texture/ui/tab_on" {...size} bindNode="selectedImage" active={false} />
          <label y={-2} w={104} fit="wrap" size={22} lineHeight={22} use={lang(`menu.tips${4 + type}`)} />
          <RedDot x={42} y={32} bindNode="redpoint" />
        </node>
      ))}
    </node>
  );
}
