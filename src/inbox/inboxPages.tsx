import { RouteNames } from '#/config/routes/routeNames';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { doneButton, screenConfig } from '#/navigation/routes/screenConfig';

const RefreshIcon = lazyPart(async () => (await import('./BrazeInboxRefreshIcon')).BrazeInboxRefreshIcon);

const brazeInboxScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('inbox.title'),
  headerLeft: () => <RefreshIcon />,
  headerRight: doneButton(navigation, {
    accessibilityLabel: QVLocalisedString('modal.accessibilityLabel.doneButton'),
  }),
}));

export const inboxPages = {
  [RouteNames.BRAZE_INBOX]: overTabs({
    path: '/braze-inbox',
    options: brazeInboxScreenRouteConfig,
    screen: lazyScreen(() => import('./BrazeInboxScreen')),
  }),
} satisfies Pages;
