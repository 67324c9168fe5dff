/*
 * Builds the pop-up that lists the contests, one row each. A tap sends the row's index as text to
 * onListSelected in PvpRootView, which looks up the screen to open by it.
 */
import { lang } from '../../core/looks/lang';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { PvpRootView } from './PvpRootView';
import { Vista } from './Vista';

interface Contest {
  title: string;
  icon: string;
  place: 'mine' | 'giantPot' | 'meadow';
  lift: number;
  /** Not there yet. */
  isClosed?: boolean;
}

/**
 * The order is shared with the list of screens in PvpRootView: moving a row here means moving its
 * screen there. The closed row comes last and has no screen in that list.
 */
const contests: readonly Contest[] = [
  { title: 'pvp.root1', icon: 'pickaxe', place: 'mine', lift: -16 },
  { title: 'pvp.root2', icon: 'giantPot', place: 'giantPot', lift: 10 },
  { title: 'pvp.root3', icon: 'trophy', place: 'meadow', lift: 84 },
  { title: 'pvp.root4', icon: 'lock', place: 'mine', lift: 84, isClosed: true },
];

export function PvpRootPrefab(): Element {
  return (
    <PopUpScreen name="PvpRootView" use={PvpRootView} close="close">
      <Panel w={690} h={960} title="adventure.challenge" close="close">
        {contests.map((contest, i) => (
          <Row contest={contest} index={i} />
        ))}
      </Panel>
    </PopUpScreen>
  );
}

/**
 * Rows are 200 high and 216 apart, which leaves a gap of 16: they stand at 316, 100, -116 and
 * -332. A closed row gets no click handler, so its index is never sent, and its picture turns
 * gray.
 */
function Row({ contest, index }: { contest: Contest; index: number }): Element {
  const { title, icon, place, lift, isClosed = false } = contest;
  return (
    <node
      name={`contest${index}`}
      y={316 - index * 216}
      w={630}
      h={200}
      click={isClosed ? undefined : 'onListSelected'}
      clickData={String(index)}
    >
      <Vista place={place} lift={lift} grayscale={isClosed} />
      <sprite picture="texture/ui/pill" x={-86} y={-50} w={400} h={66} />
      <sprite picture={`texture/icon/${icon}`} x={-250} y={-42} w={104} h={104} />
      <label
        name="nameLabel"
        x={-42}
        y={-50}
        w={290}
        h={50}
        fit="shrink"
        align="left"
        size={34}
        use={lang(title)}
      />
    </node>
  );
}
