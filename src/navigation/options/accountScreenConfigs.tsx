import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { HeaderDoneButtonDepositTopup } from '../headers/HeaderDoneButtonDepositTopup';
import { AppName, BrazeInboxRefreshIcon, BrazeInboxText } from '../headers/brazeInboxPieces';
import hasHideNativeHeadersFlag from './hasHideNativeHeadersFlag';
import { closeButton, doneButton, screenConfig, textOf } from './screenConfig';

export const accountScreenRouteConfig = { title: QVLocalisedString('account.titles.account') };

/** Pages of the account web site, and the wallet's. */
export const awWebViewScreenRouteConfig = screenConfig(({ name, params, navigation }) => ({
  title: textOf(params.title),
  headerRight:
    name === RouteNames.QUICK_DEPOSIT
      ? () => <HeaderDoneButtonDepositTopup navigation={navigation} />
      : doneButton(navigation),
}));

export const webViewModalRouteConfig = screenConfig(({ params, navigation }) => ({
  title: textOf(params.title),
  headerShown: !(typeof params.uri === 'string' && hasHideNativeHeadersFlag(params.uri)),
  headerRight: doneButton(navigation),
}));

const INBOX_TITLE = 'Notification Center';

export const brazeInboxScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: INBOX_TITLE,
  headerLeft: () => <BrazeInboxRefreshIcon appName={AppName.SB_V2} />,
  headerTitle: isAndroidDevice
    ? () => <BrazeInboxText appName={AppName.SB_V2}>{INBOX_TITLE}</BrazeInboxText>
    : INBOX_TITLE,
  headerRight: doneButton(navigation, {
    accessibilityLabel: QVLocalisedString('modal.accessibilityLabel.doneButton'),
  }),
}));

export const preferencesRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('preferences.screenName'),
  headerShadowVisible: false,
  headerRight: closeButton(navigation),
}));

export const allProductsRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('allProducts.viewAllProducts'),
  headerShadowVisible: false,
  headerRight: closeButton(navigation),
}));

export const prohibitionScreenRouteConfig: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'slide_from_bottom',
};

export const debugScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: 'Debug',
  headerRight: doneButton(navigation),
}));
