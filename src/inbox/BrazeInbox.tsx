import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { NotificationButton } from './button/NotificationButton';
import { AppName } from './host/appName';
import { AppStateContext } from './host/AppStateContext';

/** The way to the inbox from the app's headers. */
export function BrazeInbox() {
  const { analytics, router } = useDependencies();
  const openBrazeInboxModal = () => void router.router.navigate(RouteNames.BRAZE_INBOX);
  return (
    <AppStateContext value={{ appName: AppName.SB_V2, analytics, openBrazeInboxModal }}>
      <NotificationButton />
    </AppStateContext>
  );
}
