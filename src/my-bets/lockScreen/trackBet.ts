import { openSettings } from '#/account/position/openSettings';
import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { StorageKey } from '#/config/storage/storageKeys';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions } from '#/navigation/model/alertSlice';
import {
  checkLiveActivitiesPermission,
  hasActiveLiveActivities,
  LiveActivitiesPermissionStatus,
} from '#/shell/liveActivities';
import { systemSettings } from '#/shell/device/systemSettings';
import type { AppThunk } from '#/store/storeTypes';
import { betTrackingActions } from '../model/betTrackingSlice';
import { forgetTrackedBet, readTrackedBets, rememberTrackedBet } from './trackedBets';
import { createPermissionDialog, createSwapDialog, createTrackingNotice } from './trackingDialogs';

const MOST_TRACKED_BETS = 5;
/** From the start of the event on. */
const LONGEST_ACTIVITY_IN_MS = 12 * 3_600_000;

export interface TrackableBet {
  betId: string;
  eventId: number;
  /** As analytics names the kind of bet. */
  activityType: 'straight' | 'parlay';
  selections: readonly { marketId?: string; selectionId?: number }[];
  inPlay: boolean;
  eventStartTime?: string;
  isSettled: boolean;
}

const logToggle =
  ({ betId, activityType }: TrackableBet, isOn: boolean): AppThunk =>
  (_dispatch, _getState, { analytics }) => {
    const { MY_BETS_LIVE_TRACKING_ON_TOGGLED: on, MY_BETS_LIVE_TRACKING_OFF_TOGGLED: off } = EventNames;
    analytics.log(isOn ? on : off, { module: 'my_bets', 'Bet ID': betId, 'Bet Type': activityType });
  };

const forget =
  (betId: string): AppThunk =>
  (dispatch, _getState, { storage }) => {
    forgetTrackedBet(storage, betId);
    dispatch(betTrackingActions.removeBet(betId));
  };

/** Which bets make way for this one, as the customer decides; nothing when it isn't to be followed. */
const makeRoom =
  ({ eventId }: TrackableBet, userId: string): AppThunk<Promise<string[] | undefined>> =>
  async (dispatch, _getState, { storage }) => {
    const others = readTrackedBets(storage, userId);
    const refuse = (reason: 'betLimitPerEventReached' | 'betLimitReached') => {
      dispatch(alertActions.showAlert(createTrackingNotice(reason)));
      return undefined;
    };
    if (others.some(([, other]) => other.eventId === eventId)) return refuse('betLimitPerEventReached');
    if (QVFeatureFlags.get(Flag.TRAVOK_MULTIPLE_LIVE_ACTIVITIES_FOR_BET_TRACKING)) {
      return others.length < MOST_TRACKED_BETS ? [] : refuse('betLimitReached');
    }
    if (others.length > 0 && (await dispatch(askInDialog(createSwapDialog()))) !== 'positive') return undefined;
    return others.map(([betId]) => betId);
  };

/** Has the phone show how the bet stands, outside the app. */
export const trackBet =
  (bet: TrackableBet): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods, storage }) => {
    const userId = String(getUserId(getState()));
    if ((await checkLiveActivitiesPermission()) === LiveActivitiesPermissionStatus.DENIED) {
      const answer = await dispatch(askInDialog(createPermissionDialog()));
      if (answer === 'positive') openSettings(systemSettings.openAppSettings());
      return;
    }
    const replaced = await dispatch(makeRoom(bet, userId));
    if (!replaced) return;
    try {
      await methods[HostType.LIVE_ACTIVITY].subscribe.fetch(bet.eventId, bet.selections).promise;
    } catch (error) {
      // The switch stays off.
      return console.error('Bet Tracking', error instanceof Error ? error.message : '');
    }
    for (const betId of replaced) dispatch(forget(betId));
    const startsAt = Math.max(Date.now(), Date.parse(bet.eventStartTime ?? '') || 0);
    const endsAt = startsAt + LONGEST_ACTIVITY_IN_MS;
    rememberTrackedBet(storage, bet.betId, { eventId: bet.eventId, userId, endsAt });
    if (String(getUserId(getState())) !== userId) return;
    dispatch(betTrackingActions.setActiveBets([bet.betId]));
    dispatch(logToggle(bet, true));
    if (storage.getItem(StorageKey.BET_TRACKING_FIRST_BET_TRACKED) === 'true') return;
    storage.setItem(StorageKey.BET_TRACKING_FIRST_BET_TRACKED, 'true');
    dispatch(alertActions.showAlert(createTrackingNotice('firstBetTracked')));
  };

export const untrackBet =
  (bet: TrackableBet): AppThunk =>
  (dispatch) => {
    dispatch(forget(bet.betId));
    dispatch(logToggle(bet, false));
  };

/** After a start: the bet is still followed, unless it is over or the phone has ended that during its game. */
export const restoreTracking =
  ({ betId, inPlay, isSettled }: TrackableBet): AppThunk<Promise<void>> =>
  async (dispatch, getState, { storage }) => {
    const isRemembered = () => readTrackedBets(storage, String(getUserId(getState()))).some(([id]) => id === betId);
    if (!isRemembered()) return;
    if (isSettled) return dispatch(forget(betId));
    const isShown = await hasActiveLiveActivities();
    if (isShown === undefined || !isRemembered()) return;
    if (inPlay && !isShown) dispatch(forget(betId));
    else dispatch(betTrackingActions.setActiveBets([betId]));
  };
