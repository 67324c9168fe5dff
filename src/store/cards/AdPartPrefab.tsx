/*
 * Builds the page of cards as a column: the month card, the advert-free pass, the pack of both,
 * and a pet that stands in for the pack. AdPartCtr on the outer node decides what shows, and
 * reaches the blocks through the field names in bind, bindNode and bindLabel. The advert-free
 * block also carries a GiftItem, which fills its texts and price and does its selling.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { OldPrice } from '../../core/looks/OldPrice';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { AdPartCtr } from './AdPartCtr';
import { GiftItem } from './GiftItem';

/** The month card, the advert-free pass, and both for less. */
export function CardPage(): Element {
  return (
    <node name="adNode" use={AdPartCtr} bind="pages">
      <layout direction="column" gap={18}>
        <MonthCard />
        <AdvertFree />
        <BothCards />
        <Pet />
      </layout>
    </node>
  );
}

/**
 * Both buttons stand at y -160 because AdPartCtr shows one or the other by the days left. The red
 * dot is placed beside them, not inside: a button 320 wide and 88 high has its top right corner at
 * 160, -116, and the dot at 152, -126 lies just within it, so they have to be moved together.
 */
function MonthCard(): Element {
  return (
    <sprite name="monthCard" picture="texture/ui/row" w={650} h={440}>
      <sprite picture="texture/giftIcon/gift_601" x={-225} y={122} w={196} h={168} />
      <label x={90} y={172} w={400} h={50} fit="shrink" align="left" size={38} use={lang('product.tips26')} />
      <label
        x={90}
        y={130}
        w={400}
        h={36}
        fit="shrink"
        align="left"
        size={24}
        color="#d9622b"
        bind="labelTime"
      />
      <AtOnce x={90} y={76} icon="rewardIcon2" num="rewardNum2" />
      <Privilege x={-208} text="product.att3" />
      <Privilege x={0} text="product.att4" />
      <Privilege x={208} text="product.att5" />
      <sprite picture="texture/ui/inset" y={-62} w={610} h={92}>
        <label x={-205} w={180} h={36} fit="shrink" size={26} use={lang('product.tips14')} />
        <Daily x={-50} />
        <Daily x={95} />
        <Daily x={240} />
      </sprite>
      <TextButton
        name="btnBuyCard"
        y={-160}
        w={320}
        h={88}
        accent="leaf"
        click="onBtnMonClick"
        single
        bindNode="btnBuyCard"
        bindLabel="labelCardPrice"
      />
      <TextButton
        name="btnGetReward"
        y={-160}
        w={320}
        h={88}
        click="onBtnGetClick"
        bindNode="btnGetReward"
        bindLabel="labelGet"
      />
      <RedDot name="monthRed" x={152} y={-126} bindNode="monthRed" />
    </sprite>
  );
}

/**
 * The caller hands in the field names, which must exist in AdPartCtr: the month card passes
 * rewardIcon2 and rewardNum2, the advert-free pass rewardIcon and rewardNum.
 */
function AtOnce({ icon, num, ...rest }: NodeProps & { icon: string; num: string }): Element {
  return (
    <node {...rest}>
      <label
        x={-120}
        w={160}
        h={36}
        fit="shrink"
        align="left"
        size={26}
        color={soft}
        use={lang('product.tips15')}
      />
      <sprite type="contained" x={0} w={54} h={54} bindNode={icon} />
      <label x={85} w={100} h={40} fit="shrink" align="left" size={32} bind={num} />
    </node>
  );
}

/**
 * The y of 18 stands before the spread, so a caller may override it; the three on the month card
 * give only x and so stay in one row.
 */
function Privilege({ text, ...rest }: NodeProps & { text: string }): Element {
  return (
    <node y={18} {...rest}>
      <sprite picture="texture/icon/tick" x={-84} w={34} h={34} />
      <label x={16} w={156} h={34} fit="shrink" align="left" size={24} use={lang(text)} />
    </node>
  );
}

/**
 * Each use binds the same two names, which AdPartCtr holds as arrays. The order of the uses
 * decides which daily reward stands where, and their number has to cover the rewards that
 * dailyCardRewards gives.
 */
function Daily(props: NodeProps): Element {
  return (
    <node {...props}>
      <sprite type="contained" x={-30} w={66} h={66} bindNode="monRewardIcon" />
      <label x={42} w={66} h={38} fit="shrink" align="left" size={28} bind="monRewardNum" />
    </node>
  );
}

/**
 * Its names belong to two components. GiftItem has nameLabel, descLabel, payBtn, priceLabel and
 * btn_pay, while AdPartCtr has rewardIcon, rewardNum and tempUseBtn. There is no numLabel in this
 * block, so GiftItem leaves that text out.
 */
function AdvertFree(): Element {
  return (
    <sprite name="adPart" picture="texture/ui/row" w={650} h={248} use={component(GiftItem, { giftId: 401 })}>
      <sprite picture="texture/giftIcon/gift_401" x={-225} y={8} w={180} h={154} />
      <label x={90} y={88} w={400} h={46} fit="shrink" align="left" size={34} bind="nameLabel" />
      <label x={90} y={50} w={400} h={34} fit="shrink" align="left" size={24} color={soft} bind="descLabel" />
      <AtOnce x={90} y={6} icon="rewardIcon" num="rewardNum" />
      <TextButton
        name="payBtn"
        x={-12}
        y={-68}
        w={200}
        accent="leaf"
        click="btn_pay"
        single
        bindNode="payBtn"
        bindLabel="priceLabel"
      />
      <TextButton
        name="tempUseBtn"
        x={200}
        y={-68}
        w={200}
        label="product.tips12"
        click="btn_openTempUse"
        bindNode="tempUseBtn"
      />
    </sprite>
  );
}

/**
 * AdPartCtr switches the whole block through packNode. The old price is the sum of the two
 * products bought apart, not a figure of the pack's own.
 */
function BothCards(): Element {
  return (
    <sprite name="packNode" picture="texture/ui/row" w={650} h={248} bindNode="packNode">
      <sprite picture="texture/giftIcon/gift_1501" x={-214} y={4} w={180} h={154} />
      <label
        x={90}
        y={80}
        w={400}
        h={46}
        fit="shrink"
        size={32}
        color="#d9622b"
        use={lang('product.tips30')}
      />
      <OldPrice x={90} y={32} size={28} bind="labelOrginPrice" />
      <TextButton
        name="btnBuyPack"
        x={90}
        y={-50}
        w={300}
        h={88}
        accent="leaf"
        click="onBtnPackBuyClick"
        single
        bindNode="btnBuyPack"
        bindLabel="labelPrice"
      />
    </sprite>
  );
}

/**
 * Has the size of BothCards, 650 by 248, so the exchange of the two leaves the measure of the
 * column as it was.
 */
function Pet(): Element {
  return (
    <node w={650} h={248} bindNode="petNode">
      <sprite picture="texture/street/catCushion" y={-50} scale={1.5} />
      <skeleton figure="spine/role/pet/pet" animation="sit" y={-46} scale={1.9} />
    </node>
  );
}
