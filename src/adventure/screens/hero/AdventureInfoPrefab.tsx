/*
 * Lays out the hero's attributes in four headed sections: power and hit points, a grid of fight
 * values, and two scrolling lists. Everything below the headings is blank until AdventureInfoView
 * writes into it by the bound names.
 */
import { lang } from '../../../core/looks/lang';
import { bright } from '../../../core/looks/letters';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureInfoView } from './AdventureInfoView';

/**
 * AdventureInfoView has the same list and fills attRoot by index, so a kind added, removed or
 * moved in one has to change in the other as well.
 */
const attack = [11, 12, 13, 14, 15, 16, 17];
/**
 * The list and its row template share this size, so the spacing matches what is drawn.
 */
const cell: [number, number] = [610, 42];

export function AdventureInfoPrefab(): Element {
  return (
    <PopUpScreen name="AdventureInfoView" use={AdventureInfoView} close="close">
      <Panel title="adventure.infoTitle" w={700} h={1130} close="close">
        <Heading y={474} label="equipAtt.attTitle1" />
        <rich x={-155} y={430} w={290} h={36} fit="shrink" size={25} bind="powerLabel" />
        <rich x={155} y={430} w={290} h={36} fit="shrink" size={25} bind="hpLabel" />
        <Heading y={378} label="equipAtt.attTitle2" />
        <layout y={262} w={620} direction="grid" columns={2} gap={[10, 4]}>
          {attack.map((kind) => (
            <rich name={`att${kind}`} w={300} h={40} fit="shrink" size={24} bind="attRoot" />
          ))}
        </layout>
        <Heading y={144} label="equipAtt.attTitle3" />
        <Rows y={-30} list="memberList" />
        <Heading y={-206} label="equipAtt.attTitle4" />
        <Rows y={-380} list="memberList2" />
      </Panel>
    </PopUpScreen>
  );
}

function Heading({ y, label }: { y: number; label: string }): Element {
  // The text is 40 narrower than the bar and shrinks to fit in translation.
  return (
    <sprite picture="texture/ui/bar_amber" y={y} w={300} h={42}>
      <label w={260} h={36} fit="shrink" size={25} {...bright} use={lang(label)} />
    </sprite>
  );
}

function Rows({ y, list }: { y: number; list: string }): Element {
  // At 42 a row, the height of 276 shows six whole rows and part of a seventh; the rest is reached
  // by scrolling.
  return (
    <sprite picture="texture/ui/inset" y={y} w={640} h={292}>
      <list name={list} w={610} h={276} template={Row} cell={cell} bind={list} />
    </sprite>
  );
}

function Row(): Element {
  // The view finds both labels by these names. The title ends at 129 and the amount begins at 147,
  // so they never meet.
  return (
    <node w={cell[0]} h={cell[1]}>
      <label name="title" x={-86} w={430} h={36} fit="shrink" align="left" size={23} color="#6b4630" />
      <label name="numLabel" x={222} w={150} h={36} fit="shrink" align="right" size={24} color="#477a17" />
    </node>
  );
}
