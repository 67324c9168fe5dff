/*
 * Builds the hero's page as a node tree driven by AvatarTab. Names in `bind` and `bindNode` match
 * fields of that component and names in `click` match its methods, so renaming one side needs the
 * other changed too. The root's own bind, `avatarNode`, belongs to ShopLevelView, which switches
 * the page on and calls refreshAvatar. The small functions below split the tree into the hero's
 * strength, the silk counter and the two boxes of bonuses.
 */
import { BoundLabel } from '../../account/BoundLabel';
import { DropType } from '../../core/enums/DropType';
import { TextButton } from '../../core/looks/Button';
import { Landing } from '../../core/looks/Landing';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { Ribbon } from '../../core/looks/Panel';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { PriceButton } from '../../goods/Price';
import { AvatarTab } from './AvatarTab';
import { SkinCellPrefab, skinCell } from './SkinCell';

/**
 * Top to bottom: the selected skin beside the strength box, its bonuses, the list of skins, and
 * one place for a button.
 */
export function AvatarPage(): Element {
  // Three buttons share this place and width. They can overlap because refreshAvatar activates at
  // most one: change for an owned skin that is not worn, pay for one sold for silk, go for one
  // found elsewhere. The skin in use gets none.
  const button = { y: -408, w: 300 };
  return (
    <node name="avatarNode" use={AvatarTab} bind="avatarNode">
      <Ribbon y={486} title="shoplevel.zhujue" />
      <sprite picture="texture/ShopLevelView/courtyard" y={286} w={620} h={290} />
      <skeleton name="avatarShowSp" x={-145} y={180} scale={1.45} bind="avatarShowSp" />
      <label x={-145} y={166} w={240} h={36} fit="shrink" size={28} {...bright} bind="skinName" />
      <Strength />
      <Silk />
      <Bonus x={-157} title="shoplevel.useSkill" labels="skillAddBg" count={1} />
      <Bonus x={157} title="shoplevel.skinAdd" labels="skinAddBg" count={2} />
      <list
        name="avatar_memberList"
        y={-186}
        w={620}
        h={300}
        template={SkinCellPrefab}
        cell={skinCell}
        columns={5}
        gap={5}
        bind="avatar_memberList"
      />
      <TextButton
        name="changeBtn"
        {...button}
        accent="jade"
        label="decorate.tips5"
        click="btn_avatar_change"
        bindNode="changeBtn"
      />
      <TextButton name="goBtn" {...button} label="menuInfo.tips3" click="btn_avatar_go" bindNode="goBtn" />
      <PriceButton name="payBtn" {...button} click="btn_avatar_pay" single bindNode="payBtn" bind="price" />
    </node>
  );
}

/** How strong the hero is now, whatever is being looked at. */
function Strength(): Element {
  // Two totals and one skill text, which refreshAvatar fills from the rules and from the worn
  // skin. Picking another skin in the list therefore leaves this box as it was, while the boxes
  // below follow the selection.
  return (
    <sprite name="attBg" picture="texture/ui/row" x={140} y={278} w={300} h={236}>
      <label
        x={-26}
        y={88}
        w={220}
        h={32}
        fit="shrink"
        size={24}
        color={warm}
        use={lang('equipAtt.attTitle1')}
      />
      <sprite picture="texture/icon/info" x={116} y={84} w={54} h={54} />
      <node name="helpBtn" x={106} y={76} w={90} h={84} click="btn_avatar_help" />
      <Total y={50} label="equipAtt.att1" value="fightAtt" />
      <Total y={16} label="equipAtt.att2" value="hpAtt" />
      <label y={-26} w={260} h={30} fit="shrink" size={22} color={warm} use={lang('shoplevel.nowSkill')} />
      <label y={-70} w={268} h={56} fit="wrap" size={21} lineHeight={26} bind="skillLabel" />
    </sprite>
  );
}

/**
 * `value` names the row's node and also the field that gets the number, so it has to be a Label
 * field of AvatarTab, here `fightAtt` or `hpAtt`. `label` is a language key.
 */
function Total({ y, label, value }: { y: number; label: string; value: string }): Element {
  return (
    <node name={value} y={y}>
      <label x={-68} w={124} h={32} fit="shrink" align="left" size={24} use={lang(label)} />
      <label name="numLabel" x={62} w={130} h={32} fit="shrink" align="right" size={24} bind={value} />
    </node>
  );
}

/**
 * The amount comes through BoundLabel by its path, so refreshAvatar has no line for it. The click
 * sits on the whole pill, and the plus is just a picture on it.
 */
function Silk(): Element {
  return (
    <sprite picture="texture/ui/pill" x={-214} y={398} w={170} h={50} click="btn_supplySichou">
      <sprite
        picture="texture/common/item/sichou"
        x={-66}
        w={52}
        h={52}
        use={component(Landing, { kind: DropType.silk })}
      />
      <label
        x={2}
        w={84}
        h={36}
        fit="shrink"
        size={26}
        use={component(BoundLabel, { path: 'Account.silk', kind: DropType.silk })}
      />
      <sprite picture="texture/icon/plus" x={64} w={38} h={38} />
    </sprite>
  );
}

/**
 * Every line made here carries the same bind name. With a count of 2 the field has to be an array,
 * as `skinAddBg` is; with a count of 1 a plain Label such as `skillAddBg` will do.
 */
function Bonus({
  x,
  title,
  labels,
  count,
}: {
  x: number;
  title: string;
  /**
   * Name of the AvatarTab field that receives the lines, not a text or a language key.
   */
  labels: string;
  count: number;
}): Element {
  // The height of a line depends on the count so that the column fits the box of 150: two lines
  // take 56 + 2 + 56 = 114, while a single one may use 80, room for three rows of 26.
  return (
    <sprite picture="texture/ui/inset" x={x} y={54} w={304} h={150}>
      <label y={52} w={284} h={32} fit="shrink" size={22} color={warm} use={lang(title)} />
      <layout direction="column" y={-16} gap={2}>
        {Array.from({ length: count }, () => (
          <label w={280} h={count > 1 ? 56 : 80} fit="wrap" size={21} lineHeight={26} bind={labels} />
        ))}
      </layout>
    </sprite>
  );
}
