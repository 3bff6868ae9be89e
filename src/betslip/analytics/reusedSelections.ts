import { concatMap, type Observable } from 'rxjs';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import type { EventPayload } from '#/analytics/analyticsTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { findBetsTab } from '#/event/model/betsTab';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { type EffectAction, logEvent } from '#/store/effects/effectActions';
import type { AppStore, RootState } from '#/store/storeTypes';
import { makeDeepLinkInfo } from '#/markets/selections/analytics/selectionSource';
import { getSingles } from '../model/selectors/betslipSelectors';
import type { Selection } from '../model/betslipTypes';

/** Nothing off the event page. */
export function getEventPageHasBetsTabAnalytics({ cache }: RootState): { hasBetsTab: boolean } | undefined {
  const route = getGlobalRouterState()?.route;
  if (route?.name !== RouteNames.EVENT) return undefined;
  const { eventName } = route.params;
  const eventId = eventIdFromEventNameURLPart(typeof eventName === 'string' ? eventName : undefined);
  const record = eventId === undefined ? undefined : cache.eventRecords[eventId];
  return { hasBetsTab: findBetsTab(record?.tabs.tabRecords) };
}

const makeReuseSelectionsAnalyticsPayload =
  ({ source, legs: [leg] }: Selection): EventPayload =>
  ({ store }) => {
    const state = store.getState();
    return {
      eventLabel: 're-used_selections',
      eventCategory: EventCategories.BET,
      deepLinkInfo: makeDeepLinkInfo(state, leg, source),
      module: BetModule.BETSLIP,
      ...getEventPageHasBetsTabAnalytics(state),
    };
  };

/** Betting on the same selections once more counts as adding them. */
export const makeReuseSelectionsAnalytic$ = (
  retentions$: Observable<unknown>,
  store: Pick<AppStore, 'getState'>,
): Observable<EffectAction> =>
  retentions$.pipe(
    concatMap(() =>
      Object.values(getSingles(store.getState())).map((selection) =>
        logEvent(EventNames.ADD_TO_BETSLIP, makeReuseSelectionsAnalyticsPayload(selection)),
      ),
    ),
  );
