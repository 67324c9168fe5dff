declare global {
  /** What the page asked for before the game's code had come. */
  var askedAhead: Map<string, Promise<Response | null>> | undefined;
}

/** A file of the game from the web server; anything but the file is an error. */
export async function fetchFile(url: string): Promise<Response> {
  const ahead = globalThis.askedAhead?.get(url);
  globalThis.askedAhead?.delete(url);
  const answer = (await ahead) ?? (await fetch(url));
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  return answer;
}
