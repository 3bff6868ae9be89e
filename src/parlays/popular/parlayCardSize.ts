export const PARLAY_CARD_HEIGHT = 258;
export const PARLAY_CARD_WIDTH = 328;
