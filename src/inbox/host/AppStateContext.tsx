import { createContext } from 'react';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { AppName } from './appName';

interface AppState {
  appName: AppName | null;
  /** Without it nothing is logged. */
  analytics: Pick<Analytics, 'log'> | null;
  /** Shows the inbox as a page of the app. */
  openBrazeInboxModal?: () => void;
  /** Follows the link of a card; without it the link leaves the app. */
  handleClickOfCard?: (link: string, openURLInWebView: boolean) => void;
}

/** What the inbox learns from the app that it stands in. */
export const AppStateContext = createContext<AppState>({
  appName: null,
  analytics: null,
  openBrazeInboxModal: () => undefined,
  handleClickOfCard: () => undefined,
});
