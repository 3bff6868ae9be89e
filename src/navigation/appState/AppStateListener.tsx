import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { DeveloperEvents } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RegionContext } from '#/config/session/RegionContext';
import { forgetPastGames } from '#/store/content/contentActions';
import { setPersistedState } from '#/store/preload/persistedState';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { appStateActions, QVAppStateStatus } from '../model/appStateSlice';
import { checkOdds } from './checkOdds';
import { handleActive } from './handleActive';
import useOrientationChangeListener from './useOrientationChangeListener';
import { useRotationLock } from './useRotationLock';
import { useStoredDecisions } from './useStoredDecisions';

const inForeground = { isInBackground: false, backgroundTimestamp: null as number | null };

/** Ties session, stored state and region to the app's coming and going on the phone. Draws nothing. */
export function AppStateListener() {
  useRotationLock();
  useOrientationChangeListener();
  useStoredDecisions();
  const { store, storage, accountManager, analytics } = useDependencies();
  const { setAppRegion } = useContext(RegionContext);
  const dispatch = useStoreDispatch();
  const absence = useRef(inForeground);

  async function checkAppData(isInitialLoad: boolean) {
    try {
      await (isInitialLoad ? accountManager.getSessionOnInitialLoad() : accountManager.resumeSession());
      dispatch(checkOdds());
    } catch (error) {
      analytics.logDev(DeveloperEvents.SESSION_CHECK_FAILED, { isInitialLoad, message: String(error) });
    }
  }

  const start = useEffectEvent(() => {
    dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
    void checkAppData(true);
  });

  const follow = useEffectEvent((status: AppStateStatus) => {
    dispatch(appStateActions.updateAppState(status as QVAppStateStatus));
    if (status === QVAppStateStatus.ACTIVE) {
      handleActive({ ...absence.current, setAppRegion, checkAppData });
      absence.current = inForeground;
    }
    if (status === QVAppStateStatus.BACKGROUND) dispatch(forgetPastGames(Date.now()));
    if (status === QVAppStateStatus.BACKGROUND || status === QVAppStateStatus.INACTIVE) {
      setPersistedState(storage, store.getState());
    }
    if (status === QVAppStateStatus.BACKGROUND) {
      accountManager.pauseSession();
      absence.current = { isInBackground: true, backgroundTimestamp: Date.now() };
    }
  });

  useEffect(() => {
    start();
    const subscription = AppState.addEventListener('change', (status) => follow(status));
    return () => subscription.remove();
  }, []);

  return null;
}
