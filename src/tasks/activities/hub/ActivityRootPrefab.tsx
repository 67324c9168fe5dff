/*
 * Builds the pop-up that lists the activities, one Entry for each. The parts of the entries are
 * bound into the lists of ActivityRootView, which decides what is visible and fills in the times.
 * A tap sends the activity's number as text to btn_open.
 */
import { RedDot } from '../../../core/looks/Marks';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import { SleepingPet } from '../../../core/looks/SleepingPet';
import { titlePicture } from '../../../core/looks/titlePicture';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { Activity } from '../activities';
import { titles } from '../faces';
import { ActivityRootView } from './ActivityRootView';

/**
 * The entries must stand in the order of their activity numbers, because the view finds an
 * activity's parts at its number less one.
 */
export function ActivityRootPrefab(): Element {
  return (
    <PopUpScreen name="ActivityRootView" use={ActivityRootView} close="btn_close">
      <Panel w={640} h={760} title="home.tips18" close="btn_close">
        <layout direction="column" gap={16} y={-16}>
          <Entry activity={Activity.GamePass} icon="texture/common/item/icon_reward30" paper="#ffd0b8" />
          <Entry activity={Activity.TopUp} icon="texture/giftIcon/gift_204" paper="#ffe79c" />
          <Entry activity={Activity.SevenDays} icon="texture/icon/gift" paper="#c9ead9" />
        </layout>
        <SleepingPet name="empty" text="activity.none" bindNode="empty" />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The same bind names recur in each Entry and so add up to lists. Every Entry has to supply one
 * node, one label and one dot, or the later places in the three lists no longer belong together.
 */
function Entry({ activity, icon, paper }: { activity: Activity; icon: string; paper: string }): Element {
  return (
    <sprite
      name={`activity${activity}`}
      picture="texture/ui/cell"
      color={paper}
      w={570}
      h={196}
      bindNode="entries"
      click="btn_open"
      clickData={String(activity)}
    >
      <sprite picture={icon} type="contained" x={-196} w={148} h={148} />
      <sprite picture={titlePicture(titles[activity])} x={78} y={24} w={370} h={76} />
      <label x={78} y={-48} w={360} h={36} fit="shrink" size={26} ticking bind="times" />
      <RedDot x={268} y={80} w={38} h={38} bindNode="redPoints" />
    </sprite>
  );
}
