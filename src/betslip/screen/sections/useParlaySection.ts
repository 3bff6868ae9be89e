import { createSelector } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getShowParlay } from '../../model/selectors/mainSelectors';
import { BetslipContainerKey, type BetslipItem } from './betslipItem';
import {
  createOverviewAccessibilityLabel,
  ITEM_SEPARATOR_PARLAY_0_FULL,
  SECTION_SPACE_PARLAY_AFTER,
} from './itemFactories';
import { generateParlayLegs } from './generateParlayLegs';
import { getParlayBetWithOddsLegs } from './shownBets';

const noItems: BetslipItem[] = [];

const getRunnerItems = createSelector(
  getParlayBetWithOddsLegs,
  getSingles,
  getRunnerInfos,
  // A leg that the customer has removed stays in the parlay until that is priced anew.
  (legs, singles, infos) => {
    const remaining = legs.filter((leg) => singles[getRunnerId(leg)]);
    return generateParlayLegs(remaining, infos, 'parlay');
  },
);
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
