/*
 * Lists every selection as a single bet, under a header that folds the list when a combined bet
 * stands above it. The selector turns each single into its row, an optional fee row and a line,
 * then decides from the header and the expander whether these are included. Selections that are
 * closed or suspended keep their row here but lose the fee. An empty betslip gives no rows at all.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getCalculatedUsedBonusBetAmount } from '#/rewards/model/betRewardSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import type { Selection } from '../../model/betslipTypes';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getClosedOrSuspendedRunners } from '../../model/selectors/mainSelectors';
import { getValidWagerAmount } from '../../model/selectors/getValidWagerAmount';
import type { BetslipItem } from './betslipItem';
import { fullSeparator, SECTION_SPACE_STRAIGHTS_AFTER } from './itemFactories';
import { VM } from './VM';
import { getHasUncombinableParlay, getShowSGPContainer, getShowSGPMultiples } from './shownBets';

const sectionName = 'straightsExpander';

export const getIsStraightsExpanded = ({ betslip }: RootState) => betslip.betslipExpanders.straightsExpanded;

/** Singles fold when something above them bets on them together. */
const getHasHeader = (state: RootState) =>
  Object.keys(getSingles(state)).length > 1 &&
  (getShowSGPContainer(state) || getShowSGPMultiples(state) || !getHasUncombinableParlay(state));

/**
 * Makes the rows of one single: the selection, its fee if it has one, and a line below unless it
 * is the last.
 */
function listSingle(
  marketSelectionId: string,
  single: Selection,
  isLast: boolean,
  sequence: number,
  isStopped: boolean,
): BetslipItem[] {
  const [leg] = single.legs;
  // A single without a leg has no market or selection to show and adds no rows.
  if (!leg) return [];
  const { marketId, selectionId } = leg;
  const items: BetslipItem[] = [
    { type: VM.Selection, marketId, selectionId, marketSelectionId, lastSelection: isLast },
  ];
  // The fee stands directly under the selection that it belongs to, and only while that can be bet
  // on.
  if (single.betFee && !isStopped) {
    items.push({
      type: VM.BetFeeRow,
      sectionName,
      betKey: marketSelectionId,
      betFee: single.betFee,
      totalWagerAmount: getValidWagerAmount(single),
      usedBonusBetAmount: getCalculatedUsedBonusBetAmount([{ bet: single }]),
    });
  }
  // The last single gets no line of its own, since the section's closing line follows it.
  return isLast ? items : [...items, fullSeparator(sectionName, sequence)];
}

export const getStraightsItems = createSelector(
  getSingles,
  getIsStraightsExpanded,
  getHasHeader,
  getClosedOrSuspendedRunners,
  (singles, isExpanded, hasHeader, stopped): BetslipItem[] => {
    const entries = Object.entries(singles);
    if (entries.length === 0) return [];
    // Stopped runners are turned into the same ids that the singles are stored under, so they can
    // be matched by key.
    const stoppedIds = stopped.map(getRunnerId);
    const bets = entries.flatMap(([id, single], index) =>
      listSingle(id, single, index === entries.length - 1, index, stoppedIds.includes(id)),
    );
    // Without a header there is nothing to unfold the list with, so the bets are shown whatever
    // the expander says. The closing line has number -1 because the lines between singles use
    // their indexes from 0 up, and equal numbers would give equal keys.
    return [
      ...(hasHeader ? [{ type: VM.StraightsExpanderHeader }] : []),
      ...(isExpanded || !hasHeader ? bets : []),
      fullSeparator(sectionName, -1),
      SECTION_SPACE_STRAIGHTS_AFTER,
    ];
  },
);

/** Every selection as a bet of its own, also those that are legs of a bet above. */
export const useStraightsExpanderSection = (): BetslipItem[] => useStateSelector(getStraightsItems);
