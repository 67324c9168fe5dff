/*
 * Lays out the popup of a won fight: turning rays, an animation that plays once, the hero, and two
 * offers beneath each other. The upper row is taken with a plain button, the lower with an advert.
 * AdventureSuccessView fills both rows and answers both buttons.
 */
import { AdvertButton } from '../../../core/looks/AdvertButton';
import { TextButton } from '../../../core/looks/Button';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import { Turning } from '../../../core/looks/Turning';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureSuccessView } from './AdventureSuccessView';
import { HeroFigure } from './HeroFigure';
import { Rewards } from './RewardRow';

/**
 * No `close` is given here, unlike in the popup of a defeat: the view's two buttons each take a
 * reward, and taking it is what ends the fight. `btnAd` is bound as a node so that the guide can
 * point at it.
 */
export function AdventureSuccessPrefab(): Element {
  return (
    <PopUpScreen name="AdventureSuccessView" use={AdventureSuccessView}>
      <node y={-70}>
        <sprite picture="texture/effect/rays" color="#ffd978" y={430} scale={2.6} use={Turning} />
        <skeleton
          y={430}
          scale={1.2}
          figure="spine/effect/success/success"
          animation="animation"
          loop={false}
        />
        <skeleton y={342} scale={1.5} use={HeroFigure} />
        <Panel title="adventure.success" w={690} h={710}>
          <Rewards y={186} bind="normalMemberList" />
          <TextButton name="btn_get" label="guestEvent.tips2" accent="jade" y={58} w={240} click="btn_get" />
          <sprite picture="texture/ui/cell_selected" y={-170} w={630} h={334}>
            <Rewards y={66} bind="adMemberList" />
            <AdvertButton
              name="btn_AdGet"
              label="guestEvent.tips2"
              y={-114}
              w={260}
              click="btn_AdGet"
              bindNode="btnAd"
            />
          </sprite>
        </Panel>
      </node>
    </PopUpScreen>
  );
}
