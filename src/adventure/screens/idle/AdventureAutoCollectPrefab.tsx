/*
 * Builds the pop-up that starts automatic collecting, with a text and two buttons that
 * AdventureAutoCollectView fills and switches by their bound names.
 */
import { AdvertButton } from '../../../core/looks/AdvertButton';
import { TextButton } from '../../../core/looks/Button';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureAutoCollectView } from './AdventureAutoCollectView';

export function AdventureAutoCollectPrefab(): Element {
  // One place for both buttons, since the view shows either the free start or the advert, never
  // both. A change here moves them together, so the player finds the button at the same spot in
  // either case.
  const place = { y: -160, w: 300, h: 92 };
  return (
    <PopUpScreen name="AdventureAutoCollectView" use={AdventureAutoCollectView} close="close">
      <Panel title="adventure.autoCollectTitle" w={580} h={500} close="close">
        <skeleton y={70} scale={1.6} figure="spine/effect/idleBox/idleBox" animation="reward3" />
        <label y={-50} w={500} h={110} fit="wrap" size={26} lineHeight={36} bind="desc" />
        <TextButton
          name="btnOpen"
          label="adventure.autoCollectStart"
          {...place}
          click="btn_star"
          bindNode="startBtn"
        />
        <AdvertButton name="btnAd" label="adventure.adOpen" {...place} click="btn_ad" bindNode="adBtn" />
      </Panel>
    </PopUpScreen>
  );
}
