/** What an announcement shows at most: its texts come from outside, in any length. */
export const ANNOUNCEMENTS_MAX_CARD_WIDTH = 800;
export const ANNOUNCEMENTS_BUTTON_HEIGHT = 34;
export const ANNOUNCEMENTS_BUTTON_WIDTH = 116;
export const ANNOUNCEMENTS_MAX_BUTTON_LABEL_CHARS = 30;
export const ANNOUNCEMENTS_BODYTEXT_NUMBER_OF_LINES = 3;
/** Room behind a cut body for the words that open it. */
export const ANNOUNCEMENTS_SEE_MORE_RESERVED_CHARS = 10;
export const ANNOUNCEMENTS_ELLIPSIS_OFFSET = 1;
export const ANNOUNCEMENTS_ZERO_INDEX = 0;
