/*
 * Lays out the choice between a new piece and the worn one: two cards side by side, the change in
 * power below them, and a button on either side of it. The names given to bind and bindNode are
 * the fields of EquipGetView, which fills the cards and decides what is visible, so both have to
 * be renamed together. The clicks are tied to that class by method name in the same way.
 */
import { TextButton } from '../../../core/looks/Button';
import { lang } from '../../../core/looks/lang';
import { bright, soft } from '../../../core/looks/letters';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { EquipGetView } from './EquipGetView';
import { Card } from './GearCardLook';

/** The buttons lie beside the pot, where no tap on it can meet them. */
export function EquipGetPrefab(): Element {
  // Cards of width 320 at -172 and 172 reach from -332 to -12 and from 12 to 332, which leaves 24
  // between them. EquipGetView moves the new card to the middle when nothing is worn.
  return (
    <PopUpScreen name="EquipGetView" use={EquipGetView}>
      <Panel w={736} h={836}>
        <Card name="curNode" x={-172} y={34} bind="curNode">
          <Head name="curTitle" label="adventure.tips8" color="blue" />
        </Card>
        <Card name="newNode" x={172} y={34} bind="newNode">
          <Head name="newTitle" label="adventure.tips9" color="red" />
        </Card>
        <node y={-304}>
          <Gain name="upTipsNode" icon="up" color="#3f8a3a" label="upNum" sign="upSign" />
          <Gain name="downTipsNode" icon="down" color="#d0452f" label="downNum" />
        </node>
        <TextButton
          name="sellBtn"
          label="adventure.sell"
          accent="blue"
          x={-250}
          y={-304}
          w={190}
          h={96}
          click="btn_cancel"
          single
          bindNode="sellBtn"
        />
        <TextButton
          name="useBtn"
          label="adventure.equip"
          x={250}
          y={-304}
          w={190}
          h={96}
          click="btn_use"
          single
          bindNode="useBtn"
        />
        <node bindNode="soldTips">
          <label
            x={238}
            y={-388}
            w={210}
            h={30}
            fit="shrink"
            size={20}
            color={soft}
            use={lang('adventure.tips11')}
          />
        </node>
      </Panel>
    </PopUpScreen>
  );
}

function Head({ name, label, color }: { name: string; label: string; color: 'blue' | 'red' }): Element {
  // The bar's middle is 6 above the upper edge of the card, which is 600 high, so it straddles
  // that edge.
  return (
    <sprite name={name} picture={`texture/ui/bar_${color}`} y={306} w={250} h={46}>
      <label w={220} h={38} fit="shrink" size={26} {...bright} use={lang(label)} />
    </sprite>
  );
}

interface GainProps {
  name: string;
  icon: string;
  color: string;
  label: string;
  /**
   * Only the gain names its arrow, because the view hides that arrow when both pieces are equally
   * strong; the loss is shown only below zero and needs no such case.
   */
  sign?: string;
}

/** How much stronger or weaker the hero would be. */
function Gain({ name, icon, color, label, sign }: GainProps): Element {
  // The name doubles as the bound field, so it must match one in the view. Both uses lie on the
  // same spot, and the view switches on exactly one.
  return (
    <node name={name} bindNode={name}>
      <label x={-70} w={110} h={40} fit="shrink" size={28} use={lang('adventure.power')} />
      <sprite picture={`texture/icon/${icon}`} x={8} w={40} h={40} bindNode={sign} />
      <label x={92} w={116} h={44} fit="shrink" size={34} color={color} bind={label} />
    </node>
  );
}
