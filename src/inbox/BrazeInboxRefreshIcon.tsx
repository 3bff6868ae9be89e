import { AppName } from './host/appName';
import { AppStateContext } from './host/AppStateContext';
import { RefreshIconComponent } from './feed/RefreshIconComponent';

/** In the header of the inbox, which is drawn apart from its page. */
export const BrazeInboxRefreshIcon = () => (
  <AppStateContext value={{ appName: AppName.SB_V2, analytics: null }}>
    <RefreshIconComponent />
  </AppStateContext>
);
