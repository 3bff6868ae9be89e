/*
 * Turns the enriched document into the flat rows of the list, choosing by league whether drives,
 * periods or innings are read. Each head gets a callback that already knows its key, its state,
 * its analytics label and whether it is partial, so the views need only call it. The open keys are
 * read, never changed; a press goes out through onSection.
 */
import type { Drive } from '../data/enrichDrives';
import type { Inning } from '../data/enrichInnings';
import type { Period } from '../data/enrichPeriods';
import { Competition } from '../data/vocabulary';
import { getInningRow } from './inningRows';
import type { PlayByPlayRow } from './rowRecords';
import { getDriveRow, getPeriodRow } from './sectionRows';

/** The document with its sections enriched; the one list that its league has. */
export interface EnrichedPlayByPlay {
  comp?: string;
  drives?: readonly Drive[];
  periods?: readonly Period[];
  innings?: readonly Inning[];
}

/** A head was pressed that was `expanded` until now. The label names it for analytics. */
export type OnSection = (rowKey: string, expanded: boolean, sectionLabel: string, isPartial: boolean) => void;

function getRowsOfInning(inning: Inning, openKeys: readonly string[], onSection: OnSection): PlayByPlayRow[] {
  const { key, number, isPartialInning = false } = inning;
  // Inning, halves, at-bats and market headings are all looked up in the same list of keys.
  const isOpen = (rowKey: string) => openKeys.includes(rowKey);
  const label = `${number}_inning`;
  return getInningRow(inning, isOpen(key), openKeys, () => onSection(key, isOpen(key), label, isPartialInning), {
    // A half passes on the flag of its inning, as it has none of its own. At-bats and market
    // headings pass false, so opening them asks for no plays.
    onHalfInning: (rowKey, half) => onSection(rowKey, isOpen(rowKey), `${label}:${half}_half_inning`, isPartialInning),
    onAtBat: (rowKey, half, order) =>
      onSection(rowKey, isOpen(rowKey), `${label}:${half}_half_inning_${order}_batter`, false),
    onMarkets: (rowKey) => onSection(rowKey, isOpen(rowKey), `${rowKey}-bat-markets`, false),
  });
}

/** All rows of the list. A league without a play-by-play has none. */
export function getPlayByPlayRow(
  { comp, drives, periods, innings }: EnrichedPlayByPlay,
  openKeys: readonly string[],
  onSection: OnSection,
): PlayByPlayRow[] {
  switch (comp) {
    case Competition.NFL:
    case Competition.NCAAF:
      return (drives ?? []).flatMap((drive, index, { length }) => {
        const expanded = openKeys.includes(drive.key);
        // The latest drive stands first, yet the numbers count from the oldest: of two drives,
        // index 0 is drive_2_of_2 and index 1 is drive_1_of_2.
        const label = `drive_${length - index}_of_${length}`;
        return getDriveRow(drive, expanded, () => onSection(drive.key, expanded, label, drive.isPartialDrive));
      });
    case Competition.NBA:
    case Competition.NCAAB:
      return (periods ?? []).flatMap((period, index, { length }) => {
        const expanded = openKeys.includes(period.key);
        const label = `period_${length - index}_of_${length}`;
        return getPeriodRow(period, expanded, () => onSection(period.key, expanded, label, period.isPartialPeriod));
      });
    case Competition.MLB:
      return (innings ?? []).flatMap((inning) => getRowsOfInning(inning, openKeys, onSection));
    // Reached by NHL, by an unknown league and by a document that names none, even if it holds
    // sections.
    default:
      return [];
  }
}
