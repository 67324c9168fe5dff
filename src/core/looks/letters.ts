/** The ink line around letters that stand on wood, on pictures or over the street. */
export const inked = { outline: { color: '#5a3626', width: 3 } };
export const bright = { color: '#fff4dd', ...inked };

/** Colours of words on a cream board that stand back behind the dark ones: captions and notes, and what names a group. */
export const soft = '#885a36';
export const warm = '#96502c';
