/*
 * Opens the bet builder as a screen: it logs the opening, then draws one of two bodies, as
 * ZEP_USE_CHAPI says. With the flag on, useOfferedGames feeds KelvoraPage, which draws
 * KelvoraExperience for the selected game. With it off, the earlier body comes from a dynamic
 * import.
 */
import { OBP_SOURCE } from '#/analytics/bets';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { AppThunk } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { KelvoraExperience } from './KelvoraExperience';
import { KelvoraPage } from './KelvoraPage';
import { useOfferedGames } from './switcher/useOfferedGames';

/** The page whose games and cards the content service lays out. */
const KelvoraScreenBody = () => <KelvoraPage {...useOfferedGames()} Experience={KelvoraExperience} />;

/**
 * A thunk, because the names for the event are in the store and the caller has only an id. Opened
 * with event 8, it logs the id, name and competition next to the module and entry point; opened
 * without an event, the spread adds nothing and those three fields are left out.
 */
const logKelvoraOpened =
  (entryPoint: string, eventId: string | number | undefined): AppThunk =>
  (_dispatch, getState, { analytics }) =>
    analytics.log(EventNames.KELVORA_OPENED, () => {
      const { events, competitions } = getState().cache.cmsContent;
      // Without an id this looks up NaN and finds nothing, and the optional chaining after it
      // copes with an event that isn't cached.
      const event = events[Number(eventId)];
      const competition = competitions[event?.competitionId ?? '']?.name;
      return {
        module: OBP_SOURCE.KELVORA,
        entryPoint,
        ...(eventId && { eventId, eventName: event?.name, competition }),
      };
    });

/** Tells once from where the page was opened. */
function useKelvoraAnalytics() {
  const dispatch = useStoreDispatch();
  const { eventId } = useScreenRouteParams<{ eventId?: string | number }>();
  // The game is the one in the route, which may have none yet: KelvoraPage picks one and writes it
  // there itself.
  useWhenOpened(useScreenRouteKey(), () => {
    dispatch(logKelvoraOpened(getGlobalRouterState()?.previousRoute?.name ?? 'unknown_route', eventId));
  });
}

// Few customers still have the earlier kind.
const GraphScreenBody = lazyPart(async () => (await import('../earlier/GraphScreenBody')).GraphScreenBody);

/** The bet builder on a page of its own. */
export default function KelvoraScreen() {
  // Called before the choice of body, so both kinds are logged alike.
  useKelvoraAnalytics();
  return useFeatureFlag(Flag.ZEP_USE_CHAPI) ? <KelvoraScreenBody /> : <GraphScreenBody />;
}
