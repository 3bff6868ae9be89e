import type { EventNames } from '#/analytics/catalogue/eventNames';

/** Bot defence's rows of the event catalogue, which lies in a room above. */
export const PxAnalyticsEvent = {
  PERIMETER_X_CAPTCHA_REQUESTED: 'Perimeter X Captcha Requested',
  PERIMETER_X_CAPTCHA_COMPLETED: 'Perimeter X Captcha Completed',
  PERIMETER_X_INITIALIZATION_FAILURE: 'Perimeter X Initialization Failure',
  PERIMETER_X_INITIALIZATION_DETAIL: 'Perimeter X Initialization Detail',
} as const satisfies Partial<typeof EventNames>;

/** Of all these events. */
export const eventCategory = 'perimeter_x';
