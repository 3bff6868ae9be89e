import { isAndroidDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { doneButton, screenConfig } from '#/navigation/routes/screenConfig';
import { AppName, BrazeInboxRefreshIcon, BrazeInboxText } from './header/brazeInboxPieces';

const INBOX_TITLE = 'Notification Center';

const brazeInboxScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: INBOX_TITLE,
  headerLeft: () => <BrazeInboxRefreshIcon appName={AppName.SB_V2} />,
  headerTitle: isAndroidDevice
    ? () => <BrazeInboxText appName={AppName.SB_V2}>{INBOX_TITLE}</BrazeInboxText>
    : INBOX_TITLE,
  headerRight: doneButton(navigation, {
    accessibilityLabel: QVLocalisedString('modal.accessibilityLabel.doneButton'),
  }),
}));

export const inboxPages = {
  [RouteNames.BRAZE_INBOX]: overTabs({ path: '/braze-inbox', options: brazeInboxScreenRouteConfig }),
} satisfies Pages;
