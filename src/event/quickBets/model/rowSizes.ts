// In points.

export const SELECTION_ROW_SCROLLING_MIN_HEIGHT = 44;
export const SELECTION_ROW_MIN_HEIGHT = 30;
export const SELECTION_ROW_LABEL_WIDTH = 80;

export const ANY_BY_ANY_SELECTION_WIDTH = 88;
export const ANY_BY_ANY_SELECTION_HEIGHT = 44;
export const ANY_BY_ANY_SELECTION_ROW_LABEL_WIDTH = 112;
const ANY_BY_ANY_PADDING = 12;
/** Of the names of the columns. */
export const ANY_BY_ANY_LABEL_HEIGHT = 16;
const ANY_BY_ANY_ROW_HEIGHT = 48;
/** The most cells that a row of a grid shows without scrolling. */
export const ANY_BY_ANY_NON_SCROLLABLE_SELECTIONS_MAX = 2;

export const COMPACT_SELECTION_WIDTH = 64;
export const COMPACT_ROW_MAXWIDTH = 160;

export const SPACER_SIZE = 10;
export const SHOW_MORE_SIZE = 25;
export const MARKET_HEADER_SIZE = 52;
export const PLAYER_CARD_SIZE = 96;
export const SUSPENDED_BANNER_SIZE = 23;
export const STATS_BANNER_SIZE = 50;
export const BLURBS_SIZE = 40;

export const calculateHeightOfAnyByAny = (rowCount: number) =>
  2 * ANY_BY_ANY_PADDING + ANY_BY_ANY_LABEL_HEIGHT + ANY_BY_ANY_ROW_HEIGHT * rowCount;
