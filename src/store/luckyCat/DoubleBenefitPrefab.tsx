/*
 * Builds the pop-up in which the player wakes the lucky cat. The parts are laid out here, and
 * DoubleBenefitView decides which of them show: the button or the note that the cat is at work,
 * and the box with the last earnings. It reaches them through the bound names, so these must match
 * its fields. The cat starts out sitting and is given its animation by the view.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { DoubleBenefitView } from './DoubleBenefitView';

export function DoubleBenefitPrefab(): Element {
  // At height 740 the earnings box, from 510 to 656 below the top, would lie over the button,
  // which starts at 740 - 98 - 96 = 546. The view therefore raises the panel to 890 whenever the
  // box shows, which puts the button's top at 696. The button and timeNode have their middles at
  // the same height, 146 above the bottom edge, so one takes the other's place without a jump.
  return (
    <PopUpScreen name="DoubleBenefitView" use={DoubleBenefitView} close="close">
      <Panel w={620} h={740} title="benefit.tips1" close="close" bindNode="panel">
        <label
          edges={{ top: 62 }}
          w={500}
          h={40}
          fit="shrink"
          size={26}
          color={soft}
          use={lang('benefit.tips2')}
        />
        <Stage />
        <label edges={{ top: 400 }} w={530} h={50} fit="shrink" size={36} use={lang('benefit.tips4')} />
        <label edges={{ top: 456 }} w={530} h={36} fit="shrink" size={26} color={soft} bind="labelDesc" />
        <Earnings />
        <AdvertButton
          name="btnGet"
          edges={{ bottom: 98 }}
          w={340}
          h={96}
          size={34}
          label="benefit.tips13"
          click="onBtnGetClick"
          bindNode="btnGet"
        />
        <sprite
          name="timeNode"
          picture="texture/ui/toast"
          edges={{ bottom: 104 }}
          w={320}
          h={84}
          bindNode="timeNode"
        >
          <label w={260} h={50} fit="shrink" size={32} {...bright} use={lang('benefit.tips14')} />
        </sprite>
        <label edges={{ bottom: 48 }} w={300} h={36} fit="shrink" size={26} color={soft} bind="labelTips" />
      </Panel>
    </PopUpScreen>
  );
}

function Stage(): Element {
  // The two small pictures are one texture; a scaleX of -1 mirrors the right one so that they face
  // each other's way.
  return (
    <sprite picture="texture/ui/stage" edges={{ top: 116 }} w={530} h={266}>
      <sprite picture="texture/effect/rays" color="#ffd978" scale={0.85} opacity={0.6} use={Turning} />
      <sprite picture="texture/street/catCushion" y={-66} scale={1.3} />
      <skeleton figure="spine/role/pet/pet" animation="sit" y={-62} scale={1.7} bind="cat" />
      <sprite picture="texture/icon/luckyCat" x={-180} y={-60} w={100} h={100} />
      <sprite picture="texture/icon/luckyCat" x={180} y={-60} w={100} h={100} scaleX={-1} />
    </sprite>
  );
}

/** What came in the last time. */
function Earnings(): Element {
  // The caption is aligned right and the number left, so they stay side by side whatever their
  // lengths.
  return (
    <sprite
      name="goldNode"
      picture="texture/ui/inset"
      edges={{ top: 510 }}
      w={530}
      h={146}
      bindNode="goldNode"
    >
      <label x={-60} y={34} w={340} h={36} fit="shrink" align="right" size={26} use={lang('common.tips11')} />
      <label
        x={190}
        y={34}
        w={130}
        h={44}
        fit="shrink"
        align="left"
        size={34}
        color="#d9622b"
        bind="labelGoldNum"
      />
      <rich y={-28} w={490} size={25} fit="wrap" bind="labelrank" />
    </sprite>
  );
}
