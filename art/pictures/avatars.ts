/*
 * Cuts each head and its background to a rounded square of 92 units and adds two frames of 108.
 * File numbers start at 1 and follow the order of avatars(), so moving an entry there changes
 * which head a number shows.
 */
import { avatarFrame, avatars } from '../icons/avatars';
import { clip, palette, place, rect } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/** The heads and frames that the player can choose. */
export function pictures(): Picture[] {
  const picture = (path: string, size: number, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/${path}`,
    width: size,
    height: size,
    svg,
  });
  const field = 'M20 0 H72 Q92 0 92 20 V72 Q92 92 72 92 H20 Q0 92 0 72 V20 Q0 0 20 0z';
  return [
    ...avatars().map(([head, behind], i) =>
      picture(
        `userHead/${i + 1}`,
        92,
        clip(field, rect(0, 0, 92, 92, 0, behind, 0) + place(head, 46, 50, 0.92)),
      ),
    ),
    picture('userHeadFrame/1', 108, avatarFrame('#e9a24a', false)),
    picture('userHeadFrame/2', 108, avatarFrame(palette.gold, true)),
  ];
}
