/*
 * Builds the warehouse screen: three tabs above two lists that share one place, the ice box's fill
 * below them, and a second panel for enlarging it. The bind, bindNode and click names refer to
 * members of WarehouseView or of the component that a tab or cell uses, so renaming a member means
 * changing it here too. Both panels and both lists are declared together; WarehouseView decides at
 * run time which of each is active.
 */
import { TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { RedDot, Tag } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { UnlimitedFoodButton } from '../stock/UnlimitedFoodButton';
import { WareHouseItemCtr } from './WareHouseItemCtr';
import { WarehouseItem } from './WarehouseItem';
import { WarehouseView } from './WarehouseView';
import { WareNavItem } from './WareNavItem';

export function WarehousePrefab(): Element {
  return (
    <PopUpScreen name="WarehouseView" use={WarehouseView} close="onBesideClick">
      <Panel name="main" w={700} h={1080} title="warehosue.tips10" close="close" bindNode="mainNode">
        <Tab index={1} text="warehosue.tips11" />
        <Tab index={2} text="warehosue.tips12" />
        <Tab index={3} text="warehosue.tips13" />
        <sprite picture="texture/ui/inset" y={66} w={644} h={650} />
        <node bindNode="foodNode">
          <list {...page} columns={4} cell={foodCell} template={FoodCell} bind="memberList" />
        </node>
        <node name="itemPage" bindNode="itemNode">
          <list {...page} columns={3} cell={itemCell} template={ItemCell} bind="itemList" />
        </node>
        <Room />
        <UnlimitedFoodButton x={-166} y={-452} w={300} />
        <TextButton
          name="btnShop"
          label="market.tips2"
          accent="red"
          x={166}
          y={-452}
          w={300}
          h={100}
          click="onBtnShopClick"
        />
      </Panel>
      <Expansion />
    </PopUpScreen>
  );
}

/**
 * Both lists take this same box, 12 units inside the 644 by 650 inset on each side, since only one
 * of them is active at a time.
 */
const page = { y: 66, w: 620, h: 626, gap: 8 };
/**
 * Has to agree with the root size of FoodCell. Four columns need 4 × 148 + 3 × 8 = 616, which fits
 * the page's width of 620.
 */
const foodCell: [number, number] = [148, 196];
/** Wider: what a chef's shards are called takes two lines in some languages. */
const itemCell: [number, number] = [200, 212];

/**
 * The index is both the place in the row and the value that WareNavItem sends, so it must match
 * the Tab enum in WarehouseView. Indexes 1, 2 and 3 land at -212, 0 and 212, which leaves 6
 * between tabs 206 wide. The sprite itself joins the view's navList, while its click and its
 * selected child belong to WareNavItem.
 */
function Tab({ index, text }: { index: number; text: string }): Element {
  const size = { w: 206, h: 84 };
  return (
    <sprite
      name={`nav${index}`}
      picture="texture/ui/tab_off"
      x={(index - 2) * 212}
      y={432}
      {...size}
      use={component(WareNavItem, { index })}
      bind="navList"
      click="onItemClick"
    >
      <sprite name="selected" picture="texture/ui/tab_on" {...size} bindNode="selected" />
      <label w={170} h={44} fit="shrink" size={30} use={lang(text)} />
    </sprite>
  );
}

/**
 * The bindings in here go to the cell's own WarehouseItem, not to the screen.
 */
function FoodCell(): Element {
  return (
    <node w={148} h={196} use={WarehouseItem}>
      <sprite picture="texture/ui/cell" y={30} w={132} h={132} />
      <sprite name="icon" type="contained" y={34} w={96} h={96} bindNode="icon" />
      <label
        name="labelNum"
        x={4}
        y={-18}
        w={112}
        h={34}
        fit="shrink"
        align="right"
        size={27}
        {...bright}
        bind="labelNum"
      />
      <Tag name="tips" x={-24} y={86} w={98} h={38} label="market.tips15" bindNode="tips" />
      <label y={-64} w={146} h={44} fit="shrink" size={23} bind="labelName" />
    </node>
  );
}

/**
 * The name hangs from its top edge at -38 and grows downwards: two lines of 25 end at -88, still
 * above the cell's bottom at -106.
 */
function ItemCell(): Element {
  return (
    <node w={200} h={212} use={WareHouseItemCtr}>
      <Cell y={36} w={128} bind="cell" />
      <RedDot x={56} y={92} bindNode="redPoint" />
      <label y={-38} anchor={[0.5, 1]} w={196} fit="wrap" size={21} lineHeight={25} bind="itemName" />
    </node>
  );
}

/**
 * The dot on the button is WarehouseView's redPoint, separate from the one of the same name in
 * ItemCell, which belongs to that cell's WareHouseItemCtr.
 */
function Room(): Element {
  return (
    <node y={-326}>
      <label x={-196} w={230} h={40} fit="shrink" align="right" size={27} use={lang('warehosue.tips3')} />
      <label name="labelBoxNum" x={8} w={160} h={44} fit="shrink" align="left" size={32} bind="labelBoxNum" />
      <TextButton
        name="btnAdd"
        label="warehosue.tips6"
        accent="jade"
        x={208}
        w={216}
        h={84}
        click="onBtnShowAddNodeClick"
        bindNode="btnAdd"
      >
        <RedDot x={98} y={32} bindNode="redPoint" />
      </TextButton>
    </node>
  );
}

/** Bags make the ice box larger. */
function Expansion(): Element {
  // The two buttons at the bottom sit on the same spot, so refreshUI in WarehouseView has to keep
  // just one of them active.
  return (
    <Panel
      name="AddHouseNode"
      w={600}
      h={600}
      title="warehosue.tips6"
      close="onBtnCloseAddNodeClick"
      bindNode="addConentNode"
      use={InnerBoard}
    >
      <label y={190} w={500} h={44} fit="shrink" size={30} bind="expansionReason" />
      <rich name="addBagNum" y={140} w={520} h={40} fit="shrink" size={26} bind="addBagNum" />
      <sprite picture="texture/ui/cell" y={2} w={190} h={190} />
      <sprite picture="texture/common/item/ic_baoguo" type="contained" y={16} w={134} h={134} />
      <label
        name="labelMagicNum"
        y={-66}
        w={160}
        h={44}
        fit="shrink"
        size={34}
        {...bright}
        bind="labelMagicNum"
      />
      <TextButton
        name="btnUpContent"
        label="warehosue.tips8"
        accent="jade"
        y={-190}
        w={300}
        h={100}
        click="onBtnAddClick"
        bindNode="btnUpContent"
      />
      <TextButton
        name="btnGotMagic"
        label="warehosue.tips9"
        y={-190}
        w={300}
        h={100}
        click="onBtnGetMagicClick"
        bindNode="btnGetMagic"
      />
    </Panel>
  );
}
