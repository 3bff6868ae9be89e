import type { PayloadAction } from '@reduxjs/toolkit';
import type { BetInputField } from '#/store/maths/betInput';
import type { ObpBetKey } from '../bets/betIds';
import { getOfBet, withValueOfBet } from '../bets/byBet';
import type { ObpState } from '../obpState';
import { EntryValueUpdatedBy, getTermsOf, updateEntryValue } from './entryValue';

interface FieldChange {
  betKey: ObpBetKey;
  inputField: BetInputField;
  text: string | undefined;
}

function writeField(state: ObpState, { betKey, ...change }: FieldChange, updatedBy: EntryValueUpdatedBy) {
  const { storeKey } = betKey;
  const bet = getOfBet(state.betCombinations[storeKey], betKey);
  if (!bet) return;
  const { decimalOdds, ...terms } = getTermsOf(bet);
  if (!decimalOdds) return;
  const value = updateEntryValue({ ...change, ...terms, decimalOdds, updatedBy });
  state.entryValues[storeKey] = withValueOfBet(state.entryValues[storeKey], betKey, value);
}

export const entryReducers = {
  changeBetField(state: ObpState, { payload }: PayloadAction<FieldChange & { updatedBy: EntryValueUpdatedBy }>) {
    const { updatedBy, ...change } = payload;
    writeField(state, change, updatedBy);
  },
  changeBetFieldByUser(state: ObpState, { payload }: PayloadAction<FieldChange>) {
    writeField(state, payload, EntryValueUpdatedBy.USER);
  },
  changeBetFieldByReward(state: ObpState, { payload }: PayloadAction<FieldChange>) {
    writeField(state, payload, EntryValueUpdatedBy.REWARD);
  },
  clearEntryValuesByBetKey(state: ObpState, { payload: { betKey } }: PayloadAction<{ betKey: ObpBetKey }>) {
    state.entryValues[betKey.storeKey] = withValueOfBet(state.entryValues[betKey.storeKey], betKey, undefined);
  },
  /** Another game that is opened keeps what has been typed on the betslip of all games. */
  setInitialEntryValues(state: ObpState, { payload: { storeKey } }: PayloadAction<{ storeKey: string }>) {
    state.entryValues[storeKey] ??= {};
  },
};
