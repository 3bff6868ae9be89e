/*
 * Builds the parlay section: a label for screen readers, the legs joined by lines, then a
 * separator and a space. The legs come from the parlay as it was last priced and pass two filters,
 * first those still among the singles, then those open for betting. Memoized selectors do the
 * work, and the hook only reads the result from the store.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunnerInfos, isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetLeg } from '../../model/betslipTypes';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getShowParlay } from '../../model/selectors/mainSelectors';
import { BetslipContainerKey, type BetslipItem, type ParlayRunnerItem } from './betslipItem';
import {
  createOverviewAccessibilityLabel,
  ITEM_SEPARATOR_PARLAY_0_FULL,
  SECTION_SPACE_PARLAY_AFTER,
} from './itemFactories';
import { getParlayBetWithOddsLegs } from './shownBets';
import { VM } from './VM';

/** The rows of the legs that can be bet on, joined from the first to the last. */
function generateParlayLegs(legs: readonly BetLeg[], runnerInfos: RunnerInfos): ParlayRunnerItem[] {
  // The sequence counts open legs only, so the joining lines have no gap: of a, b and c with b
  // suspended, a and c become 0 and 1, and c is the last.
  const openLegs = legs.filter((leg) => !isClosedOrSuspendedSingleRunner(runnerInfos, getRunnerId(leg)));
  return openLegs.map((runner, sequence) => {
    const isLast = sequence === openLegs.length - 1;
    return {
      type: VM.ParlayRunner,
      runner,
      sectionName: 'parlay',
      showTopJoiningLine: sequence > 0,
      showBottomJoiningLine: !isLast,
      isLast,
      sequence,
    };
  });
}

/**
 * Shared by all states without a parlay, so the selector returns the same array and its readers
 * see no change.
 */
const noItems: BetslipItem[] = [];

const getRunnerItems = createSelector(
  getParlayBetWithOddsLegs,
  getSingles,
  getRunnerInfos,
  // A leg that the customer has removed stays in the parlay until that is priced anew.
  (legs, singles, infos) => {
    // The ids of the legs must be made the way the keys of the singles are. With legs a-1, b-1 and
    // c-1 and singles a-1 and c-1, the rows are those of a and c.
    const remaining = legs.filter((leg) => singles[getRunnerId(leg)]);
    return generateParlayLegs(remaining, infos);
  },
);
/**
 * Whether there are legs is asked of the priced parlay, before the filters, while the label counts
 * the rows left after them: 2 when one of three legs is suspended.
 */
export const getParlayItems = createSelector(
  getShowParlay,
  (state) => getParlayBetWithOddsLegs(state).length > 0,
  getRunnerItems,
  (isShown, hasLegs, runners) =>
    isShown && hasLegs
      ? [
          createOverviewAccessibilityLabel(BetslipContainerKey.PARLAY, runners.length),
          ...runners,
          ITEM_SEPARATOR_PARLAY_0_FULL,
          SECTION_SPACE_PARLAY_AFTER,
        ]
      : noItems,
);

export const useParlaySection = (): BetslipItem[] => useStateSelector(getParlayItems);
