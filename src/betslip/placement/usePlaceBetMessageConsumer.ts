import { useEffect } from 'react';
import { runWhenIdle } from '#/navigation/frame/runWhenIdle';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { betPlacementScreen, mainBetslipScreen } from '../betslipPages';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { getAdditionalFundsRequiredSelector, getTotalWagerAmountSelector } from '../model/selectors/bySource';
import { getBetDefinitionsGenerator } from './betDefinitions';
import { PLACE_BET, type PlaceBetMessage } from '../model/placeBetMessage';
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
  usePreloadedScreens();
  return null;
}
