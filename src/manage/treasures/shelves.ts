/** How the cards stand in the cabinet. */
export const cardsInRow = 3;
export const rowHeight = 265;
export const mostCards = 15;
