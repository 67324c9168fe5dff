import type { Element } from '../../engine/scene/prefab/Prefab';
import { type ButtonProps, TextButton } from './Button';

/** A button that plays an advert first. */
export function AdvertButton({ w = 230, h = 84, ...rest }: ButtonProps): Element {
  return (
    <TextButton w={w} h={h} {...rest} textX={26} textWidth={w - 100}>
      <sprite name="video" picture="texture/icon/video" x={46 - w / 2} y={5} w={48} h={48} />
    </TextButton>
  );
}
