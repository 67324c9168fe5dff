import { services } from '../core/services';
import { platform } from '../engine/services/platform';

/** What the device's language code contains, and the language that it gets. */
const byCode = [
  ['zh-hans', 'zh'],
  ['zh-hant', 'tw'],
  ['zh-cn', 'zh'],
  ['ko', 'ko'],
  ['th', 'th'],
] as const;

/** Simplified Chinese everywhere but in the native apps, which follow the device. */
export function pickLanguage(): string {
  if (!platform.isNative) return 'zh';
  return byCode.find(([part]) => platform.systemLanguage.includes(part))?.[1] ?? 'tw';
}

/** Brings the texts of the device's language, unless they are there. */
export async function loadLanguage(): Promise<void> {
  const { language, config } = services;
  language.setAssetsPath(config.game.languagePathJson, config.game.languagePathTexture);
  await new Promise((resolve) => language.setLanguage(pickLanguage(), resolve));
  if (!language.current) throw new Error('There are no texts');
}
