import { ViewUtil } from '../core/ViewUtil';
import type { Node } from '../engine/scene/Node';
import type { Label } from '../engine/scene/ui/Label';

/** The line around a button's word tells whether it can be had. */
const lines = { open: '#68a92e', short: '#a93232', closed: '#7d736b' };

export function markButton(button: Node, label: Label, state: keyof typeof lines): void {
  ViewUtil.setButtonEnabled(button, state !== 'closed');
  label.look = { outline: { color: lines[state], width: 4 } };
}
