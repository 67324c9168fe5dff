/*
 * Lays out the popup of a lost fight: a crying pet, a bubble with advice and three buttons that
 * lead to more strength. Each button calls the method of AdventureFailView that bears its name.
 */
import { TextButton } from '../../../core/looks/Button';
import { lang } from '../../../core/looks/lang';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AdventureFailView } from './AdventureFailView';

/**
 * Closing the popup goes through `btn_close`, like the first button, because that method also ends
 * the lost fight.
 */
export function AdventureFailPrefab(): Element {
  return (
    <PopUpScreen name="AdventureFailView" use={AdventureFailView} close="btn_close">
      <Panel title="adventure.fail" w={600} h={650}>
        <skeleton x={-170} y={96} scale={1.3} figure="spine/role/pet/pet" animation="cry" />
        <sprite picture="texture/ui/bubble" x={86} y={184} w={330} h={176}>
          <label
            y={12}
            w={290}
            h={140}
            fit="wrap"
            size={26}
            lineHeight={38}
            use={lang('adventure.failTips')}
          />
        </sprite>
        <layout direction="column" gap={18} y={-124}>
          <Way name="btn_close" icon="giantPot" label="adventure.tips1" accent="amber" />
          <Way name="btn_chef" icon="chef" label="adventure.tips2" accent="jade" />
          <Way name="btn_gift" icon="gift2" label="adventure.tips3" accent="red" bindNode="btnGift" />
        </layout>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * `bindNode` is needed just for the gift button, which the view hides when no pack is offered.
 */
interface WayProps {
  name: string;
  icon: string;
  label: string;
  accent: 'amber' | 'jade' | 'red';
  bindNode?: string;
}

/**
 * One name serves as node name and as click handler, so it must match a method of the view. The
 * remaining props go to TextButton unchanged.
 */
function Way({ name, icon, ...rest }: WayProps): Element {
  return (
    <TextButton name={name} w={400} h={96} textX={34} textWidth={270} click={name} {...rest}>
      <sprite picture={`texture/icon/${icon}`} x={-140} y={5} w={64} h={64} />
    </TextButton>
  );
}
