import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

interface Props extends NodeProps {
  place: 'mine' | 'giantPot' | 'meadow';
  /** How far the picture is moved up, so that its best part shows. */
  lift?: number;
  grayscale?: boolean;
}

const frame = 12;

/** A framed look at a place where the hero fights. */
export function Vista({ place, lift = 0, grayscale = false, w = 630, h = 200, ...rest }: Props): Element {
  return (
    <sprite picture="texture/ui/row" w={w} h={h} {...rest}>
      <mask w={w - 2 * frame} h={h - 2 * frame}>
        <sprite picture={`texture/battlefield/${place}Sky`} w={w} h={h} type="simple" grayscale={grayscale} />
        <sprite
          picture={`texture/battlefield/${place}View`}
          y={lift}
          w={w}
          h={w * 0.587}
          grayscale={grayscale}
        />
      </mask>
    </sprite>
  );
}
