import { ActivitySessionExtensionOrchestration } from '#/account/activity/useActivitySessionExtension';
import { useRenderTracking } from '#/analytics';
import { PlaceBetOrchestration } from '#/betslip/placement/usePlaceBetMessageConsumer';
import { UseSeasonDataOrchestration } from '#/markets/statistics/useSeasonData';
import { BalanceAfterRestartOrchestration } from '#/my-bets/cashOut/BalanceAfterRestartOrchestration';
import { SharedLegsOrchestration } from '#/parlays/passTheLeg/legs/SharedLegsOrchestration';
import { GetPromoMerchOrchestration } from '#/rewards/tasks/usePromoMerch';
import { GetRewardsOrchestration } from '#/rewards/tasks/useRewards';
import { GetWalletLocationsOrchestration, GetWalletsOrchestration } from '#/account/wallets/useWallets';
import { AccessibilityOrchestration } from './useAccessibilityListener';
import { BetPlacementFailureOrchestration } from '#/account/geolocation/useBetPlacementFailure';
import { UseClearUserQueriesOrchestration } from './useClearUserQueries';
import { PromotionsScreenOrchestration } from '#/rewards/tasks/useInitialiseCasinoTab';
import { InterestedMarketsChangeOrchestration } from '#/markets/prices/useInterestedMarketsChange';
import { MonitorNetworkStatusOrchestration } from '#/navigation/appState/useMonitorNetworkStatus';
import { ServerTimeOrchestration } from '#/navigation/responsibleGaming/useServerTimeRefresh';
import {
  SendNativeSMPNetworkDetailsOrchestration,
  UpdateNativeOddsDisplayOrchestration,
} from '#/markets/prices/useNativePricing';
import { ObpOrchestration } from '#/bet-builder/ObpOrchestration';
import { FeatureFlagsOrchestration } from './useUpdateFeatureFlagsForRouteChange';

/** The tasks that go on whatever is on screen. Each decides for itself when it has something to do. */
export function AppOrchestration() {
  useRenderTracking('AppOrchestration');
  return (
    <>
      <MonitorNetworkStatusOrchestration />
      <ServerTimeOrchestration />
      <BetPlacementFailureOrchestration />
      <GetWalletLocationsOrchestration />
      <PlaceBetOrchestration />
      <SharedLegsOrchestration />
      <UseSeasonDataOrchestration />
      <GetPromoMerchOrchestration />
      <ObpOrchestration />
      <AccessibilityOrchestration />
      <GetWalletsOrchestration />
      <InterestedMarketsChangeOrchestration />
      <BalanceAfterRestartOrchestration />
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
