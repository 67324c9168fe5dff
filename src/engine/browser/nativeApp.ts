import { type NativeApp, nativeBridge } from '../services/nativeBridge';
import { platform } from '../services/platform';

/** What the Android and iOS apps put into the page before the game runs. */
interface InjectedApp extends NativeApp {
  host: 'android' | 'ios';
  /** The device's language, such as "zh-Hans-CN". */
  language: string;
}

declare global {
  interface Window {
    nativeApp?: InjectedApp;
    /** How the app answers. */
    nativeMessage?: (message: string, argument: string) => void;
  }
}

export function connectNativeApp(): void {
  const app = window.nativeApp;
  if (!app) return;
  platform.host = app.host;
  platform.systemLanguage = app.language.toLowerCase();
  nativeBridge.connect(app);
  window.nativeMessage = (message, argument) => nativeBridge.receive(message, argument);
}
