import { roomForText } from '#/config/theme/textScale';

export const PILL_BAR_HEIGHT = roomForText(44);
/** A name of the spacing scale. */
export const PILL_BAR_SPACING_BOTTOM_SMALL = 'siblingSpace';
