import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { screenLayout } from '../frame/screenLayout';
import { withContentTitle } from '../headers/SetNavTitle';
import { findPage } from '../routes/pageTable';
import { defaultNavigatorOptions } from './defaultNavigatorOptions';
import { routeFactory } from './routeFactory';

/** Gives a screen that holds a stack of its own over the named routes. */
export function NativeStackBase(initialRouteName: string, names: readonly string[]) {
  const Stack = createNativeStackNavigator();

  return function NativeStack() {
    const { nativeAppRouting } = useDependencies();
    const theme = useStyleTheme();
    const { getOptionsFor, getComponentFor } = routeFactory(nativeAppRouting);
    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenLayout={screenLayout}
        screenOptions={defaultNavigatorOptions(theme)}
      >
        {names.map((name) => {
          const params = findPage(name)?.params;
          return (
            <Stack.Screen
              key={name}
              name={name}
              component={getComponentFor(name, params)}
              options={withContentTitle(getOptionsFor(name, params))}
            />
          );
        })}
      </Stack.Navigator>
    );
  };
}

/** A tab's stack whose first screen is known only when it opens: the route's `initialRoute` names it. */
export function configurableNativeStackBase(names: readonly string[]) {
  const stacks = new Map<string, ReturnType<typeof NativeStackBase>>();
  return function ConfigurableNativeStack({ route }: { route: { params: { initialRoute: string } } }) {
    const { initialRoute } = route.params;
    const Stack = stacks.get(initialRoute) ?? NativeStackBase(initialRoute, names);
    stacks.set(initialRoute, Stack);
    return <Stack />;
  };
}
