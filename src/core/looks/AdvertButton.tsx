import type { Element } from '../../engine/scene/prefab/Prefab';
import { type ButtonProps, TextButton } from './Button';

/** A button that plays an advert first. */
export const AdvertButton = (props: ButtonProps): Element => <TextButton icon="video" w={230} {...props} />;
