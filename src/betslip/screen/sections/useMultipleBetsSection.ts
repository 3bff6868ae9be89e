/*
 * Lists the bets on several selections as rows with a title and the key of their bet. The selector
 * looks at what the betslip holds and adds the same game multiple first, then the parlay, then one
 * row for each same game parlay that can be bet on. The hook at the end reads that list from the
 * store.
 */
import { createSelector } from '@reduxjs/toolkit';
import { BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { isBettableSGP } from '../../model/entries/betEntries';
import type { BetslipItem, MultipleBetItem } from '../items/betslipItem';
import { VM } from '../items/VM';
import { sameRecords } from './sameRecords';

const titleOf = (key: 'title' | 'sgpTitleWithLegs' | 'sgpMultiTitle') =>
  QVLocalisedString(`betSlipContainer.parlayCell.${key}`);

/** The bets on several selections, with their inputs. */
const getMultipleBets = createSelector(
  ({ betslip }: RootState) => betslip.sameGameMultiples.betWithOdds !== undefined,
  ({ betslip }: RootState) => betslip.parlay.betWithOdds !== undefined,
  ({ betslip }: RootState) => betslip.sameGameParlay,
  (hasSGPMultiple, hasParlay, sameGameParlays): BetslipItem[] => {
    // Rows are gathered without their type, which the last step adds to all of them alike.
    const bets: Omit<MultipleBetItem, 'type'>[] = [];
    // The first two inputs are booleans, so a new price for the multiple or the parlay does not by
    // itself run this function again.
    if (hasSGPMultiple) {
      bets.push({ key: 'sgp-plus', betKey: { id: BetStateId.SAME_GAME_MULTIPLE }, title: titleOf('sgpMultiTitle') });
    }
    if (hasParlay) bets.push({ key: 'parlay', betKey: { id: BetStateId.PARLAY }, title: titleOf('title') });
    // Beside a bet on several games they stand in a section of their own.
    const shownParlays = hasSGPMultiple ? [] : Object.values(sameGameParlays);
    for (const entry of shownParlays) {
      if (!isBettableSGP(entry)) continue;
      const { eventId } = entry;
      const betKey = { id: BetStateId.SAME_GAME, eventId } as const;
      // The event id keeps the keys of several same game parlays apart: event 7 gives 'sgp-7'.
      bets.push({ key: `sgp-${eventId}`, betKey, title: titleOf('sgpTitleWithLegs') });
    }
    return bets.map((bet) => ({ type: VM.MultipleBet, ...bet }));
  },
  sameRecords,
);

export const useMultipleBetsSection = (): BetslipItem[] => useStateSelector(getMultipleBets);
