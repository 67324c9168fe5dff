/*
 * Lays out the small window with the details of one piece of gear: title, attribute rows, skill
 * text and a strip of four chefs. AdventureEquipInfoView fills the bound parts and places
 * infoNode, while rows and gear are components of their own. The window's origin is the middle of
 * its lower edge, so heights inside count upwards from there.
 */
import { GrowOut } from '../../../core/looks/GrowOut';
import { bright, soft } from '../../../core/looks/letters';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { FirstMoment } from '../../../engine/scene/ui/FirstMoment';
import { AdventureEquipInfoView } from './AdventureEquipInfoView';
import { AttributeRow } from './AttributeRow';
import { GearCell } from './GearCell';

/**
 * The window's width, from which the inner widths follow: 410 for the rows and 400 for the skill
 * text, so both keep a margin when it changes.
 */
const width = 470;
/** Three of the piece itself, two extras, two of the chefs. */
const rows = [1, 2, 3, 4, 5, 6, 7];

/** Stands above the tapped slot and leaves the rest in sight. */
export function AdventureEquipInfoPrefab(): Element {
  // The mask lies beneath the window and closes it on a tap outside. The window blocks taps, so
  // that one on its own surface doesn't reach the mask.
  return (
    <node name="AdventureEquipInfoView" edges={whole} use={[AdventureEquipInfoView, GrowOut, FirstMoment]}>
      <node name="mask" edges={whole} click="close" leaves />
      <node name="infoNode" bindNode="infoNode">
        <sprite picture="texture/ui/panel" w={width} h={600} anchor={[0.5, 0]} blocks>
          <sprite name="equipTitleBg" y={540} w={width - 50} h={80} bindNode="equipTitleBg" />
          <GearCell x={-164} y={540} w={88} bind="gear" />
          <label x={40} y={542} w={270} h={44} fit="shrink" size={30} {...bright} bind="nameLabel" />
          <layout direction="column" y={490} anchor={[0.5, 1]} gap={2}>
            {rows.map(() => (
              <Line />
            ))}
          </layout>
          <label
            y={170}
            w={width - 70}
            h={64}
            fit="wrap"
            size={22}
            lineHeight={28}
            color={soft}
            bind="skillLabel"
          />
          <node name="btn_chef" y={80} w={width - 60} h={104} click="btn_chef">
            <layout gap={10}>
              <Head />
              <Head />
              <Head />
              <Head />
            </layout>
          </node>
        </sprite>
      </node>
    </node>
  );
}

/**
 * The two empty nodes draw nothing; they are there so that AttributeRow finds both of its nodes
 * bound. Title and number sit in separate columns, the first ending at 5 and the second beginning
 * at 10.
 */
function Line(): Element {
  return (
    <node w={width - 60} h={40} use={AttributeRow} bind="rows">
      <label x={-95} w={200} h={34} fit="shrink" align="left" size={24} bind="titleLabel" />
      <label x={105} w={190} h={34} fit="shrink" align="right" size={24} color="#3f7d70" bind="numLabel" />
      <node bindNode="tipsNode" />
      <node bindNode="newTips" />
    </node>
  );
}

/**
 * The lock hangs under the icon, so hiding the icon hides it too. The four icons share one bind
 * name and are told apart by their order.
 */
function Head(): Element {
  return (
    <sprite picture="texture/ui/cell" w={90} h={90}>
      <sprite name="icon" w={78} h={78} bindNode="iconList">
        <sprite name="lock" picture="texture/icon/lock" x={24} y={-22} w={36} h={36} />
      </sprite>
    </sprite>
  );
}
