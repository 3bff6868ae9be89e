import { roomForText } from '#/config/theme/textScale';

export const PILL_BAR_HEIGHT = roomForText(44);
/** Names of the spacing scale. */
export const PILL_BAR_SPACING_BOTTOM_SMALL = 'siblingSpace';
export const PILL_BAR_SPACING_BOTTOM_LARGE = 'base';
