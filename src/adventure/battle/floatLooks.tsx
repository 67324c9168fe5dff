import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

interface BannerLook {
  plate: string;
  /** Shown side by side, in every language. */
  texts: string[];
  /** Whether a number stands below. */
  number?: boolean;
}

/** What the battle's banners look like, by the name of their prefab. */
export const bannerLooks = {
  effect_baoji: { plate: 'baoji', texts: ['暴击'], number: true },
  effect_zhongji: { plate: 'zhongji', texts: ['重', '击'] },
  effect_gedang: { plate: 'gedang', texts: ['格', '挡'] },
  effect_fenlie: { plate: 'fenlie', texts: ['分', '裂'] },
  effect_noParry: { plate: 'noParry', texts: ['无视', '格挡'] },
  effect_jiansu: { plate: 'jiansu', texts: ['减', '速'] },
  effect_yunxuan: { plate: 'yunxuan', texts: ['晕', '眩'] },
  effect_jisi: { plate: 'jisi', texts: ['即', '死'] },
  effect_tuizou: { plate: 'tuizou', texts: ['推', '走'] },
} satisfies Record<string, BannerLook>;

const LETTER = 36;
const letters = { color: '#fffaf0', outline: { color: '#4a2c20', width: 4 } };

/** A plate with its words; `numLabel` gets the number where there is one. */
export function Banner({ look, ...rest }: NodeProps & { look: BannerLook }): Element {
  const { plate, texts, number = false } = look;
  const widths = texts.map((text) => text.length * LETTER);
  const gap = 4;
  const whole = widths.reduce((sum, width) => sum + width, gap * (texts.length - 1));
  const left = widths.map(
    (width, i) => width / 2 - whole / 2 + widths.slice(0, i).reduce((sum, other) => sum + other + gap, 0),
  );
  return (
    <node {...rest}>
      <sprite picture={`texture/battle/banner_${plate}`} w={200} h={95} />
      {texts.map((text, i) => (
        // The first of two words stands a little higher, as if they were called out.
        <label text={text} x={left[i]} y={texts.length > 1 ? 4 - i * 6 : 0} size={LETTER} {...letters} />
      ))}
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
