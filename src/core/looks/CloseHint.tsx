import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';
import { bright } from './letters';

/** Tells that a tap beside the board closes it; on a plate, for other boards may lie behind. */
export function CloseHint(props: NodeProps): Element {
  return (
    <sprite picture="texture/ui/toast" w={480} h={56} {...props}>
      <label w={440} h={40} fit="shrink" size={26} {...bright} use={lang('common.close')} />
    </sprite>
  );
}
