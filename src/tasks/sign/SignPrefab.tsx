/*
 * Lays out the calendar: two prizes on top, a strip of progress at the left, and a row for each of
 * seven days with a plain and an advert side. It decides nothing itself. The bind and click
 * strings name fields and methods of SignView and, inside a row, of SignItem, so renaming a member
 * there means changing the string here. SignView pairs prizes and days with their data by
 * position, which makes the order of the elements matter.
 */
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { titlePicture } from '../../core/looks/titlePicture';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { SignItem } from './SignItem';
import { dayHeight, SignView } from './SignView';

/**
 * Counted from 0 and placed around the middle one: with rows 160 high, day 0 lies at y = 480, day
 * 3 at 0 and day 6 at -480.
 */
const days = [0, 1, 2, 3, 4, 5, 6];
/**
 * Shared by the headings and the sides of each row, so that both stay in line.
 */
const columns = { normal: -84, super: 242 };

/**
 * The strip's fill hangs by its upper edge at y = 560, half of seven rows, and SignView sets only
 * its height. On the third day that is 400, which ends at y = 160, the middle of the third row. On
 * an eighth day it would be 1200, and the mask cuts it to 1120.
 */
export function SignPrefab(): Element {
  return (
    <PopUpScreen name="SignView" use={SignView} close="close">
      <Panel w={690} h={1160} y={-20} close="close">
        <Prize x={-160} grade="sign.tips10" when="sign.tips12" click="btn_showInfo">
          <sprite picture="texture/icon/info" x={-54} y={42} w={40} h={40} bindNode="info" />
        </Prize>
        <Prize x={160} grade="sign.tips11" when="sign.tips13" />
        <node y={-112} scale={0.75}>
          <Head x={columns.normal} text="sign.tips4" />
          <Head x={columns.super} text="sign.tips5" />
          <mask x={-340} w={24} h={days.length * dayHeight}>
            <cover w={24} h={days.length * dayHeight} color="#d9b27a" />
            <sprite
              name="progress"
              picture="texture/common/white"
              color="#f0a63a"
              w={24}
              anchor={[0.5, 1]}
              y={(days.length * dayHeight) / 2}
              bindNode="progress"
            />
          </mask>
          {days.map((day) => (
            <Day y={(3 - day) * dayHeight} />
          ))}
        </node>
      </Panel>
      <sprite name="title" picture={titlePicture('qiandao_biaoti')} y={556} w={440} h={90} />
    </PopUpScreen>
  );
}

/**
 * Only the first prize has a click and the info sign as its child, because SignView opens the
 * details of the first one alone. `grade` and `when` are keys of the language table.
 */
interface PrizeProps {
  x: number;
  grade: string;
  when: string;
  click?: string;
  children?: Element;
}

/** What beckons from the days to come. */
function Prize({ x, grade, when, click, children }: PrizeProps): Element {
  return (
    <sprite picture="texture/ui/cell_selected" x={x} y={432} w={306} h={140} click={click}>
      <node x={-82}>
        <Cell bind="prizes" />
        {children}
      </node>
      <label x={62} y={22} w={160} h={44} fit="shrink" size={32} color="#d9402f" use={lang(grade)} />
      <label x={62} y={-24} w={160} fit="wrap" size={22} lineHeight={24} use={lang(when)} />
    </sprite>
  );
}

function Head({ x, text }: { x: number; text: string }): Element {
  return <label x={x} y={586} w={310} h={44} fit="shrink" size={32} color={soft} use={lang(text)} />;
}

/**
 * The same name and binding for each row gathers the seven items in signContent. The coloured pill
 * covers the plain one from the day on which SignItem switches it on.
 */
function Day({ y }: { y: number }): Element {
  return (
    <node name="signItem" y={y} w={850} h={dayHeight} use={SignItem} bind="signContent">
      <sprite picture="texture/ui/pill" x={-340} w={150} h={70} />
      <sprite
        name="dayBg"
        picture="texture/ui/pill"
        color="#ffc95a"
        x={-340}
        w={150}
        h={70}
        bindNode="dayBg"
      />
      <label x={-340} w={126} h={46} fit="shrink" size={32} bind="labelDay" />
      <Side name="normal" click="onBtnNormalClick" />
      <Side name="super" click="onBtnSuperClick" />
    </node>
  );
}

/**
 * `name` picks the column and also forms the names of the bound fields, such as normalCell and
 * normalGot. Reward name, tick and button share one place, and SignItem shows exactly one of them.
 * The whole side takes the tap, so one that cannot be claimed yet still gets its answer from
 * SignItem.
 */
function Side({ name, click }: { name: 'normal' | 'super'; click: string }): Element {
  const isSuper = name === 'super';
  return (
    <sprite
      name={name}
      picture={isSuper ? 'texture/ui/cell_selected' : 'texture/ui/row'}
      x={columns[name]}
      w={314}
      h={146}
      click={click}
      eager
    >
      <Cell x={-82} w={122} bind={`${name}Cell`} />
      <label
        x={72}
        w={150}
        h={110}
        fit="shrink"
        size={28}
        lineHeight={32}
        color={soft}
        bind={`${name}Name`}
      />
      <sprite picture="texture/icon/tick" x={74} w={84} h={84} bindNode={`${name}Got`} />
      <sprite
        picture={isSuper ? 'texture/ui/button_amber' : 'texture/ui/button_jade'}
        x={72}
        w={146}
        h={88}
        bindNode={`${name}CanGet`}
      >
        {isSuper ? <sprite picture="texture/icon/video" x={-36} y={4} w={48} h={48} /> : null}
        <label
          x={isSuper ? 24 : 0}
          y={4}
          w={isSuper ? 72 : 120}
          h={50}
          fit="shrink"
          size={33}
          {...bright}
          use={lang('sign.tips9')}
        />
      </sprite>
    </sprite>
  );
}
