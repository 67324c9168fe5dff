/*
 * Draws each title in three languages as a 440 by 90 picture. pictures() picks the text by
 * language, and title() or line() shrinks the letters until the estimated width fits, then centres
 * them at x 220. The pictures keep one size, so a change of language needs no new layout.
 */
import { INK, palette } from '../kit/ink';
import { lettering } from '../kit/lettering';
import type { Picture } from '../kit/Picture';

/** Titles drawn as pictures: simplified Chinese, traditional Chinese, English. */
const titles: Record<string, [zh: string, tw: string, en: string]> = {
  tongxingzheng1: ['美食通行证', '美食通行證', 'Gourmet Pass'],
  zi17: ['累计充值', '累計儲值', 'Top-up Rewards'],
  qiri_biaoti: ['白手起家', '白手起家', 'Made from Scratch'],
  qiandao_biaoti: ['每日签到', '每日簽到', 'Daily Sign-in'],
  bk_biaoti: ['招揽顾客', '招攬顧客', 'Call the Guests'],
  xb_tujianbiaoti: ['宝物图鉴', '寶物圖鑑', 'Treasure Book'],
  maoxiansjdp_wz01: ['旺铺贺礼', '旺鋪賀禮', 'Shop Gifts'],
  maoxiansjlb_wz01: ['冒险礼包', '冒險禮包', 'Adventure Packs'],
  shouchongzi: ['首充好礼', '首儲好禮', 'First Top-up'],
  sc_biaoti: ['一次充值，三天好礼', '一次儲值，三天好禮', 'Top up once, three days of gifts'],
};

export function pictures(): Picture[] {
  // The index i picks the text from the tuple, so this order must match the order zh, tw, en in
  // titles.
  return ['zh', 'tw', 'en'].flatMap((language, i) =>
    Object.entries(titles).map(
      ([name, texts]): Picture => ({
        bundle: 'game',
        path: `texture/common/${language}/${name}`,
        width: 440,
        height: 90,
        svg: name === 'sc_biaoti' ? line(texts[i]) : title(texts[i]),
      }),
    ),
  );
}

/** Chinese letters are as wide as they are high; Latin ones take a little more than half. */
const widthOf = (text: string) => [...text].reduce((sum, letter) => sum + (letter > 'ÿ' ? 1.04 : 0.56), 0);

function title(text: string): string {
  // Short titles stop at 60. 'Made from Scratch' has 17 letters, an estimated width of 17 * 0.56 =
  // 9.52, and so gets 400 / 9.52 = 42.
  const size = Math.min(60, 400 / widthOf(text));
  // The baseline lies about a third of the letter size below the middle at 45, which keeps large
  // and small titles centred: size 60 gives 65.4.
  const y = 45 + size * 0.34;
  // Three layers: a dark copy 4 lower as a shadow, the letters with their red outline, and the
  // plain fill on top so that the outline does not eat into the strokes.
  return (
    lettering(text, 220, y + 4, { size, fill: INK, outline: 7 }) +
    lettering(text, 220, y, { size, fill: '#fff4dd', outline: 5, ink: palette.red }) +
    lettering(text, 220, y, { size, fill: '#ffe9a8' })
  );
}

function line(text: string): string {
  // The long sentence gets one plain layer and a lower limit. In English its 32 letters count
  // 17.92, which gives 416 / 17.92 = 23.
  const size = Math.min(34, 416 / widthOf(text));
  return lettering(text, 220, 45 + size * 0.34, { size, fill: '#fff4dd', outline: 4 });
}
