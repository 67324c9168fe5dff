import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { ListView } from '../../engine/scene/ui/ListView';
import { SleepingPet } from './SleepingPet';

/** Shows what it holds for as long as the list beside it is empty. */
class WhileEmpty extends Component {
  held!: Node;
  private list: ListView | undefined;

  override start(): void {
    const beside = this.node.parent?.children ?? [];
    this.list = beside.map((node) => node.getComponent(ListView)).find((list) => list) ?? undefined;
    this.update();
  }

  override update(): void {
    this.held.active = this.list?.numItems === 0;
  }
}

/** The sleeping pet, where a list is empty, and why it is. Stands beside the list. */
export function NothingHere({ text, ...place }: NodeProps & { text?: string }): Element {
  return (
    <node use={WhileEmpty} {...place}>
      <SleepingPet text={text} bindNode="held" active={false} />
    </node>
  );
}
