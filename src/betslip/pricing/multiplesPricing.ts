import { useEffect } from 'react';
import { useHasValueChanged, usePreviousValue } from '#/config/rendering/useHasValueChanged';
import { SCOPE } from '#/services/documents/implyBets';
import { getIsMarketInPlay } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode, type Selection } from '../model/betslipTypes';
import { getBetslipMode, getSingles } from '../model/selectors/betslipSelectors';
import { useRoundRobinImplyBetsAnalytics, useTeasersImplyBetsAnalytics } from './pricingAnalytics';
import { usePricePolicyResolver } from './pricingResolvers';
import { createSelectionsSelector, useSelectionChanges } from './selectionChanges';
import { useBetslipPricing } from './useBetslipPricing';
import { useRepricingTrigger } from './useRepricingTrigger';

const isInRoundRobin = ({ includeInRoundRobin }: Selection) => includeInRoundRobin !== false;
const isInTeaser = ({ includeInTeaser }: Selection) => includeInTeaser !== false;
const selectRoundRobinSelections = createSelectionsSelector(isInRoundRobin);
const selectTeaserSelections = createSelectionsSelector(isInTeaser);

const roundRobinModes: readonly BetslipMode[] = [BetslipMode.ROUND_ROBIN, BetslipMode.COMBINED_RR_TEASERS];
const teaserModes: readonly BetslipMode[] = [BetslipMode.TEASERS, BetslipMode.COMBINED_RR_TEASERS];

/** Whether one of these views is open, and whether it has just opened. */
function useBetslipView(modes: readonly BetslipMode[]) {
  const isOpen = modes.includes(useStateSelector(getBetslipMode));
  const wasOpen = usePreviousValue(isOpen);
  return { isOpen, betslipOpened: isOpen && !wasOpen };
}

/** A selection that has stopped can't be left out by hand in these views: the next price is of the others. */
function useTickedChanges(selectTicked: ReturnType<typeof createSelectionsSelector>) {
  const { hasSelectionStopped, ...changes } = useSelectionChanges(useStateSelector(selectTicked));
  return { ...changes, selectionsChanged: changes.selectionsChanged || hasSelectionStopped };
}

/** Keeps the prices of the round robins while their view is open. */
export function useRoundRobinImplyBets() {
  const { isOpen, betslipOpened } = useBetslipView(roundRobinModes);
  const { selectionsChanged, trueOddsChanged } = useTickedChanges(selectRoundRobinSelections);
  const pricePolicy = usePricePolicyResolver();
  const { price, steps$ } = useBetslipPricing(isInRoundRobin, betslipActions.implyBetsRoundRobinDataRequested);
  const isRepricingDue = useRepricingTrigger(steps$);
  const logCall = useRoundRobinImplyBetsAnalytics({ betslipOpened, selectionsChanged, trueOddsChanged });

  useEffect(() => {
    const isDue = betslipOpened || selectionsChanged || isRepricingDue;
    if (!isOpen || !(isDue || trueOddsChanged)) return;
    price({ scope: SCOPE.MULTIPLES, pricePolicy, isRefresh: !isDue, onAsked: logCall });
  });
}

const countBegunLegs = (state: RootState) =>
  Object.values(getSingles(state))
    .filter(isInTeaser)
    .flatMap(({ legs }) => legs)
    .filter(({ marketId }) => getIsMarketInPlay(state, marketId)).length;

/**
 * Keeps the prices of the teasers while their view is open. Their price hangs on the lines, not on the odds. A game that
 * begins leaves them.
 */
export function useTeasersImplyBets() {
  const { isOpen, betslipOpened } = useBetslipView(teaserModes);
  const { selectionsChanged, handicapChanged } = useTickedChanges(selectTeaserSelections);
  const hasGameBegun = useHasValueChanged(useStateSelector(countBegunLegs));
  const { price, steps$ } = useBetslipPricing(isInTeaser, betslipActions.implyBetsDataRequested);
  const isRepricingDue = useRepricingTrigger(steps$);
  const logCall = useTeasersImplyBetsAnalytics({ betslipOpened, selectionsChanged, handicapChanged });

  useEffect(() => {
    const isDue = betslipOpened || selectionsChanged || hasGameBegun || isRepricingDue;
    if (!isOpen || !(isDue || handicapChanged)) return;
    price({ scope: SCOPE.TEASER, isRefresh: !isDue, onAsked: logCall });
  });
}
