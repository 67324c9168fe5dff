import { Component } from '../../engine/scene/Component';

/** Marks a node as part of a route that is laid out in a prefab. */
export class PathPos extends Component {
  parentIndex = 0;
  isCheckPos = false;
  checkId = 0;
  directControl = false;
  isLeft = false;
}
