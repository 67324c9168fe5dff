/** The app around the game, which shows adverts, sells and signs in. */
export interface NativeApp {
  send(message: string, argument: string): void;
}

type Listener = (message: string, argument: string) => void;

/** Named messages between the game and the app around it. Without an app nobody hears what is sent. */
class NativeBridge {
  private app: NativeApp | null = null;
  private listener: Listener = () => {};

  get isConnected(): boolean {
    return this.app !== null;
  }

  connect(app: NativeApp | null): void {
    this.app = app;
  }

  send(message: string, argument = ''): void {
    this.app?.send(message, argument);
  }

  listen(listener: Listener): void {
    this.listener = listener;
  }

  /** For the app: a message to the game. */
  receive(message: string, argument = ''): void {
    this.listener(message, argument);
  }
}

export const nativeBridge = new NativeBridge();
