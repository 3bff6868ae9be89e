import { createSelector } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { distinctUntilChanged, filter, type Observable } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import {
  RECEIVE_CASHOUT_MARKETS_ELIGIBILITY_ERROR,
  receiveCashoutMarketsEligibility,
} from '#/store/content/contentActions';
import { apiCallToEffectAction } from '#/store/effects/apiCallToEffectAction';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { getSingles } from '#/betslip/model/selectors/betslipSelectors';
import type { RootState } from '#/store/storeTypes';

type Surroundings = Pick<Dependencies, 'store' | 'methods'>;
type Effects = Observable<EffectAction | EffectAction[]>;

const noMarkets: string[] = [];

/** Asks which of the markets can be cashed out, each time that they have become others. The service answers customers only. */
function watchMarkets({ store, methods }: Surroundings, getMarketIds: (state: RootState) => string[]): Effects {
  return store
    .observe((state) => (isLoggedIn(state) ? getMarketIds(state) : noMarkets))
    .pipe(
      filter((marketIds) => marketIds.length > 0),
      distinctUntilChanged(dequal),
      apiCallToEffectAction(
        (marketIds) => methods[HostType.DQN].validateEligibility.fetch(marketIds),
        (answer): EffectAction => ({ type: DISPATCH, payload: receiveCashoutMarketsEligibility(answer) }),
        () => ({ type: DISPATCH, payload: { type: RECEIVE_CASHOUT_MARKETS_ELIGIBILITY_ERROR } }),
        true,
      ),
    );
}

// Asked at every change of the store: the lists are made anew only when their markets may have changed.
const getMarketIdsOnScreen = createSelector(
  ({ interestedPollingData }: RootState) => interestedPollingData.markets,
  (markets) => Object.values(markets).flat(),
);
const getBetslipMarketIds = createSelector(getSingles, (singles) =>
  Object.keys(singles).map((marketSelectionId) => marketSelectionId.split('-')[0] ?? ''),
);

export const cashoutEligibiltyMarketsChange$ = (surroundings: Surroundings) =>
  watchMarkets(surroundings, getMarketIdsOnScreen);
export const cashoutEligibiltyBetslipChange$ = (surroundings: Surroundings) =>
  watchMarkets(surroundings, getBetslipMarketIds);
