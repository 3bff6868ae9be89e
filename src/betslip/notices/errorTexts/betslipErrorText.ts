/*
 * Builds a notice selector for each of three betslip views: main, round robin and teasers. A
 * selector runs its checks in a fixed order over the store's state and stops at the first one that
 * answers with a text. The text is paired with a type that depends on the check's place in the
 * list, not on what it says. When no check answers, the result is undefined and there is no
 * notice.
 */
import type { RootState } from '#/store/storeTypes';
import {
  availabilityMainBetslip,
  availabilityRoundRobin,
  availabilityTeasers,
  entryValueMainBetslip,
  entryValueRoundRobin,
  type ErrorCheck,
  insuficientFunds,
  pricingOthers,
  pricingRoundRobins,
  selectionsGone,
} from './attentionChecks';
import { type BetslipError, BetslipErrorType } from './betslipErrorType';
import { oddsChangeMainBetslip, oddsChangeRoundRobin, oddsChangeTeasers } from './movementChecks';

const convertIntoBetslipError =
  (check: ErrorCheck, type: BetslipErrorType) =>
  (state: RootState): BetslipError | undefined => {
    const copy = check(state);
    // The test is for undefined, so an empty text would still make a record, and the loop below
    // would return it.
    return copy === undefined ? undefined : { copy, type };
  };

/** One notice at a time: what needs the customer's attention, whether there are prices, then what has moved. */
function createNotice(attentionChecks: readonly ErrorCheck[], pricingCheck: ErrorCheck, movementCheck: ErrorCheck) {
  // The order is the priority: with too little money and moved odds at once, the customer reads
  // about the money first.
  const checks = [
    ...attentionChecks.map((check) => convertIntoBetslipError(check, BetslipErrorType.Regular)),
    convertIntoBetslipError(pricingCheck, BetslipErrorType.Unpriced),
    convertIntoBetslipError(selectionsGone, BetslipErrorType.Regular),
    convertIntoBetslipError(movementCheck, BetslipErrorType.OddsChange),
  ];
  return (state: RootState): BetslipError | undefined => {
    for (const check of checks) {
      const error = check(state);
      if (error) return error;
    }
    return undefined;
  };
}

// Each answer is a new record: compare with `isSameError`.
export const getBetslipErrorTextMain = createNotice(
  [insuficientFunds, entryValueMainBetslip, availabilityMainBetslip],
  pricingOthers,
  oddsChangeMainBetslip,
);
export const getBetslipErrorTextRoundRobin = createNotice(
  [insuficientFunds, entryValueRoundRobin, availabilityRoundRobin],
  pricingRoundRobins,
  oddsChangeRoundRobin,
);
export const getBetslipErrorTextTeasers = createNotice([availabilityTeasers], pricingOthers, oddsChangeTeasers);
