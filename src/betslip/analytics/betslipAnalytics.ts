/*
 * Watches the customer's edits of a bet and turns a wager that is in error into one analytics
 * effect. The action serves just to find the bet; the verdict on the amount is read from the
 * store, so it has to be there by the time the action arrives.
 */
import { concatMap, type Observable } from 'rxjs';
import { BetModule, EventCategories, EventLabel, EventNames } from '#/analytics';
import { type EffectAction, logEvent } from '#/store/effects/effectActions';
import { BetInputValuesErrorType } from '#/store/maths/betInput';
import type { AppStore } from '#/store/storeTypes';
import { getEntryValue } from '../model/entries/betEntries';
import { betslipActions } from '../model/betslipSlice';

/** Reports each wager that the customer types outside the allowed range. */
export const betslipAnalytics$ = (store: Pick<AppStore, 'getState' | 'observe'>): Observable<EffectAction> =>
  store.observe<ReturnType<typeof betslipActions.changeBetFieldByUser>>(betslipActions.changeBetFieldByUser.type).pipe(
    concatMap(({ payload }) => {
      const wager = getEntryValue(store.getState().betslip, payload.betKey)?.WAGER;
      // An invalid wager isn't out of range, so it is left out. Comparing with undefined lets an
      // error with an empty message through.
      if (wager?.error === undefined || wager.errorType === BetInputValuesErrorType.INVALID) return [];
      // With INVALID gone, whatever isn't MAX is labelled too small.
      const isTooLarge = wager.errorType === BetInputValuesErrorType.MAX;
      return [
        logEvent(EventNames.BETSLIP_FIELD_ERROR, {
          eventCategory: EventCategories.BET,
          eventLabel: isTooLarge ? EventLabel.WAGER_AMOUNT_STAKE_TOO_LARGE : EventLabel.WAGER_AMOUNT_STAKE_TOO_SMALL,
          module: BetModule.BETSLIP,
        }),
      ];
    }),
  );
