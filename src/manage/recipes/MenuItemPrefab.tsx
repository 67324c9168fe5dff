/*
 * Builds the cell that the book's list repeats for each recipe, with MenuItemCtr as its
 * controller. All states are laid over one another in the same card, and the controller switches
 * between them, so the parts for locked recipes and the bubbles start inactive. The strings for
 * bind, bindNode and click must match members of MenuItemCtr.
 */
import { TextButton } from '../../core/looks/Button';
import { LevelStarRow } from '../../core/looks/LevelStars';
import { lang } from '../../core/looks/lang';
import { RedDot } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { MenuItemCtr } from './MenuItemCtr';

/**
 * The list in MenuPrefab states the same 212 by 292 as its cell, so the two have to change
 * together.
 */
const size = { w: 212, h: 292 };

/**
 * The facts sit inside infoNode, so they and their bubbles vanish together for a locked recipe.
 * The research button takes nearly the same place (y -88 against -97), which is free exactly then.
 */
export function MenuItemPrefab(): Element {
  return (
    <node name="menuItem" {...size} use={MenuItemCtr} click="OnItemClick">
      <sprite picture="texture/ui/cell" {...size} />
      <label name="textName" y={102} w={188} fit="wrap" size={20} lineHeight={23} bind="textName" />
      <sprite name="icon" type="contained" y={26} w={116} h={116} bindNode="icon" />
      <LevelStarRow name="starContent" y={-44} size={32} bind="starContent" />
      <node name="infoNode" y={-97} bindNode="infoNode">
        <Fact x={-47} icon="texture/common/item/ic_igold" value="textPrice" click="OnPriceClick" />
        <Fact x={47} icon="texture/icon/clock" value="textTime" click="OnTimeClick" />
        <Meaning name="priceTips" x={-34} text="menu.tips14" />
        <Meaning name="timeTips" x={34} text="menu.tips15" />
      </node>
      <sprite
        name="lockNode"
        picture="texture/ui/cell"
        {...size}
        color="#8d7a68"
        opacity={0.5}
        bindNode="lockNode"
        active={false}
      />
      <sprite
        name="imageLock"
        picture="texture/icon/lock"
        x={62}
        y={-8}
        w={60}
        h={60}
        bindNode="imageLock"
        active={false}
      />
      <TextButton
        name="btnStudy"
        label="guest.tips5"
        accent="jade"
        size={26}
        y={-88}
        w={180}
        h={80}
        click="btn_study"
        bindNode="btnStudy"
        active={false}
      />
      <RedDot x={92} y={130} bindNode="redPoint" />
    </node>
  );
}

/**
 * Here value and click are names of MenuItemCtr members: the label to fill and the method to call.
 */
interface FactProps {
  x: number;
  icon: string;
  value: string;
  click: string;
}

/**
 * The touch area is 92 by 80, taller than the painted 90 by 46, so that it is easier to hit. At x
 * -47 and 47 the two areas span -93 to -1 and 1 to 93 and never overlap.
 */
function Fact({ x, icon, value, click }: FactProps): Element {
  return (
    <node x={x} w={92} h={80} click={click}>
      <sprite picture="texture/ui/inset" color="#efdcc3" w={90} h={46} />
      <sprite picture={icon} type="contained" x={-26} w={34} h={34} />
      <label x={17} w={50} h={34} fit="shrink" size={24} bind={value} />
    </node>
  );
}

/**
 * The name is also the field that the node is bound to, so it must be priceTips or timeTips. It
 * starts hidden and is toggled by the controller's explain.
 */
function Meaning({ name, x, text }: { name: string; x: number; text: string }): Element {
  return (
    <sprite
      name={name}
      picture="texture/ui/bubble"
      x={x}
      y={56}
      w={130}
      h={70}
      bindNode={name}
      active={false}
    >
      <label y={8} w={106} h={34} fit="shrink" size={23} use={lang(text)} />
    </sprite>
  );
}
