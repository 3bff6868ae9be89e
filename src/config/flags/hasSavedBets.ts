import { Flag } from './flag';

const savingFlags = [Flag.PLIM_ENABLE_SAVED_BETS_REVAMP, Flag.VORN_SAVED_BETS_176] as const;

/** Whether bets can be kept for later, by the service or on the device. */
export const hasSavedBets = () => savingFlags.some((flag) => QVFeatureFlags.get(flag));
