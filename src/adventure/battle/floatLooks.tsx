import { lang } from '../../core/looks/lang';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

interface BannerLook {
  /** Also the key of its word. */
  plate: string;
  /** Whether a number stands below. */
  number?: boolean;
}

/** What the battle's banners look like, by the name of their prefab. */
export const bannerLooks = {
  effect_baoji: { plate: 'baoji', number: true },
  effect_zhongji: { plate: 'zhongji' },
  effect_gedang: { plate: 'gedang' },
  effect_fenlie: { plate: 'fenlie' },
  effect_noParry: { plate: 'noParry' },
  effect_jiansu: { plate: 'jiansu' },
  effect_yunxuan: { plate: 'yunxuan' },
  effect_jisi: { plate: 'jisi' },
  effect_tuizou: { plate: 'tuizou' },
} satisfies Record<string, BannerLook>;

const letters = { color: '#fffaf0', outline: { color: '#4a2c20', width: 4 } };

/** A plate with its word; `numLabel` gets the number where there is one. */
export function Banner({ look, ...rest }: NodeProps & { look: BannerLook }): Element {
  const { plate, number = false } = look;
  return (
    <node {...rest}>
      <sprite picture={`texture/battle/banner_${plate}`} w={200} h={95} />
      <label w={150} h={50} fit="shrink" size={36} {...letters} use={lang(`blow.${plate}`)} />
      {number ? <FloatingNumber kind="critical" name="numLabel" y={-52} bind="numLabel" /> : null}
    </node>
  );
}

const numbers = {
  /** What a monster loses. */
  damage: { size: 32, color: '#ffffff', outline: { color: '#5a3626', width: 4 } },
  critical: { size: 42, color: '#ffd34f', outline: { color: '#a32a1e', width: 5 } },
  /** What the hero loses and wins back. */
  loss: { size: 34, color: '#ff6a55', outline: { color: '#5a1c1c', width: 4 } },
  heal: { size: 34, color: '#9be36f', outline: { color: '#2f5a2c', width: 4 } },
};

/** Numbers that fly up are made all the time: letter by letter from one picture. */
export function FloatingNumber({ kind, ...rest }: NodeProps & { kind: keyof typeof numbers }): Element {
  return <label ticking text="-0" {...numbers[kind]} {...rest} />;
}
