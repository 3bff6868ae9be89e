import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import LocalisedString from '#/config/copy/LocalisedString';
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import type { ScreenCloser } from '../headers/HeaderDoneButton';
import { doneButton, screenConfig, standsOverTabs, withoutHeader } from './screenConfig';

const packageCloseButton = (navigation: ScreenCloser) =>
  doneButton(navigation, { textOverride: LocalisedString('promotions.modalCloseButtonOverride') });

/** In a tab the container's back button leads out; over the tabs there is none. */
const inTabOrOver = (titleKey: CopyKey) =>
  screenConfig(({ navigation }) => ({
    title: QVLocalisedString(titleKey),
    ...(standsOverTabs(navigation) && { headerRight: packageCloseButton(navigation) }),
  }));

export const inAppPromotionsScreenRouteConfig = inTabOrOver('generosity.promotionsHub.rewards');
export const inAppPromotionDetailsViewScreenRouteConfig = inTabOrOver('generosity.promotionsHub.promotionsView');

export const promotionsModal = screenConfig(({ params, navigation }) => ({
  title: QVLocalisedString(
    params.promoCode ? 'generosity.promotionsHub.promotionsView' : 'generosity.promotionsHub.rewards',
  ),
  headerRight: packageCloseButton(navigation),
}));

export const ChooseYourRewardRouteConfig = withoutHeader;
export const wildcardScreenRouteConfig: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
};

export const promotionsQuorvelProScreenRouteConfig = withoutHeader;
export const promotionsQuorvelProCheckoutScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('generosity.qvPro.checkout.title'),
  headerRight: packageCloseButton(navigation),
}));
export const promotionsQuorvelProManageScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('generosity.qvPro.manage.title'),
  headerRight: packageCloseButton(navigation),
}));

export const referAFriendScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: LocalisedString('referAFriend.navBarTitle'),
  ...(standsOverTabs(navigation) && { headerRight: doneButton(navigation) }),
}));
