/** A longer record is cut as well, so that one number in it does not renew all of it. */
const longest = 8000;

/** The JSON of a value, cut between the fields of its records; joined, the pieces are the JSON of the whole. */
export function jsonPieces(value: object): string[] {
  if (Array.isArray(value)) return [JSON.stringify(value)];
  const pieces: string[] = [];
  for (const [key, field] of Object.entries(value)) {
    const json = JSON.stringify(field);
    if (json === undefined) continue;
    const start = `${pieces.length ? ',' : '{'}${JSON.stringify(key)}:`;
    if (json.length > longest && json.startsWith('{')) pieces.push(start, ...jsonPieces(field as object));
    else pieces.push(start + json);
  }
  return pieces.length ? [...pieces, '}'] : ['{}'];
}
