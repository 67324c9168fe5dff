/*
 * Builds the feature buttons around the street: a row and a column at the right, a column at the
 * left. Features sets out the three groups, FeatureButton gives each entry the same frame, icon,
 * label and dot, and Countdown adds a clock to the two that run on time. The bound names are how
 * the main menu reaches these nodes; refreshShopDots, for one, switches most of the dots by them.
 */
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Unveil } from './Unveil';

/**
 * The right column depends on this height: the row above it starts at 134 and ends at 242, so the
 * column's top at 246 keeps the same gap of 4 as between buttons.
 */
const cell = { w: 92, h: 108 };

/** The features stand along the street's edges, where they hide least; those that are closed leave no gap. */
export function Features(): Element {
  return (
    <node edges={whole}>
      <layout soft w={8} edges={{ right: 8, top: 134 }} anchor={[1, 1]} gap={4}>
        <FeatureButton
          name="btnActivity"
          icon="gong"
          label="home.tips18"
          click="btn_activity"
          dot="activityRedpoint"
        />
        <FeatureButton
          name="btnGift"
          icon="store"
          label="home.tips8"
          click="btn_gift"
          dot="giftShopRedPoint"
        />
        <FeatureButton
          name="btnSign"
          icon="calendar"
          label="home.tips2"
          click="btn_sign"
          dot="signRedPoint"
        />
      </layout>
      <layout soft w={8} edges={{ right: 8, top: 246 }} anchor={[1, 1]} direction="column" gap={4}>
        <FeatureButton
          name="btnFirstCharge"
          icon="redEnvelope"
          label="home.tips20"
          click="btn_FirstCharge"
          dot="firstChargeRedPoint"
        />
        <FeatureButton
          name="btnSuperGift1"
          icon="gift"
          label="home.tips14"
          click="btn_superGift1"
          dot="gift1RedPoint"
        />
        <FeatureButton
          name="btnCat"
          icon="luckyCat"
          label="home.tips12"
          click="btn_DoubleBenefit"
          dot="catRedpoint"
        >
          <node bindNode="fingerPos" x={6} y={-30} />
          <Countdown node="timeNode" label="labelTime" />
        </FeatureButton>
        <FeatureButton name="btnLanke" icon="drum" label="home.tips21" click="btn_lanke" dot="lankeRedpoint">
          <Countdown node="lankTimeNode" label="labelLankeTime" />
        </FeatureButton>
      </layout>
      <layout soft w={8} edges={{ left: 8, top: 236 }} anchor={[0, 1]} direction="column" gap={4}>
        <FeatureButton
          name="btnDailyTask"
          icon="tasks"
          label="home.tips5"
          click="btn_daily"
          dot="dailyRedPoint"
        />
        <FeatureButton
          name="btnWarehouse"
          icon="warehouse"
          label="home.tips11"
          click="btn_wareHosue"
          dot="warehouseRedpoint"
        />
        <FeatureButton
          name="btnGuestEvent"
          icon="story"
          label="home.tips4"
          click="btn_event"
          dot="eventRedPoint"
        />
        <FeatureButton
          name="btnTreasure"
          icon="chest"
          label="home.tips16"
          click="btn_treasure"
          dot="treasureRedpoint"
        />
        <FeatureButton name="btnCEO" icon="keeper" label="home.tips17" click="btn_CEO" dot="keeperRedpoint" />
      </layout>
    </node>
  );
}

/**
 * The name also serves as the binding, and so does the dot's, so both must match what the menu's
 * code uses. Label is a text's id, not the text itself.
 */
interface FeatureProps extends NodeProps {
  name: string;
  icon: string;
  label?: string;
  click: string;
  dot?: string;
  children?: Element | Element[];
}

/**
 * Outside is the node that is bound, clicked and switched on or off; inside is the one that Unveil
 * works on, with the pictures, label and dot. The remaining props are spread last, so a caller can
 * override the cell's size or the fading.
 */
export function FeatureButton({ name, icon, label, click, dot, children, ...rest }: FeatureProps): Element {
  // Only an explicit false counts as hidden; a button without the prop starts as shown.
  const isHidden = rest.active === false;
  return (
    <node {...cell} name={name} bindNode={name} click={click} fades {...rest}>
      <node use={component(Unveil, { isHidden })}>
        <sprite picture="texture/hud/feature" y={10} w={84} h={84} />
        <sprite picture={`texture/icon/${icon}`} y={12} w={62} h={62} />
        {label ? <label y={-36} w={106} h={32} fit="shrink" size={20} {...bright} use={lang(label)} /> : null}
        {children}
        {dot ? <RedDot x={32} y={40} bindNode={dot} /> : null}
      </node>
    </node>
  );
}

/**
 * Starts hidden until the menu's code switches the bound node on. The scale applies to the text
 * too: size 36 appears as about 22, on a plate about 55 wide within the cell's 92.
 */
function Countdown({ node, label }: { node: string; label: string }): Element {
  return (
    <sprite picture="texture/ui/toast" y={-8} w={92} h={60} scale={0.6} bindNode={node} active={false} fades>
      <label size={36} color="#ffe28a" ticking bind={label} />
    </sprite>
  );
}
