/*
 * Builds the store's two pack pages, which differ in their controller and their kinds of packs.
 * Both start inactive and are bound into a list called pages. Within a page, a tap on a tab hands
 * its gift type to the controller, which marks the tab and refills the shared list, or shows the
 * note when there is nothing to list.
 */
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { shelf } from '../OfferCard';
import { SubTab } from '../SubTab';
import { PackCard } from './PackCard';
import { AdventPartCtr, GoldPartCtr } from './PackPage';
import { ShopNavCtr } from './ShopNavCtr';

type Kinds = readonly (readonly [giftType: number, label: string])[];

/**
 * The first kind must be the controller's firstType, 3 here and 7 below, for the page to open on
 * its leftmost tab.
 */
const business: Kinds = [
  [3, 'product.tips16'],
  [1, 'product.tips17'],
  [2, 'product.tips18'],
];
const adventure: Kinds = [
  [7, 'product.tips19'],
  [8, 'product.tips20'],
  [9, 'product.tips21'],
];

export function BusinessPage(): Element {
  return (
    <node name="goldNode" use={GoldPartCtr} bind="pages" active={false}>
      <Packs kinds={business} />
    </node>
  );
}

export function AdventurePage(): Element {
  return (
    <node name="ticketNode" use={AdventPartCtr} bind="pages" active={false}>
      <Packs kinds={adventure} />
    </node>
  );
}

/**
 * The tab positions assume three kinds: i - 1 puts them at -216, 0 and 216. The type travels as a
 * string in clickData, and btn_navClick turns it back into a number.
 */
function Packs({ kinds }: { kinds: Kinds }): Element {
  return (
    <node>
      {kinds.map(([giftType, label], i) => (
        <SubTab
          name={`kind${giftType}`}
          x={(i - 1) * 216}
          y={456}
          label={label}
          selected="selectedNode"
          click="btn_navClick"
          clickData={String(giftType)}
          use={component(ShopNavCtr, { giftType })}
          bind="navList"
        >
          <RedDot x={92} y={28} bindNode="redpoint" />
        </SubTab>
      ))}
      <list name="scrollList" y={-48} {...shelf} template={PackCard} bind="scrollList" />
      <label
        w={500}
        h={60}
        fit="shrink"
        size={34}
        color={soft}
        use={lang('common.tips5')}
        bindNode="emptyNode"
      />
    </node>
  );
}
