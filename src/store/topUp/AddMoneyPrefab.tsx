/*
 * Builds the pop-up for topping up a currency, with the advert board above and the pack board
 * below. AddMoneyView fills the bound labels and the icon with the texts and picture of the
 * currency it was opened for, so no currency is fixed here. The pack board brings its own
 * controller and refreshes itself independently of that view.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { UpgradeGift } from '../superGifts/UpgradeGiftPrefab';
import { AddMoneyView } from './AddMoneyView';

/**
 * btnGet and btnEnd lie at the same place, 52 from the bottom edge, because the view shows one of
 * them at a time. btnEnd has no click handler and just tells that the adverts are used up. With
 * both boards up, the column is 690 + 20 + 320 = 1030 high.
 */
export function AddMoneyPrefab(): Element {
  return (
    <PopUpScreen name="AddMoneyView" use={AddMoneyView} close="close">
      <layout direction="column" gap={20}>
        <Panel w={620} h={690} bindTitle="title" close="close">
          <label y={256} w={520} h={40} fit="shrink" size={26} color={soft} use={lang('addmoney.tips3')} />
          <sprite picture="texture/ui/stage" y={118} w={530} h={216}>
            <node x={-140}>
              <sprite picture="texture/effect/rays" color="#ffd978" scale={0.7} opacity={0.6} use={Turning} />
              <sprite name="icon" type="contained" w={140} h={140} bindNode="icon" />
            </node>
            <label x={110} y={34} w={250} h={70} fit="shrink" size={58} {...bright} bind="labelBase" />
            <label
              x={110}
              y={-40}
              w={250}
              h={50}
              fit="shrink"
              size={38}
              color="#a8e07f"
              outline={{ color: '#35502a', width: 3 }}
              bind="labelAdd"
            />
          </sprite>
          <rich y={-78} w={560} size={23} lineHeight={34} fit="wrap" bind="labelBenefit" />
          <AdvertButton
            name="btnGet"
            edges={{ bottom: 52 }}
            w={340}
            h={96}
            size={34}
            label="addmoney.tips4"
            click="onBtnGetClick"
            bindNode="btnGet"
          />
          <TextButton
            name="btnEnd"
            edges={{ bottom: 52 }}
            w={320}
            h={96}
            label="addmoney.tips8"
            accent="grey"
            bindNode="btnEnd"
          />
        </Panel>
        <UpgradeGift />
      </layout>
    </PopUpScreen>
  );
}
