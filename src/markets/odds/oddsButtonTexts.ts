import { prefixNumberWithSign } from '#/config/text/handicaps';
import { OddsButtonVariant } from '#/content-components/oddsButton/oddsButtonSchema';

/** The layouts that page documents name. */
export const MarketLayoutType = {
  GAMELINES: 'gamelines',
  WINTIEWIN: 'winTieWin',
  HEADTOHEAD: 'headToHead',
  SINGLESELECTION: 'singleSelection',
  EXTERNALDOUBLELIST: 'externalDoubleList',
  CORRECTSCORE: 'correctScore',
  MULTICOLUMNS: 'multicolumns',
  ALTERNATES: 'alternates',
} as const;
export type MarketLayoutType = (typeof MarketLayoutType)[keyof typeof MarketLayoutType];

/** Their selections scroll sideways. */
export const MARKET_LAYOUT_TYPE_TO_SCROLLING_MAP: Readonly<Record<string, true | undefined>> = {
  [MarketLayoutType.ALTERNATES]: true,
  [MarketLayoutType.MULTICOLUMNS]: true,
};

/** A runner that can't be bet on never looks selected. */
export function getVariant(isHighlighted: boolean, isPadlocked: boolean): OddsButtonVariant {
  if (isPadlocked) return OddsButtonVariant.DISABLED;
  return isHighlighted ? OddsButtonVariant.ACTIVE : OddsButtonVariant.DEFAULT;
}

const YES_NO_LAYOUT = 'playerProps';

/** What stands above the price: "Yes", "Bears", "O 45.5", "+3.5". A line of 0 never shows. */
export function formatHandicap(
  layoutType: string | undefined,
  column: number,
  label: string | undefined,
  handicap: number | undefined,
  isMovingHandicap: boolean | undefined,
  prefix: string | undefined,
): string | null {
  if (layoutType === YES_NO_LAYOUT) return column === 0 ? 'Yes' : 'No';
  if (label) return label;
  if (!handicap) return null;
  if (prefix) return `${prefix} ${handicap}`;
  if (!isMovingHandicap) return null;
  return prefixNumberWithSign(handicap);
}
