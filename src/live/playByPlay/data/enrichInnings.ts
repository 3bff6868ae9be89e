/*
 * Joins the innings of a baseball document with placed scores and with markets for the batters who
 * come next. An inning is settled first, from the document or the reference, and its halves and
 * their entries are enriched after that, so both sources go through the same steps. Entries other
 * than the batters' markets pass through unchanged.
 */
import type {
  HalfInningEntry,
  HalfInningRecord,
  InningRecord,
  NextBatter,
  PlayByPlayDocument,
} from '#/services/documents/live/playByPlay';
import type { LivePlayersDocument, PlayerMarketsDocument } from '#/services/documents/live/players';
import { placeScore, type SectionScore } from './placeScore';
import { getMarketsByPlayer, type PlayMarketGroup } from './playMarkets';
import { HalfInningRowType } from './vocabulary';

/** A batter who comes next, with the markets on what they will do. */
export interface UpcomingBatter extends NextBatter {
  marketGroups: readonly PlayMarketGroup[];
}

type BatMarketsEntry = Extract<HalfInningEntry, { type: 'BAT_MARKETS' }>;
export type EnrichedEntry =
  | Exclude<HalfInningEntry, BatMarketsEntry>
  | (Omit<BatMarketsEntry, 'tabs'> & { tabs: readonly UpcomingBatter[] });

export interface HalfInning extends Omit<HalfInningRecord, 'rows'>, SectionScore {
  rows?: readonly EnrichedEntry[];
}

export interface Inning extends Omit<InningRecord, 'halfs'>, SectionScore {
  halfs?: readonly HalfInning[];
}

/** The innings with their teams. One that its document leaves out in part is taken from the reference. */
export function enrichInnings(
  reference: PlayByPlayDocument | undefined,
  { innings, stats }: PlayByPlayDocument,
  players: LivePlayersDocument | undefined,
  markets: PlayerMarketsDocument | undefined,
): Inning[] | undefined {
  // Missing tabs become an empty list, so later code can rely on an array.
  const enrichEntry = (entry: HalfInningEntry): EnrichedEntry =>
    entry.type === HalfInningRowType.BAT_MARKETS
      ? {
          ...entry,
          tabs: (entry.tabs ?? []).map((batter) => ({
            ...batter,
            marketGroups: getMarketsByPlayer(markets, batter.players, stats),
          })),
        }
      : entry;
  const enrichHalf = (half: HalfInningRecord): HalfInning => ({
    ...half,
    ...placeScore(half.score, players),
    rows: half.rows?.map(enrichEntry),
  });
  return innings?.map((inning) => {
    // A partial inning that the reference doesn't have either remains as it is, still marked
    // partial, and its rows then show a loading row.
    const known = inning.isPartialInning && reference?.innings?.find(({ key }) => key === inning.key);
    const whole = known || inning;
    // A known inning replaces the current one as a whole, score included; the two are not merged
    // field by field.
    return { ...whole, ...placeScore(whole.score, players), halfs: whole.halfs?.map(enrichHalf) };
  });
}
