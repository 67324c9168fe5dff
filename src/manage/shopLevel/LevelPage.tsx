/*
 * Builds the page of the shop's level and ties it to LevelTab through the names in `bind`,
 * `bindNode` and `click`. The tree holds the parts for all states at once, and LevelTab's refresh
 * decides which are seen. Attributes and Openings add the repeated rows and cells, which land in
 * arrays of that component.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Caption, Ribbon } from '../../core/looks/Panel';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { LevelTab } from './LevelTab';
import { Openings } from './Opening';
import { Attributes } from './ShopLevelAtt';

/**
 * Some parts share a place because they exclude each other. The mark for the last level stands
 * where the progress bar and the buttons would be, and these are hidden then. The grid of six
 * stalls and the node with the next openings also overlap, and LevelTab shows exactly one of the
 * two. Anything added to one of these groups needs the same switching.
 */
export function LevelPage(): Element {
  return (
    <node name="shopNode" use={LevelTab} bind="shopNode">
      <Ribbon y={486} title="shoplevel.kezhan" />
      <label name="labelLv" y={376} w={480} h={70} fit="shrink" size={50} color="#d8472f" bind="labelLv" />
      <node name="progressNode" y={284} bindNode="progressNode">
        <label x={-206} w={150} h={40} fit="shrink" size={26} color={warm} use={lang('shoplevel.tips2')} />
        <Bar x={76} w={390} h={42} color="jade" fill="progress">
          <label name="labelProgress" w={200} size={26} {...bright} bind="labelProgress" />
        </Bar>
      </node>
      <layout y={186} gap={24}>
        <TextButton
          name="btnGo"
          label="shoplevel.tips7"
          accent="jade"
          click="onBtnGoClick"
          bindNode="btnGo"
        />
        <TextButton
          name="btnUpgrade"
          label="shoplevel.tips4"
          accent="red"
          click="onBtnUpgradeClick"
          bindNode="btnUpgrade"
        />
      </layout>
      <sprite name="btnMax" picture="texture/ui/price" y={240} w={230} h={64} bindNode="btnMax">
        <label w={190} h={44} fit="shrink" size={30} use={lang('stallUnlock.tips6')} />
      </sprite>
      <Caption y={86} text="shoplevel.tips5" />
      <Attributes y={-18} />
      <layout name="stalls" direction="grid" columns={3} gap={[24, 6]} y={-282} bindNode="stalls">
        {[1, 2, 3, 4, 5, 6].map((id) => (
          <sprite picture={`texture/stallUnlock/jiesuo_${id}`} w={166} h={166} />
        ))}
      </layout>
      <node name="bottomNode" y={-300} bindNode="bottomNode">
        <Caption y={156} text="shoplevel.tips6" />
        <Openings y={22} />
      </node>
    </node>
  );
}
