/*
 * Builds the pop-up with the rules for opening the pot automatically: rank, stronger gear,
 * attributes and how many to use at once, then the start. Each rule is a Row, with a switch where
 * the rule can be turned off, and Pick draws the fields that open a choice. The list of choices
 * exists once and lies over the whole pop-up, hidden until it is needed. What a tap does is left
 * to AdventureAutoOpenBoxView and Choices, reached by the names in bind and click.
 */
import { TextButton } from '../../../core/looks/Button';
import { InnerBoard } from '../../../core/looks/InnerBoard';
import { lang } from '../../../core/looks/lang';
import { soft } from '../../../core/looks/letters';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { AdventureAutoOpenBoxView } from './AdventureAutoOpenBoxView';
import { Choices } from './Choices';

/**
 * Ten buttons are built once, numbered 0 to 9, and their labels share one bind name. Each button
 * hands its number on as text in clickData.
 */
const options = Array.from({ length: 10 }, (_, i) => i);

export function AdventureAutoOpenBoxPrefab(): Element {
  // The choices come after the panel and outside it, so they can cover it whole. Two columns of
  // 250 with a gap of 20 fill the 520 of the grid exactly.
  return (
    <PopUpScreen name="AdventureAutoOpenBoxView" use={AdventureAutoOpenBoxView} close="close">
      <Panel title="adventure.autoOpenBox" w={690} h={900} close="close">
        <Row y={334} label="adventure.autoRank">
          <Pick name="rankResult" x={0} w={420} click="openSelect_rank">
            <sprite name="rankBg" x={-150} w={84} h={38} bindNode="rankBg">
              <sprite
                name="star"
                picture="texture/common/star_1"
                x={30}
                y={12}
                w={28}
                h={28}
                bindNode="star"
              />
            </sprite>
            <label x={16} w={230} h={42} fit="shrink" size={26} bind="rankLabel" />
          </Pick>
        </Row>
        <Row y={176} label="adventure.autoStronger" toggle="condi1Toggle" />
        <Row y={72} label="adventure.autoAtt" toggle="condi2Toggle">
          <Attribute which={0} x={-135} />
          <Attribute which={1} x={135} />
        </Row>
        <Row y={-92} label="adventure.autoConsume" toggle="condi3Toggle">
          <Pick name="consumeNumResult" x={-135} w={250} click="openSelect_consume">
            <label x={-14} w={150} h={42} fit="shrink" size={28} bind="numLabel" />
          </Pick>
          <label
            name="cardNote"
            x={140}
            w={260}
            h={60}
            fit="wrap"
            size={22}
            color={soft}
            use={lang('adventure.autoMonthCard')}
            bindNode="cardNote"
          />
        </Row>
        <NoteAndStart />
      </Panel>
      <node
        name="choices"
        edges={whole}
        use={[Choices, InnerBoard]}
        bind="choices"
        click="btn_closeMask"
        leaves
        active={false}
      >
        <sprite picture="texture/ui/panel" w={600} h={612} blocks>
          <layout w={520} direction="grid" columns={2} gap={[20, 12]}>
            {options.map((index) => (
              <TextButton
                name={`choice${index}`}
                w={250}
                size={26}
                accent="cream"
                bindLabel="options"
                click="pick"
                clickData={String(index)}
              />
            ))}
          </layout>
        </sprite>
      </node>
    </PopUpScreen>
  );
}

interface RowProps {
  y: number;
  /**
   * The id of a text, which lang looks up, not the text itself.
   */
  label: string;
  /** The field of the switch that makes the rule count. */
  toggle?: string;
  /**
   * Stands 78 below the label; a row without children keeps an empty node there.
   */
  children?: Element | Element[];
}

/**
 * With a switch the label moves right and gets narrower: it begins at 20 - 235 = -215, clear of
 * the switch, which ends at -226. Without one it begins at -280 and uses that room. The toggle
 * string is both the node's name and its bind name.
 */
function Row({ y, label, toggle, children }: RowProps): Element {
  return (
    <node y={y}>
      {toggle ? (
        <toggle name={toggle} x={-268} w={84} h={84} bind={toggle}>
          <sprite picture="texture/ui/cell" w={60} h={60} />
          <sprite name="on" picture="texture/icon/tick" w={54} h={54} />
        </toggle>
      ) : null}
      <label
        x={toggle ? 20 : 0}
        w={toggle ? 470 : 560}
        h={42}
        fit="shrink"
        align="left"
        size={27}
        use={lang(label)}
      />
      <node y={-78}>{children}</node>
    </node>
  );
}

/**
 * The width is taken out of the props because the arrow needs it too: it stays 34 from the right
 * edge, at x 91 for a width of 250 and at 176 for 420. The rest is spread last, so a caller can
 * also replace the picture or the height set here.
 */
function Pick({ w = 250, children, ...rest }: NodeProps & { children: Element | Element[] }): Element {
  return (
    <sprite picture="texture/ui/pill" w={w} h={80} {...rest}>
      {children}
      <sprite picture="texture/ui/arrow" x={w / 2 - 34} w={26} h={30} angle={90} />
    </sprite>
  );
}

/**
 * Counts from 0, while the names count from 1: which 0 becomes att1Result and sends "0" with the
 * tap. Both labels are bound as attLabels, so the two fields should stay in this order.
 */
function Attribute({ which, x }: { which: number; x: number }): Element {
  return (
    <Pick name={`att${which + 1}Result`} x={x} w={250} click="openSelect_att" clickData={String(which)}>
      <label x={-14} w={170} h={42} fit="shrink" size={26} bind="attLabels" />
    </Pick>
  );
}

function NoteAndStart(): Element {
  // Both stand relative to this node at -330, so the note is at -274 and the button at -356 in the
  // panel.
  return (
    <node y={-330}>
      <rich y={56} w={560} h={40} fit="shrink" size={24} use={lang('adventure.autoNote')} />
      <TextButton name="startBtn" label="adventure.autoStart" y={-26} w={300} h={96} click="btn_star" />
    </node>
  );
}
