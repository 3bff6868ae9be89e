import { filter, type MonoTypeOperatorFunction } from 'rxjs';
import type { StoredKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { EffectAction } from '#/store/effects/effectActions';
import type { betslipActions } from '../model/betslipSlice';

export type BetAttempt = ReturnType<typeof betslipActions.placeBet>;
export type BetFailure = ReturnType<typeof betslipActions.placeBetError>;
export type BetSuccess = ReturnType<typeof betslipActions.placeBetSuccess>;

/** Lets a single effect through for as long as the device keeps its storage. */
export const firstOnDevice = (storage: AppStorage, storageKey: StoredKey): MonoTypeOperatorFunction<EffectAction> =>
  filter(() => {
    if (storage.getItem(storageKey) === 'true') return false;
    storage.setItem(storageKey, 'true');
    return true;
  });
