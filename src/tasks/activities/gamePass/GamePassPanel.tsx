/*
 * Lays out the game pass: the current level on top, the list of levels in the middle and the extra
 * box at the bottom. The names in bind and click belong to the component of the node around them:
 * GamePassPanelCtr for the panel, GamePassItem for a row of the list, GiftItem for the buy button.
 * So lvNum in the head and lvNum in a row are two different fields. The controller sets the number
 * of rows and hands each its level.
 */
import { TextButton } from '../../../core/looks/Button';
import { bright } from '../../../core/looks/letters';
import { Bar } from '../../../core/looks/Marks';
import { Box } from '../../../core/looks/RewardBox';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { GiftItem } from '../../../store/cards/GiftItem';
import { GamePassItem } from './GamePassItem';
import { GamePassPanelCtr } from './GamePassPanelCtr';
import { PassReward } from './PassCell';

/**
 * Width and height of a row, shared by the list's cells and Level. The strips of the track are as
 * high as a row, so those of neighbouring levels join into one line.
 */
const row: [number, number] = [624, 132];

export function GamePassPanel(): Element {
  return (
    <node use={GamePassPanelCtr}>
      <Head />
      <list name="txzView" y={-104} w={row[0]} h={620} template={Level} cell={row} bind="txzView" />
      <ExtraBox />
    </node>
  );
}

/** The level that is worked at, and the pass itself. */
function Head(): Element {
  return (
    <sprite picture="texture/ui/inset" y={268} w={624} h={110}>
      <sprite picture="texture/common/item/icon_reward30" x={-256} w={90} h={90} />
      <label x={-256} y={-4} w={60} h={44} fit="shrink" size={34} {...bright} bind="lvNum" />
      <Bar x={-86} w={230} h={38} fill="proBar">
        <label w={200} h={32} fit="shrink" size={24} {...bright} bind="proLabel" />
      </Bar>
      <sprite
        name="btn_info"
        picture="texture/icon/info"
        x={74}
        w={80}
        h={80}
        type="contained"
        click="btn_info"
      />
      <node x={208} use={component(GiftItem, { giftId: 1301 })}>
        <TextButton
          name="payBtn"
          w={182}
          accent="leaf"
          click="btn_pay"
          single
          bindNode="payBtn"
          bindLabel="priceLabel"
        />
      </node>
    </sprite>
  );
}

function Level(): Element {
  // The bar fills from the top, so at 0.5 it covers 66 of the 132 and ends at the middle, where
  // the level's mark sits: that is a level just reached, and 1 is one already passed. The two
  // payItems bind from left to right, and GamePassItem hides one that has no reward. The state
  // text and the button share a place; refreshShow empties the text while the button shows.
  const [w, h] = row;
  return (
    <node name="passLevel" w={w} h={h} use={GamePassItem}>
      <sprite picture="texture/common/white" color="#d9b27a" x={-276} w={14} h={h} />
      <sprite
        picture="texture/common/white"
        color="#f0a63a"
        type="filled"
        fillFrom="top"
        x={-276}
        w={14}
        h={h}
        bind="bar"
      />
      <sprite picture="texture/ui/pill" x={-276} w={66} h={54} />
      <sprite picture="texture/ui/pill" color="#ffc95a" x={-276} w={66} h={54} bindNode="reached" />
      <label x={-276} w={52} h={40} fit="shrink" size={28} bind="lvNum" />
      <sprite picture="texture/ui/row" x={-166} w={124} h={122}>
        <PassReward y={3} bind="freeItem" />
      </sprite>
      <sprite picture="texture/ui/cell_selected" x={14} w={226} h={122} click="btn_maskClick">
        <PassReward x={-52} bind="payItems" />
        <PassReward x={52} bind="payItems" />
      </sprite>
      <label x={220} w={160} h={40} fit="shrink" size={24} color="#b59a7c" bind="state" />
      <TextButton
        name="btnGet"
        x={220}
        w={166}
        label="activity.tips12"
        bindNode="btnGet"
        click="btn_click"
        eager
      />
    </node>
  );
}

/** What experience is good for beyond the last level. */
function ExtraBox(): Element {
  // The bar, the numbers and the state of the box are set by refreshTxzUI in GamePassPanelCtr.
  return (
    <sprite picture="texture/ui/inset" y={-488} w={624} h={128}>
      <Box name="otherReward" x={-246} w={100} bind="box" click="btn_txz_boxClick" />
      <label x={46} y={26} w={450} size={21} lineHeight={24} fit="wrap" bind="boxDesc" />
      <Bar x={0} y={-32} w={350} h={34} color="jade" fill="boxBar">
        <label w={300} h={28} fit="shrink" size={22} {...bright} bind="boxLabel" />
      </Bar>
      <label x={236} y={-32} w={90} h={34} fit="shrink" size={26} bind="boxNum" />
    </sprite>
  );
}
