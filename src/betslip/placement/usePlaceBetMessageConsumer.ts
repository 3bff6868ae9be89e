import { useEffect, useRef } from 'react';
import { runWhenIdle } from '#/navigation/frame/runWhenIdle';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { betPlacementScreen, mainBetslipScreen } from '../betslipPages';
import { DOUBLE_PRESS_IN_MS } from '../doublePress';
import { betslipActions } from '../model/betslipSlice';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { getAdditionalFundsRequiredSelector, getTotalWagerAmountSelector } from '../model/selectors/bySource';
import { getBetDefinitionsGenerator } from './betDefinitions';
import { PLACE_BET, type PlaceBetMessage } from '../model/placeBetMessage';
import { usePlaceBet } from './usePlaceBet';

const placeBetMessages = [PLACE_BET];
const reuses = [betslipActions.retainSelections.type];

export function usePlaceBetMessageConsumer() {
  const placeBet = usePlaceBet();
  const reusedAt = useRef(0);
  useObserveStoreAction(reuses, () => {
    reusedAt.current = Date.now();
  });
  useObserveStoreAction<PlaceBetMessage>(placeBetMessages, ({ payload }, state) => {
    if (Date.now() - reusedAt.current < DOUBLE_PRESS_IN_MS) return;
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
