import type { RootState } from '#/store/storeTypes';
import { isBettableSGP } from '../entries/betEntries';
import { CurrentBetType, type SameGameParlay } from '../betslipTypes';

/** By event id. */
export const getSameGameParlays = ({ betslip }: RootState) => betslip.sameGameParlay;
export const getSameGameMultiples = ({ betslip }: RootState) => betslip.sameGameMultiples;

const hasConflicts = ({ runnerConflicts }: SameGameParlay) => runnerConflicts.length > 0;
const findEventId = (state: RootState, isWanted: (entry: SameGameParlay) => boolean) => {
  const entries = Object.values(getSameGameParlays(state));
  return (entries.find(isWanted) ?? entries[0])?.eventId;
};

/** The event of the same game parlay, one that can be bet on before any other. */
export const getSGPEventId = (state: RootState) => findEventId(state, isBettableSGP);
/** The event whose selections exclude each other: that is what the customer has to see. */
export const getSGPEventIdForConflict = (state: RootState) => findEventId(state, hasConflicts);

/** Some selections of one event can't be combined. */
export const hasSGPError = (state: RootState) => Object.values(getSameGameParlays(state)).some(hasConflicts);
/** The selections would make a multiple with same game parlays, but one of them stands in the way. */
export const hasSGPMultiplesErrorV2 = ({ betslip }: RootState) =>
  betslip.currentBetType === CurrentBetType.SGP_PLUS && betslip.sameGameMultiples.betCombination === undefined;

export const getSGPMultiplesCountSelections = ({ betslip }: RootState) => betslip.sameGameMultiples.selections;
export const getSGPMultiplesCountSameGameParlays = ({ betslip }: RootState) =>
  betslip.sameGameMultiples.sameGameParlays;
