import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { HeaderDoneButton, type HeaderDoneButtonProps, type ScreenCloser } from '../headers/HeaderDoneButton';
import type { RouteParams } from '../router/routerTypes';
import type { ScreenOptions } from '../stacks/appRouting';

export interface ScreenNavigation extends ScreenCloser {
  getState(): { routeNames: readonly string[]; routes: readonly { key: string }[] };
}

interface Screen {
  name: string;
  params: RouteParams;
  navigation: ScreenNavigation;
}

/** Options that depend on what the screen was opened with; the navigator evaluates them anew when that changes. */
export const screenConfig =
  (evaluate: (screen: Screen) => NativeStackNavigationOptions): ScreenOptions =>
  ({ route, navigation }) =>
    evaluate({
      name: route.name,
      params: (route.params ?? {}) as RouteParams,
      navigation: navigation as ScreenNavigation,
    });

/** For pages that show their title themselves on the web site, with a `PageHeader`. */
export const titledByPage = (title: string): NativeStackNavigationOptions => ({ title, headerShown: isNative });

export const withoutHeader: NativeStackNavigationOptions = { headerShown: false };

/** Lies over the screen below and lets it shine through. */
export const overlay: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'fade',
};

/** The text of a param; links may leave it out. */
export const textOf = (param: unknown): string => (param == null ? '' : String(param));

/** The main stack has no back buttons: what it shows over the tabs needs a button of its own to close. */
export const standsOverTabs = (navigation: ScreenNavigation) =>
  navigation.getState().routeNames.includes(RouteNames.MAIN);

export const doneButton = (navigation: ScreenCloser, props?: Omit<HeaderDoneButtonProps, 'navigation'>) => () => (
  <HeaderDoneButton navigation={navigation} {...props} />
);

export const closeButton = (navigation: ScreenCloser, look?: Pick<HeaderDoneButtonProps, 'textColor' | 'isBold'>) =>
  doneButton(navigation, { textOverride: QVLocalisedString('modal.closeButton.title'), ...look });

/** For a screen without options of its own: the container would show the route's name, and over the tabs no way back. */
export const untitledScreenConfig = screenConfig(({ navigation }) => ({
  title: '',
  ...(standsOverTabs(navigation) && { headerRight: doneButton(navigation) }),
}));
