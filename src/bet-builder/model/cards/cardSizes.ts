// In points.

export const COMPACT_BOX_LEG_WIDTH = 64;
/** Also the size of a player's picture beside it. */
export const COMPACT_BOX_LEG_HEIGHT = 44;
export const BOX_LEG_HEIGHT = 88;
/** The round frame of a player or team. */
export const IMAGE_BOX_SIZE = 60;
/** Of a logo or sign inside. */
export const IMAGE_SIZE = 36;
/** Above a column of choices. */
export const LABEL_HEIGHT = 30;

/** Sub cards that a card shows before it is opened whole. */
export const SUBCARD_LIMIT = 5;
