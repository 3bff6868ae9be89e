import { useEffect } from 'react';
import { BetModule } from '#/analytics';
import { isNative } from '#/config/platform/platformChecks';
import { usePreviousValue } from '#/config/rendering/useHasValueChanged';
import { useStateSelector } from '#/store/useStateSelector';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { getBetslipMode } from '../model/selectors/betslipSelectors';
import { useImplyBetsAnalytics } from './pricingAnalytics';
import {
  useFastBetStopTrigger,
  useFastBetWagerTrigger,
  usePricePolicyResolver,
  useScopeResolver,
} from './pricingResolvers';
import { createSelectionsSelector, useSelectionChanges } from './selectionChanges';
import { useBetslipPricing } from './useBetslipPricing';
import { useRepricingTrigger } from './useRepricingTrigger';

const always = () => true;
const selectSelections = createSelectionsSelector(always);

export const shouldTriggerMakeRequest = (...triggers: readonly boolean[]) => triggers.includes(true);

/** Keeps the prices of the betslip's main view, and of the bar that is left of it while it is closed. */
export function useImplyBets() {
  const mode = useStateSelector(getBetslipMode);
  const previousMode = usePreviousValue(mode);
  const changes = useSelectionChanges(useStateSelector(selectSelections));
  const fastBetWagerChanged = useFastBetWagerTrigger();
  const hasSelectionStopped = useFastBetStopTrigger();
  const isRepricingDue = useRepricingTrigger() || hasSelectionStopped;
  const scope = useScopeResolver();
  const pricePolicy = usePricePolicyResolver();

  const isOwnMode = mode === BetslipMode.STRAIGHTS || mode === BetslipMode.CLOSED;
  const hasCameFromOwnMode = previousMode === BetslipMode.STRAIGHTS || previousMode === BetslipMode.CLOSED;
  // Whoever closes a round robin comes back to the bar, which needs its prices again.
  const betslipOpened = mode !== previousMode && (mode === BetslipMode.STRAIGHTS || (isOwnMode && !hasCameFromOwnMode));

  const { price } = useBetslipPricing(always, betslipActions.implyBetsDataRequested);
  const logCall = useImplyBetsAnalytics(
    { ...changes, betslipOpened, fastBetWagerChanged },
    { module: isNative && mode === BetslipMode.CLOSED ? BetModule.FAST_BET : BetModule.BETSLIP, scope, pricePolicy },
  );

  useEffect(() => {
    const { selectionsChanged, handicapChanged, trueOddsChanged } = changes;
    const isDue = shouldTriggerMakeRequest(betslipOpened, selectionsChanged, fastBetWagerChanged, isRepricingDue);
    // The other views ask for their own bets.
    if (!isOwnMode || !shouldTriggerMakeRequest(isDue, handicapChanged, trueOddsChanged)) return;
    price({ scope, pricePolicy, isRefresh: !isDue, onAsked: logCall });
  });
}
