import type { Figure } from './Figure';
import { place } from './ink';

/**
 * A figure as it stands before any animation moves it, for portraits: its feet are at 0, 0 and y counts down.
 * Cooks come in two layers; given together, they are drawn one over the other.
 */
export function standing(...layers: Figure[]): string {
  return layers.map(layer).join('');
}

function layer({ data: { bones, slots, skins }, pictures }: Figure): string {
  const joints = new Map<string, [x: number, y: number]>();
  for (const { name, parent, x = 0, y = 0 } of bones) {
    const [px, py] = (parent && joints.get(parent)) || [0, 0];
    joints.set(name, [px + x, py + y]);
  }
  return slots
    .filter(({ name }) => name !== 'shadow' && name !== 'mark')
    .map(({ name, bone, attachment = '' }) => {
      const worn = skins.main?.[name]?.[attachment] ?? skins.default?.[name]?.[attachment];
      const drawn = pictures.find(({ path }) => path === worn?.picture);
      if (!worn || !drawn) return '';
      const [x, y] = joints.get(bone)!;
      const middle = place(drawn.svg, -drawn.width / 2, -drawn.height / 2);
      return place(
        middle,
        x + (worn.x ?? 0),
        -y - (worn.y ?? 0),
        [worn.scaleX ?? 1, worn.scaleY ?? 1],
        -(worn.rotation ?? 0),
      );
    })
    .join('');
}
