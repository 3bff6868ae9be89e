/*
 * Flattens an inning into rows, level by level: inning, half innings, entries, and the pitches of
 * an at-bat. A level adds its children only while its own key is open, so whatever lies in a
 * closed one is left out, though its key stays open for the next time. The mark for the last row
 * is worked out from an entry's place in its half and handed down to the row that ends it.
 */
import type { AtBatRecord } from '#/services/documents/live/playByPlay';
import type { EnrichedEntry, HalfInning, Inning } from '../data/enrichInnings';
import { HalfInningRowType, RowType } from '../data/vocabulary';
import type { PlayByPlayRow } from './rowRecords';
import { getLoadingRow, getSpacerRow } from './sectionRows';

/** What the heads within an inning call when they are pressed. */
export interface InningCallbacks {
  onHalfInning(rowKey: string, half: string): void;
  /**
   * Gets the half along with the key, because the analytics label names both.
   */
  onAtBat(rowKey: string, half: string, battingOrder: number | undefined): void;
  onMarkets(rowKey: string): void;
}

function getAtBatRows(
  entry: AtBatRecord,
  isLastEntry: boolean,
  expanded: boolean,
  onExpanded: () => void,
): PlayByPlayRow[] {
  const { key, isLiveAtBat = false, plays: pitches = [] } = entry;
  // With pitches below it the batter no longer ends the half inning; the last pitch takes over.
  const isLast = isLastEntry && !expanded;
  // The const assertion keeps the type as the literal Batter, which the union of rows needs to
  // tell its members apart.
  const head = { type: RowType.Batter, key, size: 71, eventRow: entry, isAtBat: isLiveAtBat, isLast } as const;
  // An at-bat without pitches shows only its head, with no headings above an empty table.
  if (!expanded || pitches.length === 0) return [{ ...head, expanded, onExpanded }];
  // Every pitch learns whether its at-bat ends the half, and only the last one listed that it ends
  // the at-bat. Of three pitches in the last entry all have isLastRow, but only index 2 has
  // isLastPlay as well.
  return [
    { ...head, expanded, onExpanded },
    { type: RowType.PitchDetailHeadings, key: `${key}-pitch-detail-headings`, size: 24 },
    ...pitches.map((play, index): PlayByPlayRow => ({
      type: RowType.PitchDetail,
      key: play.key,
      size: 48,
      play,
      isLastRow: isLastEntry,
      isLastPlay: index === pitches.length - 1,
    })),
  ];
}

export function getHalfInningRowRow(
  entry: EnrichedEntry,
  isLast: boolean,
  half: string,
  openKeys: readonly string[],
  { onAtBat, onMarkets }: InningCallbacks,
): PlayByPlayRow[] {
  const { key } = entry;
  // Looked up for each kind of entry, though only at-bats and market headings can be opened.
  const expanded = openKeys.includes(key);
  switch (entry.type) {
    case HalfInningRowType.HEADER:
      return [{ type: RowType.Header, key, size: 42, title: entry.title, pitchCount: entry.pitchCount, isLast }];
    case HalfInningRowType.UPDATE:
      return [{ type: RowType.Update, key, size: 35, title: entry.formattedTitle, isLast }];
    case HalfInningRowType.EVENT:
      return getAtBatRows(entry, isLast, expanded, () => onAtBat(key, half, entry.hitter?.order));
    case HalfInningRowType.BAT_MARKETS: {
      const title = QVLocalisedString('playByPlay.mlb.batMarketsTitle');
      // Needs a key of its own, as heading and panel stand in the list together. The open state
      // belongs to the heading's plain key.
      const panel = {
        type: RowType.BatMarkets,
        key: `${key}-markets`,
        size: 410,
        tabs: entry.tabs,
        isLast,
      } as const;
      return [
        { type: RowType.BatMarketsHeading, key, size: 44, title, expanded, onExpanded: () => onMarkets(key) },
        ...(expanded ? [panel] : []),
      ];
    }
    case HalfInningRowType.PITCHER_SUB: {
      const { formattedTitle: title, pitcherInImage, pitcherOutImage } = entry;
      return [{ type: RowType.PitcherSub, key, size: 71, title, pitcherInImage, pitcherOutImage, isLast }];
    }
    // An entry of an unknown kind is skipped, and the rest of the half inning still shows.
    default:
      return [];
  }
}

export function getHalfInningRow(
  halfInning: HalfInning,
  openKeys: readonly string[],
  callbacks: InningCallbacks,
): PlayByPlayRow[] {
  // A half without entries counts as empty and gives just its head.
  const { key, half, rows: entries = [] } = halfInning;
  const expanded = openKeys.includes(key);
  const onExpanded = () => callbacks.onHalfInning(key, half);
  // The last entry is found by its place in the document, whichever kind it is.
  return [
    { type: RowType.HalfInning, key, size: 61, halfInning, expanded, onExpanded },
    ...(expanded
      ? entries.flatMap((entry, index) =>
          getHalfInningRowRow(entry, index === entries.length - 1, half, openKeys, callbacks),
        )
      : []),
  ];
}

export function getInningRow(
  inning: Inning,
  expanded: boolean,
  openKeys: readonly string[],
  onExpanded: () => void,
  callbacks: InningCallbacks,
): PlayByPlayRow[] {
  const { key, number, isPartialInning, halfs = [] } = inning;
  // A closed inning is a head and a spacer. An open one that is still partial shows a loading row
  // first, followed by any halves it already has. The spacer is named after the number, so inning
  // 1 ends with '1-spacer'.
  return [
    { type: RowType.Inning, key, size: 61, inning, expanded, onExpanded },
    ...(expanded && isPartialInning ? [getLoadingRow(key)] : []),
    ...(expanded ? halfs.flatMap((half) => getHalfInningRow(half, openKeys, callbacks)) : []),
    getSpacerRow(number),
  ];
}
