import { useDisplayDimensions } from './displaySize';

/** The margin before the first card, the space after it, and the edge of the next one. */
export const BESIDE_CARD_IN_ROW = 40;

/** Of a card in a row: all of it is to be seen without scrolling, also on a narrow phone. */
export const useCardWidthInRow = (widest: number) =>
  Math.min(widest, useDisplayDimensions().width - BESIDE_CARD_IN_ROW);
