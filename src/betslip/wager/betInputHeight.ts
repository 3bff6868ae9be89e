import { roomForText } from '#/config/theme/textScale';

/** Of an amount field and of what stands beside it, in points. */
export const BET_INPUT_HEIGHT = roomForText(55);
