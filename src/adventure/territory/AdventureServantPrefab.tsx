/*
 * Lays out the screen of the servants: their strength on top, the list of works below it, then the
 * counts and the button that hires another one. The names given to bind, bindNode and click are
 * those of fields and handlers in AdventureServantView, and inside a list row those of WorkRow, so
 * both sides have to be renamed together. The help board belongs to the same screen and stays
 * hidden until the view turns it on.
 */
import { TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { NothingHere } from '../../core/looks/NothingHere';
import { Panel, Shade } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Cell } from '../../goods/Cell';
import { DealButton } from '../../goods/Price';
import { AdventureServantView } from './AdventureServantView';
import { WorkRow } from './WorkRow';

/**
 * The list shares its middle with the inset behind it and is 24 lower in height, which leaves a
 * rim of 12 above and below. The help board comes after the panel so that it lies over it.
 */
export function AdventureServantPrefab(): Element {
  return (
    <PopUpScreen name="AdventureServantView" use={AdventureServantView} close="close">
      <Panel w={724} h={1130} title="adventure.servantTitle" close="close">
        <Power />
        <sprite picture="texture/ui/inset" y={-76} w={620} h={640} />
        <list
          name="memberList"
          y={-76}
          w={600}
          h={616}
          template={Row}
          cell={[600, 132]}
          gap={10}
          bind="memberList"
        />
        <NothingHere y={-120} text="adventure.allRelax" />
        <label x={-200} y={-428} w={200} h={36} fit="shrink" align="left" size={28} bind="relaxLabel" />
        <label x={-200} y={-470} w={200} h={36} fit="shrink" align="left" size={28} bind="allLabel" />
        <DealButton
          name="addBtn"
          x={120}
          y={-450}
          w={360}
          h={92}
          size={28}
          label="adventure.addServant"
          iconNode="priceIcon"
          price="priceLabel"
          bindNode="addBtn"
          click="unlockBtnClick"
          single
        />
      </Panel>
      <Help />
    </PopUpScreen>
  );
}

/** How much strength the servants have left, from exhausted to abundant. */
function Power(): Element {
  // The jade fill is 480 wide, the same number as barWidth in the view, which moves pro_car
  // between -240 and 240 around the middle of the bar. Changing one width alone would part the cat
  // from the end of the fill. The four level names spread evenly around the bar's own x of -40:
  // level 1 lands at -40 - 1.5 * 122 = -223 and level 4 at 143.
  return (
    <node y={376}>
      <label x={-20} y={76} w={380} h={40} fit="shrink" size={30} use={lang('adventure.powerTips')} />
      <node name="helpBtn" x={270} y={52} w={80} h={80} click="btn_openHelpNode">
        <sprite picture="texture/icon/info" w={56} h={56} />
      </node>
      <sprite picture="texture/ui/bar" x={-40} w={488} h={38}>
        <sprite picture="texture/ui/bar_jade" type="filled" w={480} h={30} bind="proSp" />
        <node name="pro_car" y={8} bindNode="pro_car">
          <skeleton figure="spine/territoryCat/territoryCat" animation="opposite" loop y={-18} scale={0.66} />
        </node>
      </sprite>
      {[1, 2, 3, 4].map((level) => (
        <label
          x={-40 + (level - 2.5) * 122}
          y={-44}
          w={116}
          h={32}
          fit="shrink"
          size={24}
          color={soft}
          use={lang(`adventure.power${level}`)}
        />
      ))}
    </node>
  );
}

function Row(): Element {
  // The size has to agree with the cell size given to the list, 600 by 132. goBtn and getBtn lie
  // at the same place, so they would cover each other if both were active; each is bound as a node
  // of its own to be switched.
  return (
    <sprite picture="texture/ui/row" w={600} h={132} use={WorkRow}>
      <Cell name="item" x={-236} w={96} bind="item" />
      <sprite picture="texture/icon/people" x={-150} y={24} w={44} h={44} />
      <label x={-82} y={24} w={86} h={36} fit="shrink" align="left" size={28} bind="numLabel" />
      <sprite picture="texture/icon/clock" x={-150} y={-26} w={44} h={44} />
      <label x={-70} y={-26} w={110} h={36} fit="shrink" align="left" size={28} bind="timeLabel" />
      <TextButton
        name="callBackBtn"
        x={62}
        w={140}
        label="adventure.callBack"
        accent="cream"
        size={28}
        click="callBack"
      />
      <TextButton
        name="goBtn"
        x={214}
        w={140}
        label="guestEvent.tips5"
        accent="blue"
        size={28}
        bindNode="goButton"
        click="goBtn"
      />
      <TextButton
        name="getBtn"
        x={214}
        w={140}
        label="guestEvent.tips2"
        accent="jade"
        size={28}
        bindNode="getButton"
        click="getBtn"
        single
      />
    </sprite>
  );
}

function Help(): Element {
  // The three value labels share one bind name and are gathered in the powerLabels array. Their
  // order is the order in which btn_openHelpNode lists its texts, so a line added or moved here
  // needs the same change there. The shade behind the panel closes the board on a tap.
  return (
    <node name="powerTipsNode" edges={whole} use={InnerBoard} active={false} bindNode="powerTipsNode">
      <Shade click="btn_closeHelpNode" leaves />
      <Panel w={520} h={360} title="adventure.powerTitle">
        {['adventure.powerTips2', 'adventure.powerTips3', 'adventure.powerTips4'].map((key, i) => (
          <node y={66 - i * 66}>
            <label x={-70} w={260} h={40} fit="shrink" align="left" size={30} color={soft} use={lang(key)} />
            <label x={146} w={140} h={40} fit="shrink" align="left" size={30} bind="powerLabels" />
          </node>
        ))}
      </Panel>
    </node>
  );
}
