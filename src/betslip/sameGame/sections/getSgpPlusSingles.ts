/*
 * Finds the legs that stand beside the same game parlays in the bet on several games. The bet's
 * own combinations decide when there are some; until then the answer is worked out from the
 * singles, less what the parlays hold.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetLeg } from '../../model/betslipTypes';
import { isBettableSGP } from '../../model/entries/betEntries';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getSameGameMultiples, getSameGameParlays } from '../../model/selectors/sgpSelectors';

/** The selections of the bet on several games that belong to none of its same game parlays. */
export const getSgpPlusSingles = createSelector(
  getSameGameMultiples,
  getSameGameParlays,
  getSingles,
  ({ betCombination }, sameGameParlays, singles): BetLeg[] => {
    // A combination with a legGroup is a same game parlay and is skipped; another gives its first
    // runner, or nothing if it has none.
    if (betCombination?.legCombinations) {
      return betCombination.legCombinations.flatMap(({ legGroup, runners = [] }) =>
        legGroup ? [] : runners.slice(0, 1),
      );
    }
    const records = Object.values(sameGameParlays);
    // Conflicts count as part of their game too: legs a-1 and b-1 with conflict c-1 leave only d-1
    // of four singles.
    const ofGames = new Set(
      records.flatMap((record) => [
        ...(isBettableSGP(record) ? (record.betWithOdds?.bet.legs ?? []) : []).map(getRunnerId),
        ...record.runnerConflicts.map(getRunnerId),
      ]),
    );
    return Object.entries(singles).flatMap(([id, { legs }]) => (ofGames.has(id) ? [] : legs.slice(0, 1)));
  },
);
