import type { Element } from '../../engine/scene/prefab/Prefab';
import { type ButtonProps, TextButton } from './Button';

/** A button that plays an advert first. With a pass there is none to see, and each tap would use up a pass. */
export const AdvertButton = (props: ButtonProps): Element => (
  <TextButton icon="video" single w={230} {...props} />
);
