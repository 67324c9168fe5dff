import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AddSpeedTipsCtr } from '../stalls/AddSpeedTipsCtr';

/** How far a piece of work is; `bind` names the field of the filled part. */
export function WorkBar({ bind, ...rest }: NodeProps & { bind: string }): Element {
  return (
    <sprite picture="texture/service/timer" {...rest}>
      <sprite picture="texture/service/timerFill" type="filled" fillRange={0} bind={bind} />
    </sprite>
  );
}

/** The word that rises after a tap. */
export function FloatingWord(props: NodeProps): Element {
  return (
    <label
      name="tipsCtr"
      size={28}
      color="#fff4dd"
      outline={{ color: '#5a3626', width: 4 }}
      use={AddSpeedTipsCtr}
      bind="tipsCtr"
      active={false}
      {...props}
    />
  );
}
