import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getClosedOrSuspendedRunners, getRunnersFromSingles } from '../../model/selectors/mainSelectors';
import type { BetslipItem, ParlayRunnerItem } from './betslipItem';
import { fullSeparator, SECTION_SPACE_SUSPENDED_AFTER, SUSPENDED_SELECTIONS_MESSAGE } from './itemFactories';
import { getParlayBetWithOddsLegs } from './shownBets';
import { VM } from './VM';

const sectionName = 'suspendedOrClosed';

/**
 * What has dropped out of a bet on several selections. With one left there is no such bet, and each row says it itself;
 * but a parlay stays until it is priced anew, and lists only what is open.
 */
export const getSuspendedItems = createSelector(
  getRunnersFromSingles,
  getClosedOrSuspendedRunners,
  (state: RootState) => getParlayBetWithOddsLegs(state).length > 0,
  (runners, stopped, hasParlay): BetslipItem[] => {
    if (stopped.length === 0 || (runners.length - stopped.length <= 1 && !hasParlay)) return [];
    const rows = stopped.map(({ marketId, selectionId, handicap }, sequence): ParlayRunnerItem => ({
      type: VM.ParlayRunner,
      runner: { marketId, selectionId, handicap },
      sectionName,
      showTopJoiningLine: false,
      showBottomJoiningLine: false,
      isLast: sequence === stopped.length - 1,
      sequence,
      isInSuspendedSection: true,
    }));
    return [
      fullSeparator(sectionName, 0),
      SUSPENDED_SELECTIONS_MESSAGE,
      ...rows,
      fullSeparator(sectionName, 1),
      SECTION_SPACE_SUSPENDED_AFTER,
    ];
  },
);

export const useMainBetSuspendedOrClosedSection = (): BetslipItem[] => useStateSelector(getSuspendedItems);
