import { PRICEPOLICY, SCOPE } from '#/services/documents/implyBets';
import { BetslipMode, QuickActionMode } from '../model/betslipTypes';

export interface PricingSituation {
  isNative: boolean;
  betslipMode: BetslipMode;
  quickActionMode: QuickActionMode;
  /** The customer may bet from the bar of the closed betslip at any moment. */
  needsExactPrice: boolean;
}

/** Only a native app shows a bet while its betslip is closed. */
const isBarOnly = ({ isNative, betslipMode }: PricingSituation) => isNative && betslipMode === BetslipMode.CLOSED;

const isOnlyLookedAt = ({ quickActionMode, needsExactPrice }: PricingSituation) =>
  quickActionMode === QuickActionMode.BAB || (quickActionMode === QuickActionMode.FAST_BET && !needsExactPrice);

export function resolvePricePolicy(
  situation: PricingSituation,
  suggested: { isEnabled: boolean; isEnabledForMultiples: boolean },
): PRICEPOLICY | undefined {
  const { betslipMode, quickActionMode } = situation;
  const isSuggested = () => {
    if (isBarOnly(situation)) {
      return isOnlyLookedAt(situation) || (quickActionMode === QuickActionMode.FAST_BET && suggested.isEnabled);
    }
    if (betslipMode === BetslipMode.STRAIGHTS) return suggested.isEnabled;
    const isRoundRobin = betslipMode === BetslipMode.ROUND_ROBIN || betslipMode === BetslipMode.COMBINED_RR_TEASERS;
    return isRoundRobin && suggested.isEnabled && suggested.isEnabledForMultiples;
  };
  return isSuggested() ? PRICEPOLICY.SUGGESTED : undefined;
}

/** The bar shows one bet, the whole betslip every bet that its selections allow. */
export function resolveScope(situation: PricingSituation, singlesCount: number): SCOPE | undefined {
  if (singlesCount === 0 || !isBarOnly(situation) || !isOnlyLookedAt(situation)) return undefined;
  return singlesCount === 1 ? SCOPE.SINGLES : SCOPE.PREVIEW;
}
