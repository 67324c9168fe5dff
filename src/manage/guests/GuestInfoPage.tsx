/*
 * Builds the node tree of one guest's page inside the guest book: portrait, friendship, six dishes
 * and three stories. The tree carries layout and binding names but no guest data. `GuestView`
 * holds the root as its `infoNode`, switches it on and hands it a guest through `SetData`. Names
 * bound inside a dish or a story belong to the component on that node, which is why `icon` and
 * `labelName` can appear both in the portrait and in a dish without clashing.
 */
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar, RedDot } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { Box } from '../../core/looks/RewardBox';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { GuestInfo } from './GuestInfo';
import { LoveWareItem } from './LoveWareItem';
import { StoryItem } from './StoryItem';

/**
 * The root starts inactive because the book opens on its main board. `GuestView.close` reads this
 * node's `active` flag to tell whether a guest's page is open, so the flag is state and not just
 * looks.
 */
export function GuestInfoPage(): Element {
  // Dishes fill two columns row by row: index 3 is odd, so x is 162, and its row is 1, so y is 48
  // - 102 = -54. The pitch of 102 leaves 8 between dishes 94 high.
  return (
    <node name="infoNode" y={-20} use={[GuestInfo, InnerBoard]} bind="infoNode" active={false}>
      <Panel title="guest.tips1" w={700} h={1130} close="close">
        <Portrait />
        <Friendship />
        <Heading y={120} text="guest.tips4" />
        <node>
          {[0, 1, 2, 3, 4, 5].map((i) => (
            <Dish x={i % 2 ? 162 : -162} y={48 - Math.floor(i / 2) * 102} />
          ))}
        </node>
        <Heading y={-246} text="guest.tips7" />
        <node>
          {[-216, 0, 216].map((x) => (
            <Story x={x} y={-366} />
          ))}
        </node>
      </Panel>
    </node>
  );
}

/**
 * `text` is a language key, not the words themselves; `lang` turns it into something the label
 * uses, so the heading needs no binding.
 */
function Heading({ y, text }: { y: number; text: string }): Element {
  return <label y={y} w={600} h={36} fit="shrink" size={27} color="#b4572f" use={lang(text)} />;
}

/**
 * The name is centred on x 106 and 400 wide, so its left edge is at -94, the very x at which the
 * description is anchored. The description hangs from its top left corner and grows downwards, so
 * a long text does not run up into the name.
 */
function Portrait(): Element {
  return (
    <node y={394}>
      <sprite picture="texture/ui/cell" x={-214} w={210} h={220} />
      <sprite name="icon" type="contained" x={-214} w={200} h={200} bindNode="icon" />
      <label
        name="labelName"
        x={106}
        y={80}
        w={400}
        h={50}
        fit="shrink"
        align="left"
        size={38}
        bind="labelName"
      />
      <label
        name="labelDesc"
        x={-94}
        y={44}
        w={400}
        anchor={[0, 1]}
        fit="wrap"
        align="left"
        size={24}
        lineHeight={33}
        color={soft}
        bind="labelDesc"
      />
    </node>
  );
}

/**
 * The level description and the bar share x -12 and width 390, which puts both between -207 and
 * 183; the box begins at 194. The click sits on the node around the box, so the reward icon and
 * its amount lie within the same tap area.
 */
function Friendship(): Element {
  return (
    <sprite picture="texture/ui/inset" y={208} w={640} h={112}>
      <sprite picture="texture/common/item/ic_iaixin" type="contained" x={-262} w={84} h={84}>
        <label y={3} w={60} h={44} fit="shrink" size={34} {...bright} bind="labelLevel" />
      </sprite>
      <label
        name="labelLevelDesc"
        x={-12}
        y={26}
        w={390}
        h={36}
        fit="shrink"
        align="left"
        size={27}
        bind="labelLevelDesc"
      />
      <Bar x={-12} y={-20} w={390} h={36} color="red" fill="progress">
        <label name="labelExp" y={1} w={330} h={30} fit="shrink" size={23} {...bright} bind="labelExp" />
      </Bar>
      <node name="btnBox" x={254} w={120} h={112} click="onBtnBoxClick" eager>
        <Box y={10} w={86} bind="box" />
        <sprite
          picture="texture/common/item/shishengganxiang"
          type="contained"
          x={-24}
          y={-34}
          w={40}
          h={40}
        />
        <label
          x={22}
          y={-34}
          w={60}
          h={32}
          fit="shrink"
          align="left"
          size={25}
          {...bright}
          bind="labelReward"
        />
      </node>
    </sprite>
  );
}

/**
 * The six dishes share the binding name `foodContent` and differ in position alone. The bubble
 * starts hidden and is toggled by `LoveWareItem.onItemClick`. It reaches from 29 to 95 above the
 * dish's centre, past the dish's own top edge at 47, so in the lower rows it covers part of the
 * dish above.
 */
function Dish({ x, y }: { x: number; y: number }): Element {
  return (
    <node
      name="loveWare"
      x={x}
      y={y}
      w={314}
      h={94}
      use={LoveWareItem}
      bind="foodContent"
      click="onItemClick"
    >
      <sprite picture="texture/ui/row" w={314} h={94} />
      <sprite name="icon" type="contained" x={-108} w={76} h={76} bindNode="icon" />
      <label
        name="labelName"
        x={-64}
        w={128}
        anchor={[0, 0.5]}
        fit="wrap"
        align="left"
        size={21}
        lineHeight={25}
        bind="labelName"
      />
      <sprite
        name="lockedNode"
        picture="texture/icon/lock"
        x={-78}
        y={-24}
        w={36}
        h={36}
        bindNode="lockedNode"
      />
      <node name="btnStudy" x={112} w={88} h={88} click="onBtnStudyClick" bindNode="btnStudy">
        <sprite picture="texture/ui/round_jade" w={72} h={75} />
        <sprite picture="texture/icon/magnifier" type="contained" y={3} w={44} h={44} />
      </node>
      <sprite
        name="tipsNode"
        picture="texture/ui/bubble"
        x={-90}
        y={62}
        w={130}
        h={66}
        bindNode="tipsNode"
        active={false}
      >
        <label y={8} w={108} h={34} fit="shrink" size={23} bind="labelKind" />
      </sprite>
    </node>
  );
}

/**
 * The lock's cover has the full size of the story, 204 by 180, and dims what was placed before it.
 * The tick and the red dot come after `lockNode`, so they stay outside the cover and can be
 * switched without regard to the lock.
 */
function Story({ x, y }: { x: number; y: number }): Element {
  return (
    <node name="story" x={x} y={y} w={204} h={180} use={StoryItem} bind="btnStoryList" click="onItemClick">
      <sprite picture="texture/ui/cell" w={204} h={180} />
      <sprite picture="texture/icon/story" type="contained" y={34} w={80} h={80} />
      <label name="labelDesc" y={-44} w={180} fit="wrap" size={22} lineHeight={26} bind="labelDesc" />
      <node name="lockNode" bindNode="lockNode">
        <sprite picture="texture/ui/cell" w={204} h={180} color="#8d7a68" opacity={0.55} />
        <sprite picture="texture/icon/lock" y={14} w={60} h={60} />
        <sprite picture="texture/common/item/ic_iaixin" type="contained" x={-22} y={-50} w={44} h={44} />
        <label x={22} y={-50} w={40} h={40} fit="shrink" size={32} {...bright} bind="labelLevel" />
      </node>
      <sprite name="getNode" picture="texture/icon/tick" x={72} y={62} w={52} h={52} bindNode="getNode" />
      <RedDot x={88} y={76} bindNode="redPoint" />
    </node>
  );
}
