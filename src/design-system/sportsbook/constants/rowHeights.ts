import { roomForText } from '#/config/theme/textScale';

/** Of a row in a market layout or a list card, in points. */
export const DEFAULT_ROW_HEIGHT = roomForText(44);
