import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { NativeModalScreen } from '../dialogs/NativeModalScreen';
import { screenLayout } from '../frame/screenLayout';
import { withContentTitle } from '../headers/SetNavTitle';
import { getRoutes, type RouteRecord } from '../routes/pageTable';
import { BottomTabNavigator } from '../tabs/BottomTabNavigator';
import type { TabEntry } from '../tabs/tabRoutes';
import { defaultNavigatorOptions } from './defaultNavigatorOptions';
import { routeFactory } from './routeFactory';

export function getModalScreens(table: readonly RouteRecord[]): RouteRecord[] {
  return table.filter(({ params }) => params?.isModal === true && params.optionalRoute !== true);
}

/** Screens that open over the tabs only where no tab hosts them. */
function getOptionalScreens(table: readonly RouteRecord[], tabs: readonly TabEntry[]): RouteRecord[] {
  const isInTab = (page: RouteRecord) => tabs.some(({ name }) => page.tabs?.includes(name));
  return table.filter((page) => page.params?.optionalRoute === true && !isInTab(page));
}

const Stack = createNativeStackNavigator();

/** The root of the app's screens: the tabs, and all that opens over them. */
export function MainStackNavigator() {
  const { nativeAppRouting, nativeBottomTabs } = useDependencies();
  const theme = useStyleTheme();
  const { getOptionsFor, getComponentFor } = routeFactory(nativeAppRouting);
  const routes = getRoutes();
  const screens = [...getModalScreens(routes), ...getOptionalScreens(routes, nativeBottomTabs)];

  return (
    <Stack.Navigator
      initialRouteName={RouteNames.MAIN}
      screenLayout={screenLayout}
      screenOptions={{
        ...defaultNavigatorOptions(theme),
        headerBackVisible: false,
        // In a browser the library takes no notice of the option above.
        headerLeft: () => null,
        presentation: 'modal',
      }}
    >
      <Stack.Screen name={RouteNames.MAIN} component={BottomTabNavigator} options={{ headerShown: false }} />
      {screens.map(({ name, params }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={getComponentFor(name, params)}
          options={withContentTitle(getOptionsFor(name, params))}
        />
      ))}
      <Stack.Screen
        name={RouteNames.NATIVE_MODAL}
        component={NativeModalScreen}
        options={{ headerShown: false, presentation: 'transparentModal', animation: 'fade' }}
      />
    </Stack.Navigator>
  );
}
