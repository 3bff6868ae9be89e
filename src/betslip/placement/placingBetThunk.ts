import { createAsyncThunk } from '@reduxjs/toolkit';
import { BetModule, EventNames } from '#/analytics';
import { getGeolocationJwtProperties } from '#/config/session/getGeolocationJwtProperties';
import type { Dependencies } from '#/app/dependencies';
import { getSessionId, selectGeolocationJWT } from '#/config/session/sessionSelectors';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { AppDispatch, RootState } from '#/store/storeTypes';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import type { AdditionalAnalytics } from '../model/placeBetMessage';

interface PlacingBets {
  betDefinitions: readonly BetDefinition[];
  source: BetNowSource;
  additionalAnalytics?: AdditionalAnalytics;
}

export const getBetModule = (source: BetNowSource) =>
  source === BetNowSource.FAST_BET ? BetModule.FAST_BET : BetModule.BETSLIP;

/** A location that was checked for another session is likely to have the bets refused: worth a report, no more. */
function reportOtherSession(state: RootState, { analytics }: Dependencies) {
  const sessionId = getSessionId(state);
  const { sessionId: geoSessionId } = getGeolocationJwtProperties(selectGeolocationJWT(state));
  if (String(sessionId) === String(geoSessionId)) return;
  const details = { metric: 'geo', sessionId, geoSessionId, storeSessionId: sessionId };
  analytics.logDev(EventNames.SESSION_ID_MISMATCH_USE_PLACE_BET, details);
}

/** From here on the bets count as being placed. */
export const placingBetThunk = createAsyncThunk<
  void,
  PlacingBets,
  { state: RootState; dispatch: AppDispatch; extra: Dependencies }
>(
  'use_place_bet/placing_bet_thunk',
  ({ betDefinitions, source, additionalAnalytics }, { getState, dispatch, extra }) => {
    const state = getState();
    reportOtherSession(state, extra);
    dispatch(
      betslipActions.placeBet({
        betDefinitions,
        module: getBetModule(source),
        additionalAnalytics,
      }),
    );
  },
);
