import { RouteNames } from '#/config/routes/routeNames';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { doneButton, screenConfig } from '#/navigation/routes/screenConfig';

const brazeInboxScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: 'Notification Center',
  headerRight: doneButton(navigation, {
    accessibilityLabel: QVLocalisedString('modal.accessibilityLabel.doneButton'),
  }),
}));

export const inboxPages = {
  [RouteNames.BRAZE_INBOX]: overTabs({ path: '/braze-inbox', options: brazeInboxScreenRouteConfig }),
} satisfies Pages;
