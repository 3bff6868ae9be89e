import type { AppDispatch } from '#/store/storeTypes';
import type { ScreenAction } from '../screenState/actionMap';
import type { TabBarSource } from './tabBarRequests';

/** One tab bar on one screen: where its tabs come from, and where they go. */
export interface TabBarOptions extends TabBarSource {
  screenContextDispatch(action: ScreenAction): void;
  dispatch: AppDispatch;
  /** The bar's place in the list. */
  index: number;
  dataDrivenUiKey: string;
  /** Seconds. */
  pollingInterval: number;
  /** Loads the others, too, so that a press shows them at once. */
  shouldFetchAllTabs?: boolean;
  shouldUseTabDetailsForInitialLoad?: boolean;
  /** Reports name the place that the service gives a tab, not the one in the bar. */
  hasPlacesOfService?: boolean;
  includeSelectedTabContent?: boolean;
  maxRequestRetryAttempts?: number;
  retryDelayInMs?: number;
  region?: string;
  isUserLoggedIn?: boolean;
  /** Begins anew where the tabs could not be had. */
  onRetry?(): void;
  /** False once the screen has gone: nothing is done for it any more. */
  isAlive?(): boolean;
}
