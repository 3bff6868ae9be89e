import { useActivitySessionExtension } from '#/account/activity/useActivitySessionExtension';
import { useClearUserQueries } from './useClearUserQueries';
import { useMonitorNetworkStatus } from './useMonitorNetworkStatus';
import { useGetWalletLocations, useGetWallets } from './useWallets';

/** The tasks that go on whatever is on screen. */
export function AppOrchestration() {
  useMonitorNetworkStatus();
  useGetWallets();
  useGetWalletLocations();
  useClearUserQueries();
  useActivitySessionExtension();
  return null;
}
