import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { useHasValueChanged } from '#/config/rendering/useHasValueChanged';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { BetslipMode, QuickActionMode } from '../model/betslipTypes';
import { getFastBetHasWager, getFastBetHasWagerFocus, getNeedsExactPrice } from '../model/selectors/fastBetSelectors';
import {
  getBetslipMode,
  getNumberOfSelectionsInBetslip,
  getQuickActionMode,
  getSingles,
} from '../model/selectors/betslipSelectors';
import { getClosedOrSuspendedRunners } from '../model/selectors/mainSelectors';
import { type PricingSituation, resolvePricePolicy, resolveScope } from './pricingRules';

function usePricingSituation(): PricingSituation {
  const betslipMode = useStateSelector(getBetslipMode);
  const quickActionMode = useStateSelector(getQuickActionMode);
  const needsExactPrice = useStateSelector(getNeedsExactPrice);
  return { isNative, betslipMode, quickActionMode, needsExactPrice };
}

export function usePricePolicyResolver() {
  const situation = usePricingSituation();
  const isEnabled = useFeatureFlag(isNative ? Flag.NOKK_USE_SIB_SUGGESTED_NATIVE : Flag.NOKK_USE_SIB_SUGGESTED_WEB);
  const isEnabledForMultiples = useFeatureFlag(Flag.SPRAVEN_USE_SIB_SUGGESTED);
  return resolvePricePolicy(situation, { isEnabled, isEnabledForMultiples });
}

export function useScopeResolver() {
  const singlesCount = useStateSelector((state) => Object.keys(getSingles(state)).length);
  return resolveScope(usePricingSituation(), singlesCount);
}

const isFastBetInUse = (state: RootState) =>
  isNative && getBetslipMode(state) === BetslipMode.CLOSED && getQuickActionMode(state) === QuickActionMode.FAST_BET;

/** True once when the customer types the first amount into the bar of the closed betslip, or clears it. */
export function useFastBetWagerTrigger(): boolean {
  const hasFocus = useStateSelector(getFastBetHasWagerFocus);
  const hasWager = useStateSelector((state) => isFastBetInUse(state) && getFastBetHasWager(state));
  return useHasValueChanged(hasWager) && hasFocus;
}

/**
 * True once when one of several selections can't be bet on any more: the bar of the closed betslip then offers what the
 * others make, before an amount is typed for all of them.
 */
export function useFastBetStopTrigger(): boolean {
  const stopped = useStateSelector((state) => {
    if (!isFastBetInUse(state) || getFastBetHasWager(state)) return 0;
    const { length } = getClosedOrSuspendedRunners(state);
    return length < getNumberOfSelectionsInBetslip(state) ? length : 0;
  });
  return useHasValueChanged(stopped) && stopped > 0;
}
