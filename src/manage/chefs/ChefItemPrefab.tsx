/*
 * Lays out the card of one chef skin with the button beneath it, and leaves it to ChefItem to show
 * what fits the skin's state. A tap on the card only chooses the skin, while the button also puts
 * it to work. The button and the worn mark take the same place below the card, since at most one
 * of them is shown.
 */
import { TextButton } from '../../core/looks/Button';
import { LevelStarRow } from '../../core/looks/LevelStars';
import { lang } from '../../core/looks/lang';
import { RedDot } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { ChefItem } from './ChefItem';

const w = 160;
/**
 * One size for the tap area, the background and the chosen mark, so that they cover each other
 * exactly.
 */
const card = { w, h: 232 };

/**
 * The outer size has to agree with the cell size of the list in ChefPrefab.
 */
export function ChefItemPrefab(): Element {
  return (
    <node name="chefItem" w={w} h={346} use={ChefItem}>
      <node name="card" y={50} {...card} click="OnItemClick">
        <sprite name="bg" picture="texture/ChefView/kapai4" {...card} bindNode="bg" />
        <sprite name="icon" type="contained" y={30} w={138} h={138} bindNode="icon" />
        <LevelStarRow name="startContent" y={-78} size={23} bind="startContent" />
        <sprite name="lockedNode" picture="texture/icon/lock" y={-82} w={50} h={50} bindNode="lockedNode" />
        <sprite
          name="selectedNode"
          picture="texture/ui/chosen"
          {...card}
          bindNode="selectedNode"
          active={false}
        />
        <RedDot x={68} y={102} bindNode="redDot" />
      </node>
      <TextButton
        name="btnChange"
        label="chef.tips6"
        accent="jade"
        size={29}
        y={-120}
        w={152}
        h={84}
        click="onBtnChangeClick"
        bindNode="btnChange"
      />
      <sprite name="btnUsing" picture="texture/ui/inset" y={-116} w={152} h={64} bindNode="btnUsing">
        <label w={130} h={40} fit="shrink" size={27} color="#3f7d1c" use={lang('chef.tips5')} />
      </sprite>
    </node>
  );
}
