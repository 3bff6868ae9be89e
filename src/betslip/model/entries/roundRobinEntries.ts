import { BetInputField } from '#/store/maths/betInput';
import { getErrorText, getText, getValue, roundRobinEntryResolver } from './betEntries';
import type { Bet, BetslipState } from '../betslipTypes';

const ofRoundRobin =
  <Value>(read: (field: BetInputField, bet?: Bet) => Value, field: BetInputField) =>
  (betslip: BetslipState, betType: string): Value =>
    read(field, roundRobinEntryResolver(betslip, betType));

export const getRoundRobinWagerText = ofRoundRobin(getText, BetInputField.WAGER);
export const getRoundRobinToWinText = ofRoundRobin(getText, BetInputField.TO_WIN);
export const getRoundRobinWagerValue = ofRoundRobin(getValue, BetInputField.WAGER);
export const getRoundRobinToWinValue = ofRoundRobin(getValue, BetInputField.TO_WIN);
export const getRoundRobinWagerErrorText = ofRoundRobin(getErrorText, BetInputField.WAGER);
export const getRoundRobinToWinErrorText = ofRoundRobin(getErrorText, BetInputField.TO_WIN);
