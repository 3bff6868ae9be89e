// In points.

export const OBP_FASTBET_INPUT_HEIGHT = 55;
export const OBP_BET_NOW_INPUT_HEIGHT = 50;
export const KELVORA_BETSLIP_INFO_BANNER_HEIGHT = 49;

export const COMPACT_BOX_LEG_WIDTH = 64;
/** Also the size of a player's picture beside it. */
export const COMPACT_BOX_LEG_HEIGHT = 44;
export const BOX_LEG_HEIGHT = 88;
/** The round frame of a player or team, and the picture in its middle. */
export const IMAGE_BOX_SIZE = 60;
export const IMAGE_SIZE = 36;
/** Above a column of choices. */
export const LABEL_HEIGHT = 30;

/** Sub cards that a card shows before it is opened whole. */
export const SUBCARD_LIMIT = 5;
