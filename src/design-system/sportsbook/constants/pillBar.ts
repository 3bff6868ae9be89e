export const PILL_BAR_HEIGHT = 44;
/** A name of the spacing scale. */
export const PILL_BAR_SPACING_BOTTOM_SMALL = 'siblingSpace';
