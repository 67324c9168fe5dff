/** What the machine does besides only ever adds to a time: the fastest stretches tell the truth. */
export const undisturbed = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 2];
