/*
 * Ties button presses, by dialog id and button, to their effects while the component that uses the
 * hook is mounted. Confirming a log-out saves state, a timeout leads to the log-in, and the
 * session error is only logged for analytics.
 */
import { useContext } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { RegionContext } from '#/config/session/RegionContext';
import { useAlert } from '#/navigation/dialogs/useAlerts';
import { DialogConstants as Ids } from '#/navigation/model/DialogConstants';
import { setPersistedState } from '#/store/preload/persistedState';

/** What the buttons of the dialogs at a session's end do. */
export function useLogoutDialogAnswers() {
  const { store, storage, router, analytics } = useDependencies();
  const { setAppRegion } = useContext(RegionContext);
  useAlert(Ids.DIALOG_ID_SESSION_ERROR, 'neutral', () =>
    analytics.log(EventNames.SAW_MODAL, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: 'something_went_wrong.forced_logout',
    }),
  );
  useAlert(Ids.DIALOG_ID_LOGOUT_SUCCESS, 'positive', () => {
    // The state is read at the press, so what is saved includes changes made while the dialog was
    // open.
    setPersistedState(storage, store.getState());
    // Only the native app lets go of its region here; a browser keeps it.
    if (isNative) setAppRegion(null);
  });
  useAlert(Ids.DIALOG_ID_SESSION_TIMEOUT, 'positive', () => {
    router.router.navigate(RouteNames.LOGIN, {}, { force: true });
  });
}
