/*
 * Keeps the dismissal of the casino games in storage and reports their closing and their presses
 * to analytics. Dismissing writes an end time and the check compares it with the time it is given,
 * so both depend on the same key and on milliseconds.
 */
import { EventCategories, EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { AppStorage } from '#/config/storage/storageTypes';
import { sanitizeURLPart } from '#/config/text/displayWords';
import { parseAddress } from '#/config/urls/parseAddress';

/** Until when the games stay hidden: milliseconds since 1970. */
const DISMISSED_UNTIL = 'RECENTLY_PLAYED_CASINO_MODULE';
const HOUR_IN_MS = 3_600_000;
const MODULE = 'bet_receipt_xsell_recently_played';

type Log = Pick<Analytics, 'log'>;

/** What is no number hides nothing. */
export const getIsDismissedState = (now: number, storage: AppStorage) => Number(storage.getItem(DISMISSED_UNTIL)) > now;

/**
 * Replaces any earlier end time instead of adding to it. With the default 24 hours it lies
 * 86,400,000 ms ahead.
 */
export const dismissRecentlyPlayedModule = (storage: AppStorage, hours = 24) =>
  storage.setItem(DISMISSED_UNTIL, String(Date.now() + hours * HOUR_IN_MS));

export const logClosed = (analytics: Log) =>
  analytics.log(EventNames.BET_RECEIPT_XSELL_MODULE_CLOSED, {
    eventCategory: EventCategories.SPORTSBOOK,
    eventLabel: 'quick_launch_module',
    module: MODULE,
  });

/** The game is named by its address: "harbor blackjack". */
export function logGamePress(analytics: Log, gameLink: string) {
  // Without a readable address the path is empty, and an empty label is logged as "Play Casino".
  const { pathname = '' } = parseAddress(gameLink) ?? {};
  analytics.log(EventNames.BET_RECEIPT_CTA_CLICKED, {
    EventCategory: EventCategories.SPORTSBOOK,
    EventLabel: sanitizeURLPart(pathname.slice(1)) || 'Play Casino',
    Module: MODULE,
  });
}
