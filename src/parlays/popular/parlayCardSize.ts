import { roomForText } from '#/config/theme/textScale';

/** Of a story and the button; legs have a line each, whatever the size of texts. */
const HEIGHT_THAT_GROWS = 76;

export const PARLAY_CARD_HEIGHT = 258 - HEIGHT_THAT_GROWS + roomForText(HEIGHT_THAT_GROWS);
export const PARLAY_CARD_WIDTH = 328;
