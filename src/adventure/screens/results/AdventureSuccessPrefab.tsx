import { AdvertButton } from '../../../core/looks/AdvertButton';
import { TextButton } from '../../../core/looks/Button';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import { Turning } from '../../../core/looks/Turning';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureSuccessView } from './AdventureSuccessView';
import { HeroFigure } from './HeroFigure';
import { Rewards } from './RewardRow';

export function AdventureSuccessPrefab(): Element {
  return (
    <PopUpScreen name="AdventureSuccessView" use={AdventureSuccessView}>
      <node y={-70}>
        <sprite picture="texture/effect/rays" color="#ffd978" y={400} scale={2.6} use={Turning} />
        <skeleton
          y={400}
          scale={1.2}
          figure="spine/effect/success/success"
          animation="animation"
          loop={false}
        />
        <skeleton y={312} scale={1.5} use={HeroFigure} />
        <Panel title="adventure.success" w={690} h={630}>
          <Rewards y={160} bind="normalMemberList" />
          <TextButton name="btn_get" label="guestEvent.tips2" accent="jade" y={30} w={240} click="btn_get" />
          <sprite picture="texture/ui/cell_selected" y={-156} w={630} h={258}>
            <Rewards y={46} bind="adMemberList" />
            <AdvertButton
              name="btn_AdGet"
              label="guestEvent.tips2"
              y={-82}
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
