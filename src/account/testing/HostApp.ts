import { type NativeApp, nativeBridge } from '../../engine/services/nativeBridge';

/** Stands in for the app around the game: notes what it is told, and answers what the test lets it say. */
export class HostApp implements NativeApp {
  readonly heard: [message: string, argument: string][] = [];

  constructor() {
    nativeBridge.connect(this);
  }

  send(message: string, argument: string): void {
    this.heard.push([message, argument]);
  }

  say(message: string, argument = ''): void {
    nativeBridge.receive(message, argument);
  }

  /** What came with the messages of this name. */
  told(message: string): string[] {
    return this.heard.filter(([name]) => name === message).map(([, argument]) => argument);
  }
}
