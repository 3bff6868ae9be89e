import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { DeveloperEvents } from '#/analytics/catalogue/eventNames';
import { ageOf } from '#/config/dates/pastTime';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RegionContext } from '#/config/session/RegionContext';
import { forgetUnusedGames } from '#/store/content/shownIds';
import { setPersistedState } from '#/store/preload/persistedState';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { appStateActions, QVAppStateStatus } from '../model/appStateSlice';
import { getOpenPage } from '../routes/openPage';
import { checkOdds } from './checkOdds';
import { useBetsOfOtherTabs } from './useBetsOfOtherTabs';
import useOrientationChangeListener from './useOrientationChangeListener';
import { useRotationLock } from './useRotationLock';
import { useStoredDecisions } from './useStoredDecisions';

const BACKGROUND_LIMIT_IN_MS = 60 * 60 * 1000;

/** In an app that nobody leaves. What a customer comes across in that time is no burden yet. */
const FORGET_GAMES_EVERY_MS = 30 * 60 * 1000;

const inForeground = { isInBackground: false, backgroundTimestamp: null as number | null };

/** Ties session, stored state and region to the app's coming and going on the phone. Draws nothing. */
export function AppStateListener() {
  useRotationLock();
  useOrientationChangeListener();
  useStoredDecisions();
  useBetsOfOtherTabs();
  const { store, storage, accountManager, analytics } = useDependencies();
  const { setAppRegion } = useContext(RegionContext);
  const dispatch = useStoreDispatch();
  const absence = useRef(inForeground);
  const leave = () => {
    absence.current = { isInBackground: true, backgroundTimestamp: Date.now() };
  };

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
    // The customer may have left while the app started.
    if (AppState.currentState === QVAppStateStatus.BACKGROUND) leave();
  });

  const follow = useEffectEvent((status: AppStateStatus) => {
    const { isInBackground, backgroundTimestamp } = absence.current;
    const isBack = status === QVAppStateStatus.ACTIVE;
    const isLongAbsence = backgroundTimestamp !== null && ageOf(backgroundTimestamp) > BACKGROUND_LIMIT_IN_MS;
    // The customer may have travelled: the region is found out anew, and nobody sees this app again.
    if (isBack && isLongAbsence) return setAppRegion(null, getOpenPage());
    dispatch(appStateActions.updateAppState(status as QVAppStateStatus));
    if (isBack) {
      if (isInBackground) void checkAppData(false);
      absence.current = inForeground;
    }
    if (status === QVAppStateStatus.BACKGROUND) dispatch(forgetUnusedGames());
    if (status === QVAppStateStatus.BACKGROUND || status === QVAppStateStatus.INACTIVE) {
      setPersistedState(storage, store.getState());
    }
    if (status === QVAppStateStatus.BACKGROUND) {
      accountManager.pauseSession();
      leave();
    }
  });

  /** The next window, or the app of the next region, goes on with what the customer has decided by now. */
  const end = useEffectEvent(() => {
    setPersistedState(storage, store.getState());
    dispatch(appStateActions.updateAppState(QVAppStateStatus.ENDED));
  });

  useEffect(() => {
    start();
    const subscription = AppState.addEventListener('change', (status) => follow(status));
    const timer = setInterval(() => dispatch(forgetUnusedGames()), FORGET_GAMES_EVERY_MS);
    return () => {
      subscription.remove();
      clearInterval(timer);
      end();
    };
  }, [dispatch]);

  return null;
}
