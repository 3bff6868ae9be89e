import * as kit from '#/config/theme/tokens/tokenNames';
import { colorOverrides, sizeOverrides, spaceOverrides } from './overrides';

/** The names that content components give to their style props; the theme around them turns each into a value. */
export const COLORS = { ...kit.COLORS, ...colorOverrides };
export const SPACING = { ...kit.SPACING, ...spaceOverrides };
export const SIZING = { ...kit.SIZING, ...sizeOverrides };
export { FONTS, LETTER_SPACINGS, RADII } from '#/config/theme/tokens/tokenNames';
