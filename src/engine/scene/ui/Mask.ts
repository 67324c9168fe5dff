import { Component } from '../Component';
import { Change } from '../changes';

/** Shows the node's descendants only within its area; touches end there too. */
export class Mask extends Component {
  override onLoad(): void {
    this.node.clips = true;
    this.node.mark(Change.component);
  }
}
