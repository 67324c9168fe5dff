/*
 * Builds the pop-up that sells one purchase paid out over three days. FirstChargeView holds the
 * screen's own logic and fills the nodes and labels bound to it by name, while each of the three
 * day rows carries its own FirstItem, which draws its rewards and handles its claim button. The
 * two halves share no fields: both read the account and redraw on the same event. The bind and
 * click strings must match member names in those classes.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { Stamp, Tag } from '../../core/looks/Marks';
import { OldPrice } from '../../core/looks/OldPrice';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import { titlePicture } from '../../core/looks/titlePicture';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { FirstChargeView } from './FirstChargeView';
import { FirstItem } from './FirstItem';

export function FirstChargePrefab(): Element {
  // The rows hang from the top edge and the button from the bottom one, so the panel's height can
  // change without moving the rows. They are 178 apart, and the last ends at 681 + 168 = 849. At
  // height 1080 the button starts at 1080 - 56 - 100 = 924, below them; at 890, the height
  // FirstChargeView sets after the purchase, there is no room for it and it is hidden.
  return (
    <PopUpScreen name="FirstChargeView" use={FirstChargeView} close="close">
      <Panel w={690} h={1080} close="close" bindNode="panel">
        <sprite picture="texture/ui/ribbon" edges={{ top: -50 }} w={560} h={104} />
        <sprite
          name="title"
          picture={titlePicture('shouchongzi')}
          type="contained"
          edges={{ top: -44 }}
          w={400}
          h={82}
        />
        <Lantern />
        <Day day={1} top={325} />
        <Day day={2} top={503} />
        <Day day={3} top={681} />
        <TextButton
          name="btnBuy"
          edges={{ bottom: 56 }}
          w={330}
          h={100}
          size={42}
          accent="leaf"
          click="onBtnBuyClick"
          single
          bindNode="btnBuy"
          bindLabel="labelPrice"
        >
          <OldPrice y={74} size={30} bind="labelPriceOrgin" />
        </TextButton>
      </Panel>
    </PopUpScreen>
  );
}

/** The main prize, and what it does for the street. */
function Lantern(): Element {
  return (
    <sprite picture="texture/ui/stage" edges={{ top: 75 }} w={630} h={236}>
      <node x={-196}>
        <sprite picture="texture/effect/rays" color="#ffd978" scale={0.76} opacity={0.6} use={Turning} />
        <sprite picture="texture/common/item/icon_deng" type="contained" w={180} h={190} />
      </node>
      <sprite
        name="titleDesc"
        picture={titlePicture('sc_biaoti')}
        type="contained"
        x={98}
        y={62}
        w={420}
        h={86}
      />
      <label x={104} y={-4} w={380} h={40} fit="shrink" size={30} {...bright} bind="labelAtt1" />
      <label x={104} y={-56} w={380} h={40} fit="shrink" size={30} {...bright} bind="labelAtt2" />
      <Tag x={-256} y={88} angle={8} label="superGift.per" />
    </sprite>
  );
}

/**
 * The day counts from 1, as rewardOfDay expects, and also picks the language key: day 2 gives
 * product.day2. Cells and name labels are bound as lists and FirstItem pairs them by position, so
 * both must stay in the same left-to-right order. The claim button and the stamp share x 212,
 * since at most one of them is shown.
 */
function Day({ day, top }: { day: number; top: number }): Element {
  return (
    <sprite
      name={`day${day}`}
      picture="texture/ui/row"
      edges={{ top }}
      w={630}
      h={168}
      use={component(FirstItem, { dayIndex: day })}
    >
      <label x={-244} w={110} h={44} fit="shrink" size={30} color={warm} use={lang(`product.day${day}`)} />
      <Cell x={-116} y={22} w={106} bind="cells" />
      <Cell x={38} y={22} w={106} bind="cells" />
      <label x={-116} y={-55} w={150} size={21} lineHeight={22} fit="wrap" bind="itemNames" />
      <label x={38} y={-55} w={150} size={21} lineHeight={22} fit="wrap" bind="itemNames" />
      <node name="selected" x={212} bindNode="selected">
        <TextButton
          name="claim"
          w={176}
          h={84}
          size={29}
          label="product.getReward"
          click="onItemClick"
          eager
        />
      </node>
      <Stamp name="rewardGet" x={212} label="product.hasGet" bindNode="rewardGet" />
    </sprite>
  );
}
