/*
 * Builds the same game parlays anew from a pricing answer, keyed by event. Priced combinations go
 * in first, then the groups of runners that exclude each other are laid over them. The previous
 * entries only lend the bet to carry on from and whether the entry was expanded, so an event that
 * the answer doesn't mention drops out.
 */
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import { isBettableSGP } from '../entries/betEntries';
import { type BetLeg, type ImpliedBet, type SameGameParlay, SGPStatus } from '../betslipTypes';
import { betWithOddsGenerator } from './betWithOddsGenerator';
import { getCombinedRunners, withoutRepeats } from './runners';

interface SameGameParlayAnswer {
  betCombinations: readonly ImpliedBet[];
  /** Runners that can't be combined, by the group that pricing put them in. */
  nonCombinableGroups: Readonly<Record<string, BetLeg[]>>;
}

/** One entry for each event with selections that belong together, or that exclude each other. */
export function buildSameGameParlays(
  previous: Readonly<Record<string, SameGameParlay>>,
  markets: ById<CachedMarket>,
  { betCombinations, nonCombinableGroups }: SameGameParlayAnswer,
): Record<string, SameGameParlay> {
  const entries: Record<string, SameGameParlay> = {};
  const eventOf = (runner: BetLeg | undefined) => runner && markets[runner.marketId]?.eventId;

  for (const combination of betCombinations) {
    // The first runner stands for the whole combination; when its market is unknown, the
    // combination is skipped.
    const eventId = eventOf(getCombinedRunners(combination)[0]);
    if (eventId === undefined) continue;
    const former = previous[eventId];
    // Only a bettable entry has a bet whose input and last odds can be carried on; after a
    // conflict the bet starts afresh.
    const formerBet = isBettableSGP(former) ? former?.betWithOdds : undefined;
    entries[eventId] = {
      type: SGPStatus.BETTABLE,
      eventId,
      betWithOdds: betWithOddsGenerator(formerBet, combination),
      expanded: former?.expanded ?? false,
      runnerConflicts: [],
    };
  }
  for (const [group, conflicts] of Object.entries(nonCombinableGroups)) {
    // Conflicts are kept even if the event can't be found: the group's name then serves as the
    // key.
    const eventId = eventOf(conflicts[0]) ?? group;
    const expanded = previous[eventId]?.expanded ?? false;
    // An event may have several groups.
    const runnerConflicts = withoutRepeats([...(entries[eventId]?.runnerConflicts ?? []), ...conflicts]);
    // The order of the spreads matters: an event that already has a bet stays BETTABLE and keeps
    // it, while the merged conflicts come last and replace the former list.
    entries[eventId] = { type: SGPStatus.CONFLICT, eventId, expanded, ...entries[eventId], runnerConflicts };
  }
  return entries;
}
