/*
 * Builds the notice's plate with one empty label; NotifyView writes the text and fits the plate
 * around it.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { NotifyView } from './NotifyView';

export function Notify(): Element {
  return (
    <sprite name="notify" picture="texture/ui/toast" w={400} h={76} y={160} use={NotifyView}>
      <label name="lab_content" size={28} color="#fff4dd" bind="lab_content" />
    </sprite>
  );
}
