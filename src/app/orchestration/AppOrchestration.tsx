/*
 * Mounts the app's background work as a flat list of siblings in one fragment. This parent hands
 * them no props and holds no state, so nothing passes between them here.
 * BetPlacementFailureOrchestration and ObpOrchestration show the pattern: a component that calls
 * one hook and returns null, so that the hook's subscriptions live in a component of their own and
 * a change in what they watch renders that component and not this parent.
 */
import { ActivitySessionExtensionOrchestration } from '#/account/activity/useActivitySessionExtension';
import { useRenderTracking } from '#/analytics';
import { PlaceBetOrchestration } from '#/betslip/placement/usePlaceBetMessageConsumer';
import { UseSeasonDataOrchestration } from '#/markets/useSeasonData';
import { GetPromoMerchOrchestration } from './customer/usePromoMerch';
import { GetRewardsOrchestration } from './customer/useRewards';
import { GetWalletLocationsOrchestration, GetWalletsOrchestration } from './customer/useWallets';
import { AccessibilityOrchestration } from './useAccessibilityListener';
import { BetPlacementFailureOrchestration } from './useBetPlacementFailure';
import { UseClearUserQueriesOrchestration } from './useClearUserQueries';
import { PromotionsScreenOrchestration } from './useInitialiseCasinoTab';
import { InterestedMarketsChangeOrchestration } from './useInterestedMarketsChange';
import { MonitorNetworkStatusOrchestration } from './useMonitorNetworkStatus';
import { SendNativeSMPNetworkDetailsOrchestration, UpdateNativeOddsDisplayOrchestration } from './useNativePricing';
import { ObpOrchestration } from './useObpFastBet';
import { FeatureFlagsOrchestration } from './useUpdateFeatureFlagsForRouteChange';

/** The tasks that go on whatever is on screen. Each decides for itself when it has something to do. */
export function AppOrchestration() {
  useRenderTracking('AppOrchestration');
  // On the first mount React runs the effects of siblings from top to bottom, so moving an entry
  // changes when its effects start. Taking one out unmounts it, which also runs the cleanup of its
  // effects.
  return (
    <>
      <MonitorNetworkStatusOrchestration />
      <BetPlacementFailureOrchestration />
      <GetWalletLocationsOrchestration />
      <PlaceBetOrchestration />
      <UseSeasonDataOrchestration />
      <GetPromoMerchOrchestration />
      <ObpOrchestration />
      <AccessibilityOrchestration />
      <GetWalletsOrchestration />
      <InterestedMarketsChangeOrchestration />
      <GetRewardsOrchestration />
      <UseClearUserQueriesOrchestration />
      <PromotionsScreenOrchestration />
      <ActivitySessionExtensionOrchestration />
      <UpdateNativeOddsDisplayOrchestration />
      <SendNativeSMPNetworkDetailsOrchestration />
      <FeatureFlagsOrchestration />
    </>
  );
}
