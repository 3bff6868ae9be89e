import { roomForText } from '#/config/theme/textScale';
import { ODDS_BUTTON_DEFAULT_HEIGHT, ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';

/** Kept free for the column labels above a grid. */
export const ODDS_BUTTON_GRID_HEADER_HEIGHT = roomForText(16);

/** Between the rows and columns of every grid, whoever draws it. */
export const GRID_GAP = 4;

const ROW_PITCH = ODDS_BUTTON_DEFAULT_HEIGHT + GRID_GAP;
const COLUMN_PITCH = ODDS_BUTTON_DEFAULT_WIDTH + GRID_GAP;

const extent = (count: number, pitch: number) => Math.max(0, count * pitch - GRID_GAP);

/** More columns than these have to be scrolled. */
const MAX_STILL_WIDTH = extent(3, COLUMN_PITCH);

interface GridContent {
  oddsButtonList: readonly (readonly unknown[] | undefined)[];
  headerLabels?: readonly string[];
}

/** The height that the shell's grid needs, column labels included. */
export function getNativeGridHeight({ oddsButtonList, headerLabels }: GridContent) {
  return extent(oddsButtonList.length, ROW_PITCH) + (headerLabels?.length ? ODDS_BUTTON_GRID_HEADER_HEIGHT : 0);
}

/** The width that it needs where it does not fill its parent. */
export function getNativeGridWidth({ oddsButtonList }: GridContent) {
  return Math.min(extent(oddsButtonList[0]?.length ?? 0, COLUMN_PITCH), MAX_STILL_WIDTH);
}
