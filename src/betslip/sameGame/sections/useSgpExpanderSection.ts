/*
 * Lists each same game parlay as a bet of its own beside the bet on several games. The header is
 * there whenever that bet is shown, and the parlays follow only while the section is unfolded.
 * Each one brings its details, its selections and, if it can be bet on, its wager inputs and fee.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getCalculatedUsedBonusBetAmount } from '#/rewards/model/betRewardSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import type { SameGameParlay } from '../../model/betslipTypes';
import { isBettableSGP } from '../../model/entries/betEntries';
import { getValidWagerAmount } from '../../model/selectors/getValidWagerAmount';
import { getSameGameParlays } from '../../model/selectors/sgpSelectors';
import type { BetslipItem } from '../../screen/sections/betslipItem';
import { createSectionSpace, fullSeparator } from '../../screen/sections/itemFactories';
import { VM } from '../../screen/sections/VM';
import { getShowSGPMultiples } from '../../screen/sections/shownBets';
import { createSGPDetailsCell, createSGPRunners } from './sgpItems';

const sectionName = 'sgpExpander';

export const getIsSGPExpanded = ({ betslip }: RootState) => betslip.betslipExpanders.sgpExpanded;

function listInputs(record: SameGameParlay): BetslipItem[] {
  const { eventId, betWithOdds } = record;
  // A parlay with only conflicts has no bet to put a wager on, so its block ends after the
  // conflicts.
  if (!isBettableSGP(record) || !betWithOdds) return [];
  const { bet } = betWithOdds;
  const inputs: BetslipItem = { type: VM.SameGameParlayInputs, eventId };
  // A missing fee and a fee of 0 are alike: the inputs stand without a fee row.
  if (!bet.betFee?.value) return [inputs];
  const fee: BetslipItem = {
    type: VM.BetFeeRow,
    sectionName,
    betKey: String(eventId),
    betFee: bet.betFee,
    totalWagerAmount: getValidWagerAmount(bet),
    usedBonusBetAmount: getCalculatedUsedBonusBetAmount([{ bet }]),
  };
  return [inputs, fee];
}

/**
 * Separators go between parlays only, so two parlays get one, with sequence 0; the section's
 * closing separator uses -1 and can't clash with them.
 */
function processExpandedSgpSection(records: readonly SameGameParlay[]): BetslipItem[] {
  return records.flatMap((record, sequence) => [
    createSGPDetailsCell(record),
    ...createSGPRunners(record, sectionName),
    ...listInputs(record),
    ...(sequence < records.length - 1 ? [fullSeparator(sectionName, sequence)] : []),
  ]);
}

/**
 * Folding leaves out the parlays but keeps the header, the closing separator and the space after.
 */
export const getSgpExpanderItems = createSelector(
  getShowSGPMultiples,
  getIsSGPExpanded,
  getSameGameParlays,
  (isShown, isExpanded, sameGameParlays): BetslipItem[] =>
    isShown
      ? [
          { type: VM.SameGameParlayExpanderHeader },
          ...(isExpanded ? processExpandedSgpSection(Object.values(sameGameParlays)) : []),
          fullSeparator(sectionName, -1),
          createSectionSpace({ sectionName, position: 'after' }),
        ]
      : [],
);

/** Beside the bet on several games: each same game parlay as a bet of its own. */
export const useSgpExpanderSection = (): BetslipItem[] => useStateSelector(getSgpExpanderItems);
