/** The app around the game, which shows adverts, sells and signs in. */
export interface NativeApp {
  send(message: string, argument: string): void;
}

type Listener = (message: string, argument: string) => void;

/** Named messages between the game and the app around it. Without an app nobody hears what is sent. */
class NativeBridge {
  private app: NativeApp | null = null;
  private listener: Listener | null = null;
  /** What the app has told before anyone listened: it may be a purchase, which it reports only once. */
  private readonly early: Parameters<Listener>[] = [];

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
    for (const message of this.early.splice(0)) listener(...message);
  }

  /** For the app: a message to the game. */
  receive(message: string, argument = ''): void {
    if (this.listener) this.listener(message, argument);
    else this.early.push([message, argument]);
  }
}

export const nativeBridge = new NativeBridge();
