/*
 * Builds the single reducer through which the app's state passes. `combineReducers` gives each
 * slice its own key, and six wrappers around the result handle what concerns several slices at
 * once. A wrapper takes a reducer of the whole state and returns another, so each can compare the
 * state before an action with the state after it. Nothing here holds state of its own. An action
 * that no slice handles has to come out as the same object, because `store.test.ts` compares the
 * whole state by identity.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { geolocationReducer } from '#/account/model/geolocationSlice';
import { accountReducer } from '#/account/model/accountSlice';
import { walletsReducer } from '#/account/model/walletsSlice';
import { settlesBuiltBets } from '#/bet-builder/model/decisions/settleBets';
import { obpReducer } from '#/bet-builder/model/obpSlice';
import { betslipReducer } from '#/betslip/model/betslipSlice';
import { settlesBets } from '#/betslip/model/decisions/settleBets';
import { topLevelLiveStatsReducer } from '#/live/model/liveStatsSlice';
import { betTrackingReducer } from '#/my-bets/model/betTrackingSlice';
import { savedBetsRevampReducer } from '#/my-bets/model/savedBetsRevampSlice';
import { savedBetsReducer } from '#/my-bets/model/savedBetsSlice';
import { appStateReducer } from '#/navigation/model/appStateSlice';
import { deeplinkReducer } from '#/navigation/launchLink/deeplinkSlice';
import { alertReducer } from '#/navigation/model/alertSlice';
import { dataDrivenUiControllerSliceReducer } from '#/pages/model/dataDrivenUiControllerSlice';
import { personalizationReducer } from '#/pages/model/personalizationSlice';
import { sportCMPContentReducer } from '#/pages/model/sportCMPContentSlice';
import { parlayHubReducer } from '#/parlays/model/parlayHubSlice';
import { passTheLegReducer } from '#/parlays/model/passTheLegSlice';
import { promotionsReducer } from '#/rewards/model/promotionsSlice';
import { rewardsReducer } from '#/rewards/model/rewardsSlice';
import { pxHeadersReducer } from '#/services/botDefence/pxHeadersSlice';
import { debugReducer } from '#/services/replay/debugSlice';
import { adoptsStoredBets } from './adoptStoredBets';
import { cacheReducer } from './cacheReducer';
import { forgetsCustomer } from './forgetCustomer';
import { forgetsUnusedGames } from './forgetUnusedGames';
import { marksVisitorsBets } from './visitorsBets';
import { interestedPollingDataReducer } from '#/store/polling/interestedPollingDataSlice';
import { sessionReducer } from '#/store/session/sessionReducer';
import { staticReducer } from '#/store/static/staticSlice';
import { supportReducer } from '#/account/model/supportSlice';
import { vipEligibilityReducer } from '#/rewards/model/vipEligibilitySlice';

/** Assembles the slices of all rooms; they run in this order. Each says in `sliceOwners` whose it is. */
const slices = combineReducers({
  account: accountReducer,
  alert: alertReducer,
  betslip: betslipReducer,
  betTracking: betTrackingReducer,
  cache: cacheReducer,
  liveStats: topLevelLiveStatsReducer,
  geolocation: geolocationReducer,
  session: sessionReducer,
  static: staticReducer,
  appState: appStateReducer,
  deeplink: deeplinkReducer,
  interestedPollingData: interestedPollingDataReducer,
  debug: debugReducer,
  savedBets: savedBetsReducer,
  savedBetsRevamp: savedBetsRevampReducer,
  passTheLeg: passTheLegReducer,
  support: supportReducer,
  parlayHub: parlayHubReducer,
  personalization: personalizationReducer,
  dataDrivenUiController: dataDrivenUiControllerSliceReducer,
  obp: obpReducer,
  wallets: walletsReducer,
  rewards: rewardsReducer,
  promotions: promotionsReducer,
  sportCMPContent: sportCMPContentReducer,
  pxHeaders: pxHeadersReducer,
  vipEligibility: vipEligibilityReducer,
});
/**
 * Derived from the slices alone, so a wrapper can change values but has to keep this shape. A new
 * key in `slices` widens the type by itself, and it then needs an entry in `sliceOwners` too.
 */
export type RootState = ReturnType<typeof slices>;

/**
 * Read from the inside out: `slices` is innermost and `settlesBets` has the last word.
 * `marksVisitorsBets` runs the reducer inside it first and then works on the result. On
 * `setUserDetails`, for instance, `adoptsStoredBets` and `forgetsCustomer` have returned before it
 * turns `isVisitors` to false. Placed further in, it would remove that mark before the layers
 * around it saw the result.
 */
export const rootReducer = settlesBets(
  settlesBuiltBets(forgetsUnusedGames(marksVisitorsBets(forgetsCustomer(adoptsStoredBets(slices))))),
);
