/*
 * Builds the entry screens of both ladders from one layout, differing in screen class, line,
 * picture and ticket icon. The upper panel starts the next stage, the lower one collects the last
 * won stage again for a ticket. StageEntry fills the bound nodes and hides a panel that has no
 * stage.
 */
import { BoundLabel } from '../../account/BoundLabel';
import { type Accent, TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element, type Prefab } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { PvpJuguoRoot } from './PvpJuguoRoot';
import { PvpKuangdongRoot } from './PvpKuangdongRoot';
import { type StageEntry, StagePanel } from './StageEntry';
import { giantPot, mine, type StageLine } from './stageLines';
import { Vista } from './Vista';

/** As many as the richest stage pays. */
const rewardCells = [0, 1, 2];

/**
 * Returns a function, so the tree is built when the prefab is called and not on import. The
 * panels' tops at 278 and 520 lie 242 apart, the same as panelHeight in StageEntry, which shortens
 * the paper by that much when a panel is missing; change them together. The icon comes from
 * ticket, but the amount shown from line.ticket.
 */
const entry =
  (
    name: string,
    use: new () => StageEntry,
    line: StageLine,
    place: 'mine' | 'giantPot',
    ticket: string,
  ): Prefab =>
  () => (
    <PopUpScreen name={name} use={use} close="close">
      <Panel w={690} h={800} title={line.title} close="close" bindNode="paper">
        <Vista place={place} edges={{ top: 46 }} h={220} />
        <sprite
          name="tipsBg"
          picture="texture/ui/pill"
          edges={{ top: 196 }}
          w={560}
          h={52}
          bindNode="buffNode"
        >
          <label name="Label" w={510} h={40} fit="shrink" size={26} bind="buffLabel" />
        </sprite>
        <Stage name="tiaozhanNode" bind="tiaozhanNode" edges={{ top: 278 }}>
          <Action click="btn_start" label="adventure.challenge" accent="red" y={-22} />
        </Stage>
        <Stage name="saodangNode" bind="saodangNode" edges={{ top: 520 }}>
          <Action click="btn_sangdang" label="pvp.saodang" accent="blue" y={-56} />
          <sprite picture={`texture/icon/${ticket}`} x={152} y={42} w={56} h={56} />
          <label
            name="ticket"
            x={228}
            y={42}
            w={80}
            h={44}
            fit="shrink"
            align="left"
            size={34}
            use={component(BoundLabel, { path: `Account.${line.ticket}` })}
          />
          <label
            x={196}
            y={8}
            w={200}
            h={30}
            fit="shrink"
            size={20}
            color={soft}
            use={lang('adventure.freeContTips')}
          />
        </Stage>
      </Panel>
    </PopUpScreen>
  );

/**
 * The cells are 118 wide and 126 apart, at -236, -110 and 16, so the last ends at 75, short of the
 * button that begins at 91. What rest holds is spread last and wins over the size set here.
 */
function Stage({ children, ...rest }: NodeProps & { children: Element | Element[] }): Element {
  return (
    <sprite picture="texture/ui/inset" w={630} h={230} use={StagePanel} {...rest}>
      <label name="nameLabel" x={-110} y={82} w={370} h={48} fit="shrink" size={32} bind="nameLabel" />
      {rewardCells.map((i) => (
        <Cell x={-236 + i * 126} y={-22} w={118} bind="rewardRoot" />
      ))}
      {children}
    </sprite>
  );
}

/**
 * The click name doubles as the node's name and must be a method of StageEntry.
 */
const Action = (props: { click: string; label: string; accent: Accent; y: number }) => (
  <TextButton name={props.click} x={196} w={210} single {...props} />
);

/**
 * The first argument names the root node, the second is the screen class put on it.
 */
export const PvpKuangdongPrefab = entry('PvpKuangdongRoot', PvpKuangdongRoot, mine, 'mine', 'mineTicket');
export const PvpJuguoPrefab = entry('PvpJuguoRoot', PvpJuguoRoot, giantPot, 'giantPot', 'giantPot');
