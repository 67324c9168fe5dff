/*
 * Builds the pop-up of the activities: a row of tabs on top, a panel for each activity below, and
 * a sleeping pet for when none runs. The bind names fill the lists of ActivityView, which finds a
 * tab, a panel or a time label by the number of its activity less one, so tabs and parts must both
 * stand in the order of Activity. A tap on a tab goes to the view's btn_tag, which shows the
 * matching panel.
 */
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { SleepingPet } from '../../core/looks/SleepingPet';
import { TabButton, TabLine } from '../../core/looks/TabButton';
import { titlePicture } from '../../core/looks/titlePicture';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { ActivityNavCtr } from './ActivityNavCtr';
import { ActivityView } from './ActivityView';
import { Activity } from './activities';
import { titles } from './faces';
import { GamePassPanel } from './gamePass/GamePassPanel';
import { SevenDaysPanel } from './sevenDays/SevenDaysPanel';
import { TopUpPanel } from './topUp/TopUpPanel';

export function ActivityPrefab(): Element {
  return (
    <PopUpScreen name="ActivityView" use={ActivityView} close="close">
      <Panel w={700} h={1180} y={-20} close="close">
        <TabLine y={466} w={660} />
        <layout x={-28} y={508} gap={6}>
          <Tab activity={Activity.GamePass} title="activity.tips3" />
          <Tab activity={Activity.TopUp} title="activity.tips1" />
          <Tab activity={Activity.SevenDays} title="activity.tips2" />
        </layout>
        <Part activity={Activity.GamePass}>
          <GamePassPanel />
        </Part>
        <Part activity={Activity.TopUp}>
          <TopUpPanel />
        </Part>
        <Part activity={Activity.SevenDays}>
          <SevenDaysPanel />
        </Part>
        <SleepingPet name="empty" text="activity.none" bindNode="empty" />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The number goes in twice: as index for ActivityNavCtr, which the view compares with its choice,
 * and as text in clickData, which btn_tag turns back with Number.
 */
function Tab({ activity, title }: { activity: Activity; title: string }): Element {
  return (
    <TabButton
      name={`activityTab${activity}`}
      title={title}
      selected="selected"
      dot="redpoint"
      use={component(ActivityNavCtr, { index: activity })}
      bind="tabs"
      click="btn_tag"
      clickData={String(activity)}
    />
  );
}

/** What all activities have: a title, and an end. */
function Part({ activity, children }: { activity: Activity; children: Element }): Element {
  // Panels start inactive; refreshTagShow in ActivityView wakes the chosen one.
  return (
    <node bindNode="panels" active={false}>
      <sprite picture={titlePicture(titles[activity])} y={412} w={440} h={90} />
      <label y={350} w={420} h={32} fit="shrink" size={24} color={soft} ticking bind="times" />
      {children}
    </node>
  );
}
