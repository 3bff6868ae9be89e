import { combineReducers } from '@reduxjs/toolkit';
import { geolocationReducer } from '#/account/geolocation/geolocationSlice';
import { accountReducer } from '#/account/session/accountSlice';
import { walletsReducer } from '#/account/wallets/walletsSlice';
import { obpReducer } from '#/bet-builder/obpSlice';
import { betslipReducer } from '#/betslip/betslipSlice';
import { topLevelLiveStatsReducer } from '#/live/liveStatsSlice';
import { betTrackingReducer } from '#/my-bets/betTrackingSlice';
import { savedBetsRevampReducer } from '#/my-bets/savedBetsRevampSlice';
import { savedBetsReducer } from '#/my-bets/savedBetsSlice';
import { appStateReducer } from '#/navigation/appState/appStateSlice';
import { deeplinkReducer } from '#/navigation/deepLinks/deeplinkSlice';
import { alertReducer } from '#/navigation/dialogs/alertSlice';
import { dataDrivenUiControllerSliceReducer } from '#/pages/dataDrivenUiControllerSlice';
import { personalizationReducer } from '#/pages/personalizationSlice';
import { sportCMPContentReducer } from '#/pages/sportCMPContentSlice';
import { parlayHubReducer } from '#/parlays/parlayHubSlice';
import { passTheLegReducer } from '#/parlays/passTheLegSlice';
import { promotionsReducer } from '#/rewards/promotionsSlice';
import { rewardsReducer } from '#/rewards/rewardsSlice';
import { pxHeadersReducer } from '#/services/px/pxHeadersSlice';
import { debugReducer } from '#/services/replay/debugSlice';
import { cacheReducer } from './cacheReducer';
import { interestedPollingDataReducer } from './polling/interestedPollingDataSlice';
import { sessionReducer } from './session/sessionReducer';
import { staticReducer } from './static/staticSlice';
import { supportReducer } from './support/supportSlice';
import { vipEligibilityReducer } from './vip/vipEligibilitySlice';

/** Assembles the slices of all rooms; they run in this order. */
export const rootReducer = combineReducers({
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
export type RootState = ReturnType<typeof rootReducer>;
