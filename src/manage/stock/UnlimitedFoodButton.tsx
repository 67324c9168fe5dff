/*
 * Draws a blue button with a video icon, a caption and two labels, which the UnlimitedFood
 * component on the same sprite fills by their bind names. A tap calls its onBtnNolimitClick. The
 * caller's props are spread last, so they win over defaults such as the width of 290.
 */
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { UnlimitedFood } from './UnlimitedFood';

export function UnlimitedFoodButton(props: NodeProps): Element {
  return (
    <sprite
      name="btnUnlimited"
      picture="texture/ui/button_blue"
      w={290}
      h={100}
      use={UnlimitedFood}
      click="onBtnNolimitClick"
      single
      {...props}
    >
      <sprite picture="texture/icon/video" x={-114} y={4} w={50} h={50} />
      <label x={22} y={20} w={212} h={36} fit="shrink" size={27} {...bright} use={lang('warehosue.tips4')} />
      <label x={-12} y={-14} w={140} h={30} fit="shrink" size={22} {...bright} bind="labelTime" />
      <label x={98} y={-14} w={66} h={30} fit="shrink" size={20} {...bright} bind="labelUnlimitNum" />
    </sprite>
  );
}
