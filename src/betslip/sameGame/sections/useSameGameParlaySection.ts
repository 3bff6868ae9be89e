/*
 * Lists the rows of a same game parlay that stands by itself: details, label, selections and
 * closing space. The list is empty when no parlay is picked or when the bet on several games is
 * shown, whose own section then lists the legs.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import type { SameGameParlay } from '../../model/betslipTypes';
import { getSameGameParlays, getSGPEventIdForConflict } from '../../model/selectors/sgpSelectors';
import { BetslipContainerKey, type BetslipItem } from '../../screen/sections/betslipItem';
import {
  createOverviewAccessibilityLabel,
  ITEM_SEPARATOR_SGP_0_FULL,
  SECTION_SPACE_SGP_AFTER,
} from '../../screen/sections/itemFactories';
import { getShowSGPMultiples } from '../../screen/sections/shownBets';
import { createSGPDetailsCell, createSGPRunners } from './sgpItems';

/** Selections that can't be combined come first: the bet waits for the customer to take some of them off. */
function getShownParlay(state: RootState): SameGameParlay | undefined {
  // The id isn't limited to conflicts: a lone parlay without any is found this way too.
  const eventId = getSGPEventIdForConflict(state);
  return eventId === undefined ? undefined : getSameGameParlays(state)[eventId];
}

/**
 * The rows are built anew only when the picked record or the flag changes. The joining line starts
 * at the first leg and ends at the last, since no rows above or below are said to continue it.
 */
export const getSameGameParlayItems = createSelector(
  getShownParlay,
  getShowSGPMultiples,
  (record, isPartOfMultiple): BetslipItem[] =>
    record && !isPartOfMultiple
      ? [
          createSGPDetailsCell(record),
          createOverviewAccessibilityLabel(BetslipContainerKey.SGP, record.betWithOdds?.bet.legs.length),
          ...createSGPRunners(record, 'sgp', { withJoiningLines: true }),
          ITEM_SEPARATOR_SGP_0_FULL,
          SECTION_SPACE_SGP_AFTER,
        ]
      : [],
);

/** The legs of the betslip's one same game parlay. */
export const useSameGameParlaySection = (): BetslipItem[] => useStateSelector(getSameGameParlayItems);
