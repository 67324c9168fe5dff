/*
 * Lays out the screen of a timed stage: the field with both places, the row of gear slots, the
 * stage's name, the clock and the speed button. The bind names have to match fields of
 * AdventurePveViewComp or, inside the clock, of Countdown, which fill these nodes with content.
 * Both places are built here, and the view's join leaves one of them active.
 */
import { parts } from '../../account/save/AdventureInfo';
import { TextButton } from '../../core/looks/Button';
import { bright } from '../../core/looks/letters';
import { Ribbon } from '../../core/looks/Panel';
import { SoftCut } from '../../core/looks/SoftCut';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Field, Place } from '../battle/fieldLook';
import { Slot } from '../screens/gear/GearSlotLook';
import { AdventurePveViewComp } from './AdventurePveViewComp';
import { Countdown } from './Countdown';
import { StageSlot } from './StageSlot';

/** The field stands lower than the main one, since less lies below it. */
const lower = -300;

/**
 * The slots are built in the order of parts, and the view finds them by part - 1, so that order
 * must stay. They are 118 apart around the middle of six: part 1 stands at -295, part 6 at 295.
 */
export function AdventurePvePrefab(): Element {
  return (
    <node name="adventurePve" edges={whole} use={[AdventurePveViewComp, SoftCut]}>
      {/* On a higher screen there is more sky. */}
      <node w={750} h={1334} edges={{ bottom: 0 }}>
        <node y={lower}>
          <Field
            place={[<Place name="mine" bindNode="mine" />, <Place name="giantPot" bindNode="giantPot" />]}
          />
        </node>
        <sprite picture="texture/ui/panel" y={-398} w={790} h={400} anchor={[0.5, 1]} blocks />
        <node name="boxRootNode" y={-528}>
          {parts.map((part) => (
            <Slot part={part} slot={StageSlot} x={(part - 3.5) * 118} bind="slots" />
          ))}
        </node>
      </node>
      <Ribbon edges={{ top: 34 }} bindTitle="levelName" />
      <Clock />
      <TextButton name="addSpeedBtn" edges={{ top: 130, right: 22 }} w={110} accent="jade" click="btn_speed">
        <label name="Label" y={4} w={80} h={60} size={34} text="x1" {...bright} bind="speedLabel" />
      </TextButton>
    </node>
  );
}

/** The time that is left; it runs out from right to left, as the monsters come. */
function Clock(): Element {
  // Countdown sets the bar's fill and the icon's x from the same share of time left, so both move
  // together: the icon goes from 180 at the start over -10 at half time to -200 at the end.
  return (
    <node name="countdown" edges={{ top: 150 }} w={400} h={44} use={Countdown} bind="countdown">
      <sprite picture="texture/ui/bar" w={404} h={36}>
        <sprite picture="texture/ui/bar_amber" type="filled" w={392} h={26} bind="proSp" />
      </sprite>
      <label
        name="timeLabel"
        y={-42}
        w={160}
        h={40}
        fit="shrink"
        size={28}
        {...bright}
        ticking
        bind="timeLabel"
      />
      <sprite name="icSp" picture="texture/icon/clock" w={56} h={56} bindNode="icSp" />
    </node>
  );
}
