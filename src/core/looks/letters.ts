/** The ink line around letters that stand on wood, on pictures or over the street. */
export const inked = { outline: { color: '#5a3626', width: 3 } };
export const bright = { color: '#fff4dd', ...inked };
