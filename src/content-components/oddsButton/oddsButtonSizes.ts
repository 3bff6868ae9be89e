import { roomForText } from '#/config/theme/textScale';

/** In layout units. Grids, headers and loading shapes take their columns and rows from these. */
export const ODDS_BUTTON_DEFAULT_WIDTH = 60;
export const ODDS_BUTTON_DEFAULT_HEIGHT = roomForText(44);
export const DEFAULT_LOCK_SIZE = 17;
