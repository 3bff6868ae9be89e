import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { PARLAY_CARD_WIDTH } from './parlayCardSize';

/** The margin before the first card, the space after it, and the edge of the next one. */
const BESIDE_THE_CARD = 40;

/** Of a card in a row: its price is to be pressed without scrolling, also on a narrow phone. */
export const useParlayCardWidth = () => Math.min(PARLAY_CARD_WIDTH, useDisplayDimensions().width - BESIDE_THE_CARD);
