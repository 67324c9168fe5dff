/*
 * Builds the trial panel from two tables, one button per entry, with the method names in them
 * belonging to GMView. Entries in amounts pair a text box with a button; those in switches are
 * plain buttons in a two-column grid. A new entry needs a GMView method of that name and, in
 * amounts, an EditBox field named like its box.
 */
import { TextButton } from '../../core/looks/Button';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { GMView } from './GMView';

interface Change {
  caption: string;
  /**
   * Doubles as the button's node name, besides naming the method to call.
   */
  click: string;
  /** The box that the button reads, and its hint. */
  box?: string;
  /**
   * Left out where the box takes a plain amount; the placeholder is then undefined.
   */
  hint?: string;
}

/**
 * An entry's position sets its height on the panel: y is 460 - 92i, so seven entries run from 460
 * down to -92, with 12 between boxes 80 high. More entries would reach down towards the grid at
 * -320.
 */
const amounts: Change[] = [
  { caption: '加铜钱', click: 'onBtnCopperClick', box: 'copperEdit' },
  { caption: '加金币', click: 'onBtnGoldClick', box: 'goldEdit' },
  { caption: '加体力', click: 'onBtnPowerClick', box: 'powerEdit' },
  { caption: '厨师碎片+100', click: 'onBtnChefClick', box: 'chefEdit', hint: '厨师id' },
  { caption: '厨师解锁', click: 'onBtnChefUnlock', box: 'chefUnlockEdit', hint: '厨师id' },
  { caption: '仓库扩容碎片', click: 'onBtnBagClick', box: 'bagEdit' },
  { caption: '道具加20', click: 'onBtnItemClick', box: 'itemEdit', hint: '道具类型' },
];

/**
 * These carry no box or hint, and the grid takes them in this order.
 */
const switches: Change[] = [
  { caption: '店铺升级', click: 'onBtnShopLevelUP' },
  { caption: '提速', click: 'btn_doubleSpeed' },
  { caption: '自动收集', click: 'btn_autoPick' },
  { caption: '顾客菜单显示', click: 'btn_gusetMenu' },
  { caption: '数据重置', click: 'onBtnResetClick' },
];

export function GMPrefab(): Element {
  return (
    <PopUpScreen name="GMView" use={GMView} close="close">
      <Panel w={680} h={1090} close="close">
        <node>
          {amounts.map(({ caption, click, box, hint }, i) => (
            <node y={460 - i * 92}>
              <sprite picture="texture/ui/inset" x={-150} w={300} h={80} />
              <editbox
                name={box}
                x={-150}
                w={270}
                h={80}
                fit="shrink"
                size={28}
                placeholder={hint}
                bind={box}
              />
              <TextButton
                x={160}
                w={270}
                h={80}
                size={28}
                name={click}
                text={caption}
                accent="blue"
                click={click}
              />
            </node>
          ))}
        </node>
        <layout direction="grid" columns={2} gap={12} y={-320}>
          {switches.map(({ caption, click }) => (
            <TextButton w={290} h={80} size={28} name={click} text={caption} click={click} />
          ))}
        </layout>
      </Panel>
    </PopUpScreen>
  );
}
