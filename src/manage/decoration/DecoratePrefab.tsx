/*
 * Lays out the style screen: a stage above that shows how a style looks, and a scrolling list of
 * style cards below. The bind names must match fields of DecorateView for the stage and list, and
 * of DecorateItem for the parts of a card, because those classes fill in texts, pictures and
 * visibility. The stage pieces carry no picture here; DecorateView picks one from the name of
 * each.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { DecorateItem } from './DecorateItem';
import { DecorateView } from './DecorateView';

/**
 * Width and height shared by the list's cells and the card itself, so that they agree. Three cards
 * take 3 × 142 + 2 × 10 = 446 of the list's 480 in height; the rest are reached by scrolling.
 */
const card: [number, number] = [600, 142];

/**
 * The stage pieces all bind to showList and so are collected in one array. Their ids are facility
 * ids that become part of a picture path, so a new piece needs a picture for each look.
 */
export function DecoratePrefab(): Element {
  return (
    <PopUpScreen name="DecorateView" use={DecorateView} close="close">
      <Panel title="shoplevel.tips12" w={690} h={1080} close="close">
        <sprite name="showBg" y={244} w={640} h={500} bindNode="showBg">
          <Thing id={20} x={0} y={-176} w={310} h={90} />
          <Thing id={10} x={-222} y={-30} size={180} />
          <Thing id={8} x={2} y={-84} size={170} />
          <Thing id={9} x={222} y={-30} size={180} />
          <Thing id={1} x={-140} y={-92} size={200} />
          <Thing id={7} x={146} y={-92} size={200} />
          <Thing id={11} x={0} y={-180} size={150} />
          <sprite picture="texture/ui/toast" y={216} w={330} h={56}>
            <label name="labelTitle" w={280} h={42} fit="shrink" size={30} {...bright} bind="labelTitle" />
          </sprite>
        </sprite>
        <list
          name="memberList"
          y={-266}
          w={620}
          h={480}
          template={Card}
          cell={card}
          gap={10}
          bind="memberList"
        />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * Give either size for a square or both w and h; with neither, the piece has no measures.
 */
interface ThingProps {
  id: number;
  x: number;
  y: number;
  size?: number;
  w?: number;
  h?: number;
}

/**
 * Size is the default for both sides: 180 gives 180 by 180, while the carpet passes 310 by 90
 * itself.
 */
function Thing({ id, size, w = size, h = size, ...place }: ThingProps): Element {
  return <sprite name={String(id)} type="contained" w={w} h={h} {...place} bindNode="showList" />;
}

/**
 * The lock, worn mark and change button share the place at x 190, which works because DecorateItem
 * shows at most one of them.
 */
function Card(): Element {
  const [w, h] = card;
  return (
    <sprite picture="texture/ui/row" w={w} h={h} use={DecorateItem} click="btn_item">
      <sprite name="icon" type="contained" x={-232} w={100} h={126} bindNode="icon" />
      <label name="cnName" x={-48} y={28} w={230} h={44} fit="shrink" align="left" size={30} bind="cnName" />
      <label
        name="labelDesc"
        x={-48}
        y={-26}
        w={230}
        h={56}
        fit="wrap"
        align="left"
        size={21}
        lineHeight={26}
        color={warm}
        bind="labelDesc"
      />
      <sprite name="lockedNode" picture="texture/icon/lock" x={190} w={70} h={70} bindNode="lockedNode" />
      <label
        name="btnNow"
        x={190}
        w={170}
        h={44}
        fit="shrink"
        size={30}
        color="#3f8a5c"
        bindNode="btnNow"
        use={lang('decorate.tips4')}
      />
      <TextButton
        name="btnChange"
        x={190}
        w={180}
        accent="jade"
        label="decorate.tips5"
        click="btn_change"
        bindNode="btnChange"
      />
      <label
        name="waitNode"
        w={400}
        h={44}
        fit="shrink"
        size={28}
        color="#b9ab9c"
        bindNode="waitNode"
        use={lang('common.tips5')}
      />
      <sprite name="selected" picture="texture/ui/chosen" w={w} h={h} bindNode="selected" active={false} />
    </sprite>
  );
}
