import { roomForText } from '#/config/theme/textScale';
import { ODDS_BUTTON_GRID_HEADER_HEIGHT } from '../oddsGrid/gridMeasures';
import { ODDS_BUTTON_DEFAULT_HEIGHT } from '../oddsButton/oddsButtonSizes';

export const COMPACT_MARKET_DETAILS_HEIGHT = roomForText(32);

/** A row is as high as its odds buttons. */
export const getRowHeight = (isCompact: boolean) =>
  isCompact ? COMPACT_MARKET_DETAILS_HEIGHT : ODDS_BUTTON_DEFAULT_HEIGHT;

/** The gap above a row of a market, as a token of the theme's spacing. */
export const getRowGap = (isCompact: boolean) => (isCompact ? 'space05' : 'space1');

interface RunnerListContent {
  space: Readonly<Record<'space0' | 'space05' | 'space1', number>>;
  rowCount: number;
  isCompact: boolean;
  hasBlurb: boolean;
}

/** The height that the shell's list of runners needs. */
export function getRunnerListHeight({ space, rowCount, isCompact, hasBlurb }: RunnerListContent) {
  const blurbOffset = hasBlurb ? ODDS_BUTTON_GRID_HEADER_HEIGHT : space.space0;
  return (getRowHeight(isCompact) + space[getRowGap(isCompact)]) * rowCount + blurbOffset;
}
