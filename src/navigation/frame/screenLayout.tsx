import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { findPage } from '../routes/pageTable';
import { type ScreenNavigation, standsOverTabs } from '../routes/screenConfig';
import { OwnedScreen } from './OwnedScreen';
import { ScreenBoundary } from './ScreenBoundary';
import { ReturnToSearch } from './ReturnToSearch';
import { OpenedScreenFocus, OpenerFocus } from './screenFocus';
import { ScreenLoading } from './ScreenLoading';
import { StatusBarOn } from './StatusBarOn';

interface FramedScreen {
  route: { key: string; name: string; params?: object };
  navigation: ScreenNavigation & Pick<NavigationProp<ParamListBase>, 'addListener' | 'canGoBack' | 'goBack'>;
  options: Pick<NativeStackNavigationOptions, 'headerShown' | 'headerStyle'>;
  children: ReactElement;
}

/** For navigators: what stands around each screen. */
export function screenLayout({ route, navigation, options, children }: FramedScreen) {
  const needsWayBack = options.headerShown === false && standsOverTabs(navigation) && navigation.canGoBack();
  const isOpened = navigation.getState().routes[0]?.key !== route.key;
  return (
    <>
      {/* Also while the screen has failed: it sees to what lies below. */}
      {isOpened && <OpenerFocus />}
      {isOpened && !standsOverTabs(navigation) && <ReturnToSearch navigation={navigation} params={route.params} />}
      <ScreenBoundary params={route.params} onGoBack={needsWayBack ? () => navigation.goBack() : undefined}>
        {options.headerShown !== false && (
          <StatusBarOn ground={StyleSheet.flatten(options.headerStyle)?.backgroundColor} />
        )}
        <Suspense fallback={<ScreenLoading />}>
          {findPage(route.name)?.screen ? <OwnedScreen route={route}>{children}</OwnedScreen> : children}
          {isOpened && <OpenedScreenFocus />}
        </Suspense>
      </ScreenBoundary>
    </>
  );
}
