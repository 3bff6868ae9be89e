import { differenceInHours } from 'date-fns';

const SOON_IN_HOURS = 48;

/** For notices that call customers back to a reward before its last day. */
export const isExpiryDateSoon = (expiry: Date): boolean => differenceInHours(expiry, Date.now()) < SOON_IN_HOURS;
