import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getUserId } from '#/config/session/sessionSelectors';
import { runWhenIdle } from '#/navigation/frame/runWhenIdle';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { betPlacementScreen, mainBetslipScreen } from '../betslipPages';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { getAdditionalFundsRequiredSelector, getTotalWagerAmountSelector } from '../model/selectors/bySource';
import { getBetDefinitionsGenerator } from './betDefinitions';
import { PLACE_BET, type PlaceBetMessage } from '../model/placeBetMessage';
import { followEarlierBets } from './sendBets';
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

/** What has become of the bets that the customer was last here with. */
function useEarlierBets() {
  const dependencies = useDependencies();
  const customerId = useStateSelector(getUserId);
  const resume = useEffectEvent((id: string) => followEarlierBets(dependencies, id));
  useEffect(() => {
    if (customerId !== undefined) resume(String(customerId));
  }, [customerId]);
}

/** The betslip opens at once. The screen that tells how a placement ends must not need the network for itself. */
function usePreloadedScreens() {
  const hasSelections = useStateSelector(getNumberOfSelectionsInBetslip) > 0;
  useEffect(() => {
    if (!hasSelections) return;
    for (const screen of [mainBetslipScreen, betPlacementScreen]) {
      // Should it fail, the screen tries again when it opens.
      runWhenIdle(() => void screen.preload().catch(() => undefined));
    }
  }, [hasSelections]);
}

/** Places the bets whenever some part of the app asks for it. */
export function PlaceBetOrchestration() {
  usePlaceBetMessageConsumer();
  useEarlierBets();
  usePreloadedScreens();
  return null;
}
