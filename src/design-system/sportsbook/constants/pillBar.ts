export const PILL_BAR_HEIGHT = 44;
/** Names of the spacing scale. */
export const PILL_BAR_SPACING_BOTTOM_SMALL = 'siblingSpace';
export const PILL_BAR_SPACING_BOTTOM_LARGE = 'base';
