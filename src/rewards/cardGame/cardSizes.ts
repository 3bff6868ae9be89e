// In points.

export const CARD_WIDTH = 88;
export const CARD_HEIGHT = 124;
export const CARD_SPACING = 12;
export const CARD_BORDER_RADIUS = 8;
/** Of the picked card in the middle. */
export const CARD_SCALE = 1.5;
export const GAME_AREA_HEIGHT = 220;

/** Between all cards and the edges of the window. */
const AROUND_CARDS = 56;

/** On a narrow phone the cards are somewhat smaller: all of them lie within the dialog. */
export const getCardsScale = (count: number, windowWidth: number) =>
  Math.min(1, (windowWidth - AROUND_CARDS) / (count * (CARD_WIDTH + CARD_SPACING) - CARD_SPACING));

/** From the middle of the game to the card's place in the row. */
export const getCardOffset = (index: number, count: number) => (index - (count - 1) / 2) * (CARD_WIDTH + CARD_SPACING);
