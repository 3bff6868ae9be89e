import type { Analytics, EventParameters } from '#/analytics/analyticsTypes';
import { toForeignEventName } from '#/analytics/catalogue/eventNames';
import { brazeContentCards } from '#/shell/vendors/contentCards';
import type { InboxContentCard } from '../source/contentCards';
import type { AppName } from './appName';

type Log = Pick<Analytics, 'log'> | null;

function log(analytics: Log, event: 'inboxLoad' | 'contentCards', params: EventParameters) {
  analytics?.log(toForeignEventName(event), () => ({ event, ...params }));
}

const logContentCards = (analytics: Log, gaEventAction: string, params: EventParameters) =>
  log(analytics, 'contentCards', {
    gaEventCategory: 'content cards',
    gaEventAction,
    module: 'content cards',
    ...params,
  });

export const logInboxLoadedEvent = (analytics: Log, notificationAlerts: number, inboxVersion: AppName | null) =>
  log(analytics, 'inboxLoad', { notificationAlerts, inboxVersion });

export const logInboxOpenEvent = (analytics: Log, totalNotifications: number, inboxVersion: AppName | null) =>
  logContentCards(analytics, 'opened inbox', { module: 'header', totalNotifications, inboxVersion });

export interface Scrolling {
  hasUserScrolled: boolean;
  /** The furthest that the customer has got. */
  maxScrolledPosition: number;
}

export const logInboxClosedEvent = (
  analytics: Log,
  { hasUserScrolled, maxScrolledPosition }: Scrolling,
  totalNotifications: number,
  inboxVersion: AppName | null,
) =>
  logContentCards(analytics, 'closed inbox', {
    gaEventLabel: String(maxScrolledPosition),
    hasUserScrolled,
    totalNotifications,
    inboxVersion,
  });

interface CardClick {
  card: InboxContentCard;
  /** From 0. */
  position: number;
  hasUserScrolled: boolean;
  totalNotifications: number;
}

/** The vendor learns of it, too. */
export function logCardClickEvent(analytics: Log, { card, ...click }: CardClick, inboxVersion: AppName | null) {
  logContentCards(analytics, 'opened notification', { ...click, notificationId: card.id, inboxVersion });
  brazeContentCards()?.logContentCardClicked(card.id);
}
