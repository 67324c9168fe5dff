export interface TextRequest {
  value: string;
  placeholder: string;
  maxLength: number;
  /** What the field keeps of what is typed; the player sees it at once. */
  tidy(text: string): string;
}

/** Lets the player type; answers the text, or null when the player gave up. */
type AskText = (request: TextRequest) => Promise<string | null>;

let ask: AskText = async () => null;

export function setTextInput(by: AskText): void {
  ask = by;
}

export function askText(request: TextRequest): Promise<string | null> {
  return ask(request);
}
