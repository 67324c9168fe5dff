/*
 * Builds the guest book's screen: contentment, the two latest reviews and the grid of guests on
 * one board, and a single guest's page beside it. Board and page are siblings, so `GuestView` can
 * hide `mainNode` while the page shows. The grid makes its cells from `GuestItemPrefab`, and
 * `GuestView` fills them as they are rendered.
 */
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { DownButton } from '../book/DownButton';
import { EvaluateItem } from './EvaluateItem';
import { GuestInfoPage } from './GuestInfoPage';
import { GuestItemPrefab } from './GuestItemPrefab';
import { GuestView } from './GuestView';

/**
 * The note for an empty book stands at y 268, midway between the reviews at 316 and 220, because
 * it takes their place when there are none.
 */
export function GuestPrefab(): Element {
  return (
    <PopUpScreen name="GuestView" use={GuestView} close="close">
      <node name="mainNode" y={-26} bindNode="mainNode">
        <Panel title="guest.tips1" w={700} h={1160} close="close">
          <Contentment />
          <label
            y={268}
            w={560}
            h={40}
            fit="shrink"
            size={26}
            color={soft}
            use={lang('common.tips1')}
            bindNode="noReviews"
          />
          <Review name="evalueItem1" y={316} />
          <Review name="evalueItem2" y={220} />
          <list
            name="memberList"
            y={-179}
            w={640}
            h={670}
            columns={3}
            cell={[206, 260]}
            gap={10}
            template={GuestItemPrefab}
            bind="memberList"
          />
          <DownButton y={-564} click="onBtnDownClick" />
        </Panel>
      </node>
      <GuestInfoPage />
    </PopUpScreen>
  );
}

/** How many guests leave in a good mood, and what that does to the prices. */
function Contentment(): Element {
  // Label and bar both start at x -209 (-74 - 135 and -4 - 205). `GuestView.refreshEvalute` sets
  // the fill, the text and the price, including the price's colour.
  return (
    <sprite picture="texture/ui/inset" y={434} w={640} h={116}>
      <sprite picture="texture/icon/good" type="contained" x={-264} w={76} h={76} />
      <label
        name="satisfValue"
        x={-74}
        y={28}
        w={270}
        h={38}
        fit="shrink"
        align="left"
        size={28}
        bind="satisfValue"
      />
      <Bar x={-4} y={-20} w={410} h={36} color="jade" fill="satisfProgress" />
      <label x={258} y={28} w={110} h={34} fit="shrink" size={24} color={soft} use={lang('guest.tips2')} />
      <label name="priceBuff" x={258} y={-18} w={110} h={46} fit="shrink" size={36} bind="priceBuff" />
    </sprite>
  );
}

/**
 * `name` serves as node name and as binding, so it must be spelled like a field of `GuestView`:
 * `evalueItem1` or `evalueItem2`.
 */
function Review({ name, y }: { name: string; y: number }): Element {
  return (
    <sprite name={name} picture="texture/ui/row" y={y} w={640} h={90} use={EvaluateItem} bind={name}>
      <sprite name="icon" type="contained" x={-270} w={76} h={76} bindNode="icon" />
      <label
        x={-216}
        w={450}
        anchor={[0, 0.5]}
        fit="wrap"
        align="left"
        size={23}
        lineHeight={30}
        bind="labelTalk"
      />
      <sprite name="finger" type="contained" x={276} w={60} h={60} bindNode="finger" />
    </sprite>
  );
}
