/*
 * Builds the window that introduces a new guest: picture, name, description and the dishes he
 * loves. `GuestUnlockView` fills it when it is opened. The button at the bottom calls the view's
 * `close`, which may go on to start the research lesson.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { warm } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { GuestUnlockView } from './GuestUnlockView';

/**
 * Six cells of 82 with five gaps of 6 take 522 of the inset's 548. The view hides cells without a
 * dish, and a seventh dish would have no cell.
 */
const mostDishes = 6;

/**
 * The cells collect in `wareList` in order, and the view paints the picture on `cell.children[0]`,
 * so the icon must remain the first child of its cell.
 */
export function GuestUnlockPrefab(): Element {
  return (
    <PopUpScreen name="GuestUnlockView" use={GuestUnlockView} close="close">
      <Panel title="guest.tips10" w={620} h={860}>
        <sprite picture="texture/effect/rays" y={210} w={400} h={400} color="#ffdf9e" use={Turning} />
        <sprite name="guestIcon" type="contained" y={226} w={320} h={320} bindNode="guestIcon" />
        <label name="labelName" y={40} w={500} h={52} fit="shrink" size={40} bind="labelName" />
        <label
          name="labelDesc"
          y={-34}
          w={520}
          h={84}
          fit="wrap"
          size={24}
          lineHeight={32}
          color={warm}
          bind="labelDesc"
        />
        <sprite picture="texture/ui/inset" y={-178} w={548} h={164}>
          <label y={54} w={480} h={32} fit="shrink" size={24} use={lang('guest.tips4')} />
          <layout y={-20} gap={6}>
            {Array.from({ length: mostDishes }, () => (
              <sprite picture="texture/ui/cell" w={82} h={82} bindNode="wareList">
                <sprite name="icon" type="contained" w={64} h={64} />
              </sprite>
            ))}
          </layout>
        </sprite>
        <TextButton
          name="btnGet"
          label="common.common_prompt_ok"
          accent="jade"
          y={-330}
          w={260}
          h={92}
          click="close"
        />
      </Panel>
    </PopUpScreen>
  );
}
