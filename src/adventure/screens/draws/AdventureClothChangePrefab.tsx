/*
 * Lays out the pop-up in which cloth is exchanged for a chef's skin: the chosen skin with its
 * worth on top, a grid of offers beneath, then the cloth counter and the exchange button. The tree
 * holds no logic. Its bind and bindNode names must match fields of AdventureClothChangeView, or of
 * OfferCell inside an offer, and its click names must match the view's methods. A tap on an offer
 * hands its index to onListSelected, after which the view writes the new texts and colours into
 * the bound nodes.
 */
import { TextButton } from '../../../core/looks/Button';
import { lang } from '../../../core/looks/lang';
import { bright, soft } from '../../../core/looks/letters';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureClothChangeView } from './AdventureClothChangeView';
import { OfferCell } from './OfferCell';

/**
 * Two rows of six cells. The view switches off those that have no skin to show: with 9 skins on
 * sale, cells 9 to 11 disappear. More than 12 skins would need a longer list here.
 */
const offers = Array.from({ length: 12 }, (_, i) => i);

/**
 * The two labels of the counter read as one text: the cloth in hand is aligned right and the price
 * left, so they meet in the middle as in "30/50". The slash comes with the price from the view.
 */
export function AdventureClothChangePrefab(): Element {
  return (
    <PopUpScreen name="AdventureClothChangeView" use={AdventureClothChangeView} close="close">
      <Panel title="adventure.clothChangeTitle" w={710} h={1130} close="close">
        <Figure />
        <Attributes />
        <layout w={640} direction="grid" columns={6} gap={[6, 8]} y={-160}>
          {offers.map((index) => (
            <Offer index={index} />
          ))}
        </layout>
        <label
          y={-310}
          w={600}
          h={36}
          fit="shrink"
          size={22}
          color={soft}
          use={lang('adventure.clothChangeTips')}
        />
        <sprite picture="texture/ui/pill" x={0} y={-366} w={290} h={56}>
          <sprite picture="texture/common/item/ic_cubu" type="contained" x={-112} w={56} h={56} />
          <label
            name="hasLabel"
            x={-28}
            w={100}
            h={42}
            fit="shrink"
            align="right"
            size={28}
            bind="hasLabel"
          />
          <label
            name="consumeLabel"
            x={76}
            w={100}
            h={42}
            fit="shrink"
            align="left"
            size={28}
            bind="consumeLabel"
          />
        </sprite>
        <TextButton
          name="btn_change"
          label="adventure.change"
          y={-454}
          w={300}
          h={96}
          click="btn_change"
          single
        />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * Both skeletons share one place and scale, so that the chef stands on the same spot whichever of
 * them is seen, and the view tints them together. The title plate names no picture here; it is
 * bound so that code can give it one.
 */
function Figure(): Element {
  return (
    <node x={-178} y={246}>
      <sprite picture="texture/ui/stage" w={290} h={460} />
      <sprite picture="texture/effect/glow" color="#ffe3a0" scale={2} opacity={0.8} />
      <skeleton name="spineRole" y={-150} scale={2.3} bind="spineRole" />
      <skeleton name="spineRoleUp" y={-150} scale={2.3} bind="spineRoleUp" />
      <sprite name="titleBg" y={188} w={280} h={70} bindNode="titleBg" />
      <label x={-104} y={190} w={60} h={44} fit="shrink" size={28} {...bright} bind="levelName" />
      <label x={24} y={190} w={176} h={40} fit="shrink" size={26} {...bright} bind="chefName" />
    </node>
  );
}

/**
 * The four labels under the faces share the bind name perList and so land in one array, in the
 * order of the levels 1 to 4.
 */
function Attributes(): Element {
  return (
    <node x={156} y={246}>
      <Heading y={206} label="chef.tips2" />
      <layout y={150} gap={6}>
        {[1, 2, 3, 4].map((level) => (
          <sprite name={`face${level}`} picture="texture/ui/inset" w={78} h={72}>
            <sprite picture={`texture/ChefView/face${level}`} y={15} w={38} h={38} />
            <label y={-18} w={70} h={30} fit="shrink" size={22} bind="perList" />
          </sprite>
        ))}
      </layout>
      <Heading y={80} label="chef.tips4" />
      <Change y={30} now="priceNow" next="priceNext" node="priceNextNode" />
      <Heading y={-36} label="chef.tips3" />
      <label y={-88} w={320} h={60} fit="wrap" size={24} lineHeight={28} bind="labelSkill" />
      <Change y={-152} now="nowAttNum" next="nextAttNum" node="nextNode" />
    </node>
  );
}

function Heading({ y, label }: { y: number; label: string }): Element {
  return <label y={y} w={320} h={34} fit="shrink" size={23} color={soft} use={lang(label)} />;
}

/**
 * The strings now, next and node are names of the view's fields, not texts to show. Arrow and next
 * value hang under one node, so switching off priceNextNode, for instance, hides both and leaves
 * the present price standing.
 */
function Change({ y, now, next, node }: { y: number; now: string; next: string; node: string }): Element {
  return (
    <sprite picture="texture/ui/inset" y={y} w={330} h={54}>
      <label x={-84} w={130} h={40} fit="shrink" size={28} bind={now} />
      <node bindNode={node}>
        <sprite picture="texture/icon/right" w={30} h={30} />
        <label x={84} w={130} h={40} fit="shrink" size={28} color="#3f7d70" bind={next} />
      </node>
    </sprite>
  );
}

/**
 * The order of the cells matters: entry i of memberList shows skin i, and a click sends the same i
 * back as a string.
 */
function Offer({ index }: { index: number }): Element {
  return (
    <node
      name={`offer${index}`}
      w={100}
      h={112}
      use={OfferCell}
      bind="memberList"
      click="onListSelected"
      clickData={String(index)}
    >
      <sprite name="selected" picture="texture/ui/cell_selected" w={108} h={108} bindNode="selected" />
      <sprite name="bg" w={94} h={94} bindNode="bg" />
      <sprite name="icon" w={78} h={78} bindNode="icon" />
      <sprite name="btnHas" picture="texture/icon/tick" x={32} y={-32} w={40} h={40} bindNode="btnHas" />
    </node>
  );
}
