import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';
import { soft } from './letters';

/** XiuXiu dozes where there is nothing to tell, and may say why. */
export function SleepingPet({ text, ...props }: NodeProps & { text?: string }): Element {
  return (
    <node {...props}>
      <skeleton figure="spine/role/pet/pet" animation="sleep" scale={2.2} />
      {text ? <label y={-64} w={480} h={40} fit="shrink" size={28} color={soft} use={lang(text)} /> : null}
    </node>
  );
}
