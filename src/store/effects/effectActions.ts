import type { UnknownAction } from '@reduxjs/toolkit';
import type { EventPayload } from '#/analytics/analyticsTypes';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { RouteParams } from '#/navigation/router/routerTypes';

export const DISPATCH = 'DISPATCH';
/** The name that streams bound to a component use for it. */
export const REDUX = DISPATCH;
export const ANALYTICS = 'ANALYTICS';
export const NAVIGATE = 'NAVIGATE';
export const GO_BACK_WITHIN_SITE = 'GO_BACK_WITHIN_SITE';

/** What the app's streams ask for. They cause nothing themselves: start-up carries their effects out. */
export type EffectAction =
  | { type: typeof DISPATCH; payload: UnknownAction }
  | { type: typeof ANALYTICS; payload: { event: EventName; payload: EventPayload } }
  | {
      type: typeof NAVIGATE;
      payload: { routeName: string; routeParams?: RouteParams; goBackWithinSiteFirst?: boolean };
    }
  | { type: typeof GO_BACK_WITHIN_SITE };

export const logEvent = (event: EventName, payload: EventPayload): EffectAction => ({
  type: ANALYTICS,
  payload: { event, payload },
});
