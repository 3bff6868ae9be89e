import { HeaderBackButton } from '@react-navigation/elements';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useNavigation } from '@react-navigation/native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { screenLayout } from '#/navigation/frame/screenLayout';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { defaultNavigatorOptions } from '#/navigation/stacks/defaultNavigatorOptions';
import { routeFactory } from '#/navigation/stacks/routeFactory';
import PassTheLegPromotionDetailsScreen from './howItWorks/PassTheLegPromotionDetailsScreen';

const Stack = createNativeStackNavigator();
const modals = [RouteNames.PASS_THE_LEG, RouteNames.PASS_THE_LEG_HOW_IT_WORKS];
const modalOptions: NativeStackNavigationOptions = { headerShown: false, presentation: 'modal' };

/** The customer's group builds, and all that opens over them. A link's params go to the first screen. */
export default function PassTheLegStackNavigator() {
  const { nativeAppRouting } = useDependencies();
  const theme = useStyleTheme();
  const navigation = useNavigation();
  const params = useScreenRouteParams();
  const { getOptionsFor, getComponentFor } = routeFactory(nativeAppRouting);
  const first = RouteNames.PASS_THE_LEG_LANDING_CONTENT;
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={defaultNavigatorOptions(theme)}>
      <Stack.Screen
        name={first}
        component={getComponentFor(first)}
        initialParams={params}
        options={{
          ...getOptionsFor(first),
          headerBackVisible: true,
          ...(isIOSDevice && {
            headerLeft: (props) => (
              <HeaderBackButton
                {...props}
                displayMode="minimal"
                onPress={() => navigation.navigate(RouteNames.HOME as never)}
              />
            ),
          }),
        }}
      />
      <Stack.Group screenOptions={modalOptions}>
        {modals.map((name) => (
          <Stack.Screen key={name} name={name} component={getComponentFor(name)} options={getOptionsFor(name)} />
        ))}
        <Stack.Screen name={RouteNames.PROMOTION_DETAILS} component={PassTheLegPromotionDetailsScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
