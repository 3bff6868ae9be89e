import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { getAdditionalFundsRequiredSelector, getTotalWagerAmountSelector } from '../model/selectors/bySource';
import { getBetDefinitionsGenerator } from './betDefinitions';
import { PLACE_BET, type PlaceBetMessage } from '../model/placeBetMessage';
import { placementFollower } from './sendBets';
import { useEarlierBets } from './inquiry/useEarlierBets';
import { usePlaceBet } from './usePlaceBet';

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

/** Places the bets whenever some part of the app asks for it. */
export function PlaceBetOrchestration() {
  usePlaceBetMessageConsumer();
  useEarlierBets(placementFollower);
  return null;
}
