import type { Analytics } from '#/analytics/analyticsTypes';
import type { PxEventListener } from './corePx';
import { eventCategory, PxAnalyticsEvent } from './pxAnalyticsEvent';

/** An event of the shell: its name and what belongs to it. */
export interface PxEvent {
  name: string;
  payload?: Readonly<Record<string, unknown>>;
  [field: string]: unknown;
}

/** The events that the app itself looks at. */
const PerimeterXNativeEventListenerTypes = {
  FAILED_TO_INITIALIZE: 'failed-to-initialise',
  CAPTCHA_REQUESTED: 'captcha-requested',
  CAPTCHA_CLOSED: 'captcha-closed',
  INIT_DETAILED: 'init-detailed',
} as const;

/** The fields that belong into the payload, by event; any other event stays as the shell sent it. */
const PAYLOAD_FIELDS: Readonly<Partial<Record<string, readonly string[]>>> = {
  'failed-to-initialise': ['environment'],
  'failed-to-initialise-perimeterx-sdk': ['environment', 'error', 'appId'],
  challenge_will_be_presented_by_px_sdk: ['url'],
};

export function toPxEvent(event: PxEvent): PxEvent {
  const fields = PAYLOAD_FIELDS[event.name];
  if (!fields) return event;
  return { name: event.name, payload: Object.fromEntries(fields.map((field) => [field, event[field]])) };
}

/** Reports how the shell's bot defence started. */
export function getCorePxEventListeners(analytics: Pick<Analytics, 'log'>): PxEventListener {
  return ({ name, payload }) => {
    if (name === PerimeterXNativeEventListenerTypes.FAILED_TO_INITIALIZE) {
      analytics.log(PxAnalyticsEvent.PERIMETER_X_INITIALIZATION_FAILURE, () => ({
        eventCategory,
        isPerimeterXInitializationError: true,
      }));
    }
    if (name === PerimeterXNativeEventListenerTypes.INIT_DETAILED) {
      analytics.log(PxAnalyticsEvent.PERIMETER_X_INITIALIZATION_DETAIL, () => ({
        eventCategory,
        eventLabel: payload?.msg,
      }));
    }
  };
}
