import { Component } from '../../engine/scene/Component';
import type { LabelProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { soft } from './letters';

/** Keeps a line as long as the text that it crosses out. */
class Crossing extends Component {
  override update(): void {
    this.node.width = (this.node.parent?.width ?? 0) + 10;
  }
}

/** What something would cost otherwise, crossed out. */
export function OldPrice({ size = 24, color = soft, ...rest }: LabelProps): Element {
  return (
    <label size={size} color={color} {...rest}>
      <sprite picture="texture/common/white" color="#d9483b" h={3} angle={6} use={Crossing} />
    </label>
  );
}
