/*
 * Flattens a drive or a period into the run of rows a list draws: a head, the body while the
 * section is open, and a closing spacer. In the body each play gives its own row, followed by one
 * row for each of its groups that holds markets. Nothing is remembered here: whether the section
 * is open and what a press does are handed in and travel on in the head row.
 */
import type { Drive } from '../data/enrichDrives';
import type { Period } from '../data/enrichPeriods';
import type { PlayMarketGroup } from '../data/playMarkets';
import { RowType } from '../data/vocabulary';
import type { PlayByPlayRow } from './rowRecords';

/**
 * For one market; a group of three is estimated at 180.
 */
const MARKET_HEIGHT = 60;

export const getSpacerRow = (key: string | number): PlayByPlayRow => ({
  type: RowType.Spacer,
  key: `${key}-spacer`,
  size: 10,
});
export const getLoadingRow = (key: string): PlayByPlayRow => ({
  type: RowType.Loading,
  key: `${key}-loading`,
  size: 15,
});

/**
 * A missing clock or team is written into the key as the word "undefined", so the other parts
 * still tell plays apart.
 */
const keyOfPlay = (sectionKey: string, { key, clock, team }: { key: string; clock?: string; team?: string }) =>
  `${sectionKey}-${key}-${clock}-${team}`;

/** What can be bet on the players of the play above. */
const getMarketRows = (playKey: string, groups: readonly PlayMarketGroup[]): PlayByPlayRow[] =>
  groups
    .filter(({ markets }) => markets.length > 0)
    .map(({ type, ...group }) => ({
      type: RowType.MarketGroup,
      key: `${playKey}-${type}`,
      size: MARKET_HEIGHT * group.markets.length,
      ...group,
    }));

export function getDriveRow(drive: Drive, expanded: boolean, onExpanded: () => void): PlayByPlayRow[] {
  const { key, scoreText, color, textColor, isPartialDrive, plays = [] } = drive;
  // A function, so that a closed section builds none of these rows.
  const body = (): PlayByPlayRow[] => [
    ...(scoreText
      ? [{ type: RowType.DriveResult, key: `${key}-result`, size: 56, scoreText, color, textColor } as const]
      : []),
    ...(isPartialDrive ? [getLoadingRow(key)] : []),
    ...plays.flatMap((play, index): PlayByPlayRow[] => {
      const playKey = keyOfPlay(key, play);
      return [
        { type: RowType.DriveDetail, key: playKey, size: 90, play, firstPlay: index === 0 },
        ...getMarketRows(playKey, play.marketGroups),
      ];
    }),
  ];
  return [
    { type: RowType.Drive, key, size: 61, drive, expanded, onExpanded },
    ...(expanded ? body() : []),
    getSpacerRow(key),
  ];
}

export function getPeriodRow(period: Period, expanded: boolean, onExpanded: () => void): PlayByPlayRow[] {
  const { key, isPartialPeriod, leftTeam, rightTeam, plays } = period;
  const logos = { leftTeamLogo: leftTeam.logoUrl, rightTeamLogo: rightTeam.logoUrl };
  // The logos can take the bare section key, as a key need only be unique within its kind. They
  // appear for an empty list of plays too, but not when the list is absent.
  const body = (): PlayByPlayRow[] => [
    ...(isPartialPeriod ? [getLoadingRow(key)] : []),
    ...(plays ? [{ type: RowType.PeriodTeamLogos, key, size: 36, ...logos } as const] : []),
    ...(plays ?? []).flatMap((play): PlayByPlayRow[] => {
      const playKey = keyOfPlay(key, play);
      return [
        { type: RowType.PeriodDetail, key: playKey, size: 75, play },
        ...getMarketRows(playKey, play.marketGroups),
      ];
    }),
  ];
  return [
    { type: RowType.Period, key, size: 44, period, expanded, onExpanded },
    ...(expanded ? body() : []),
    getSpacerRow(key),
  ];
}
