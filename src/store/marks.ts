import type { Product } from '../account/Product';
import { services } from '../core/services';
import { ViewUtil } from '../core/ViewUtil';
import type { Node } from '../engine/scene/Node';
import type { Label } from '../engine/scene/ui/Label';
import { priceOf } from './product';

/** The line around a button's word tells whether it can be had. */
const lines = { free: '#dc8253', open: '#68a92e', short: '#a93232', closed: '#7d736b' };

export function markButton(button: Node, label: Label, state: keyof typeof lines): void {
  ViewUtil.setButtonEnabled(button, state !== 'closed');
  label.look = { outline: { color: lines[state], width: 4 } };
}

/** What sells a product: its price or, once the player has it, the word of that language key. */
export function showOffer(button: Node, label: Label, product: Product | undefined, owned?: string): void {
  label.text = owned ? services.language.getLangByID(owned) : priceOf(product);
  markButton(button, label, owned || !product ? 'closed' : 'open');
}
