import { useEffect, useId } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { encodeCohort, getFirstEnabledCohort, SGP_DIFF_PRICING_KEY } from '#/services/http/session/pricingCohort';
import { SMP_MARKET_PRICES_API_PATH } from '#/services/prices/smpMethods';
import { OddsFormat, priceMarkets, updateOddsDisplayFormat, updateSMPDetails } from '#/shell/nativePricing';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** Prices that the shell draws look like all others. */
export function useUpdateNativeOddsDisplay() {
  const isAmerican = useStateSelector(getCurrentDisplayOddsType) === OddsDisplayType.AMERICAN;
  const isEnabled = useFeatureFlag(Flag.SDUI_NATIVE_PRICING);

  useEffect(() => {
    if (!isEnabled) return;
    try {
      updateOddsDisplayFormat(isAmerican ? OddsFormat.American : OddsFormat.Decimal);
    } catch (error) {
      console.error('Error updating odds display format:', error);
    }
  }, [isAmerican, isEnabled]);
}

export function UpdateNativeOddsDisplayOrchestration() {
  useUpdateNativeOddsDisplay();
  return null;
}

/** They come from the region's price service, for the customer's own cohort. */
export function useSendNativeSMPNetworkDetails() {
  const { runtimeEnv } = useDependencies();
  const region = useStateSelector(getSportsbookRegion);
  const isEnabled = useFeatureFlag(Flag.SDUI_NATIVE_PRICING);

  useEffect(() => {
    if (!isEnabled) return;
    try {
      const cohort = getFirstEnabledCohort();
      // The shell draws no same game parlays.
      const headers =
        cohort && cohort.key !== SGP_DIFF_PRICING_KEY ? { [cohort.key]: encodeCohort(cohort) } : undefined;
      updateSMPDetails(runtimeEnv.getHost(HostType.SMP) + SMP_MARKET_PRICES_API_PATH, headers);
    } catch (error) {
      console.error('Failed to update SMP details:', error);
    }
  }, [region, runtimeEnv, isEnabled]);
}

export function SendNativeSMPNetworkDetailsOrchestration() {
  useSendNativeSMPNetworkDetails();
  return null;
}

/** Screens come and go in any order: only the one whose markets are priced may end that. */
let pricedScreen: string | undefined;

/** Has the shell price the markets of a screen; give none while another screen is in front. */
export function useNativelyPricedMarkets(marketIds: readonly string[]) {
  const screen = useId();
  const isEnabled = useFeatureFlag(Flag.SDUI_NATIVE_PRICING);

  useEffect(() => {
    if (isEnabled) priceFor(screen, marketIds);
  }, [isEnabled, marketIds, screen]);
  useEffect(() => {
    return isEnabled ? () => priceFor(screen, []) : undefined;
  }, [isEnabled, screen]);
}

function priceFor(screen: string, marketIds: readonly string[]) {
  if (marketIds.length === 0 && pricedScreen !== screen) return;
  pricedScreen = marketIds.length > 0 ? screen : undefined;
  try {
    priceMarkets(marketIds);
  } catch (error) {
    console.error('Failed to price markets:', error);
  }
}
