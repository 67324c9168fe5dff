/*
 * Lays out the pop-up that sells product 502. FreeAdTimeView only closes it; the GiftItem on the
 * panel fills the title, the description and the prices when it is enabled, and starts the payment
 * from btn_pay.
 */
import { TextButton } from '../../core/looks/Button';
import { Tag } from '../../core/looks/Marks';
import { OldPrice } from '../../core/looks/OldPrice';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { FreeAdTimeView } from './FreeAdTimeView';
import { GiftItem } from './GiftItem';

/**
 * The screen and the panel both name btn_close, so either way of closing ends in the same method.
 * For a gift with a sale value GiftItem works out the old price as a percentage: a price of 2 and
 * a sale of 300 give 6.
 */
export function FreeAdTimePrefab(): Element {
  return (
    <PopUpScreen name="FreeAdTimeView" use={FreeAdTimeView} close="btn_close">
      <Panel
        w={560}
        h={600}
        bindTitle="nameLabel"
        close="btn_close"
        use={component(GiftItem, { giftId: 502 })}
      >
        <sprite picture="texture/ui/inset" y={110} w={460} h={230}>
          <sprite picture="texture/giftIcon/gift_502" w={252} h={216} />
          <Tag x={-170} y={90} label="superGift.per" />
        </sprite>
        <label y={-48} w={460} h={44} fit="shrink" size={30} bind="descLabel" />
        <OldPrice y={-104} size={28} bind="numLabel" />
        <TextButton
          name="payBtn"
          y={-184}
          w={300}
          h={92}
          accent="leaf"
          click="btn_pay"
          single
          bindNode="payBtn"
          bindLabel="priceLabel"
        />
      </Panel>
    </PopUpScreen>
  );
}
