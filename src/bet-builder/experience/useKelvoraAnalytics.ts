import { OBP_SOURCE } from '#/analytics/bets';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { AppThunk } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';

const logKelvoraOpened =
  (entryPoint: string, eventId: string | number | undefined): AppThunk =>
  (_dispatch, getState, { analytics }) =>
    analytics.log(EventNames.KELVORA_OPENED, () => {
      const { events, competitions } = getState().cache.cmsContent;
      const event = events[Number(eventId)];
      const competition = competitions[event?.competitionId ?? '']?.name;
      return {
        module: OBP_SOURCE.KELVORA,
        entryPoint,
        ...(eventId && { eventId, eventName: event?.name, competition }),
      };
    });

/** Tells once from where the page was opened. */
export function useKelvoraAnalytics() {
  const dispatch = useStoreDispatch();
  const { eventId } = useScreenRouteParams<{ eventId?: string | number }>();
  useWhenOpened(useScreenRouteKey(), () => {
    dispatch(logKelvoraOpened(getGlobalRouterState()?.previousRoute?.name ?? 'unknown_route', eventId));
  });
}
