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
    const bets: Omit<MultipleBetItem, 'type'>[] = [];
    if (hasSGPMultiple) {
      bets.push({ key: 'sgp-plus', betKey: { id: BetStateId.SAME_GAME_MULTIPLE }, title: titleOf('sgpMultiTitle') });
    }
    if (hasParlay) bets.push({ key: 'parlay', betKey: { id: BetStateId.PARLAY }, title: titleOf('title') });
    for (const entry of Object.values(sameGameParlays)) {
      if (!isBettableSGP(entry)) continue;
      const { eventId } = entry;
      const betKey = { id: BetStateId.SAME_GAME, eventId } as const;
      bets.push({ key: `sgp-${eventId}`, betKey, title: titleOf('sgpTitleWithLegs') });
    }
    const conflict = Object.values(sameGameParlays).find(({ runnerConflicts }) => runnerConflicts.length > 0);
    return [
      ...(conflict ? [{ type: VM.ConflictsCell, sectionName: 'sgp', eventId: conflict.eventId } as const] : []),
      ...bets.map((bet) => ({ type: VM.MultipleBet, ...bet })),
    ];
  },
  sameRecords,
);

export const useMultipleBetsSection = (): BetslipItem[] => useStateSelector(getMultipleBets);
