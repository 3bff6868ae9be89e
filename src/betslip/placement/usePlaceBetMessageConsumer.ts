import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { betPlacementScreen, mainBetslipScreen } from '../betslipPages';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { getAdditionalFundsRequiredSelector, getTotalWagerAmountSelector } from '../model/selectors/bySource';
import { getBetDefinitionsGenerator } from './betDefinitions';
import { PLACE_BET, type PlaceBetMessage } from '../model/placeBetMessage';
import { placementFollower } from './sendBets';
import { useEarlierBets } from './inquiry/useEarlierBets';
import { usePlaceBet } from './usePlaceBet';
import { usePreloadedScreens } from './usePreloadedScreens';

const placeBetMessages = [PLACE_BET];

export function usePlaceBetMessageConsumer() {
  const placeBet = usePlaceBet();
  useObserveStoreAction<PlaceBetMessage>(placeBetMessages, ({ payload }, state) => {
    const { betNowSource, betKey, additionalAnalytics } = payload;
    void placeBet(
      betNowSource,
      getBetDefinitionsGenerator(betNowSource, betKey),
      getAdditionalFundsRequiredSelector(betNowSource, betKey),
      getTotalWagerAmountSelector(betNowSource, betKey)(state),
      additionalAnalytics,
    );
  });
}

const screens = [mainBetslipScreen, betPlacementScreen];

/** Places the bets whenever some part of the app asks for it. */
export function PlaceBetOrchestration() {
  usePlaceBetMessageConsumer();
  useEarlierBets(placementFollower);
  usePreloadedScreens(useStateSelector(getNumberOfSelectionsInBetslip) > 0, screens);
  return null;
}
