import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { createFeatureSlot } from '../frame/createFeatureSlot';
import { doneButton, overlay, screenConfig } from './screenConfig';

/** The way back from another product, once that product's page allows it. The casino hands it in. */
export const [ExitXSellButton, provideExitXSellButton] = createFeatureSlot<{ showButton: boolean; text: string }>();

export const isRacingFeatureActive = () => QVFeatureFlags.get(Flag.VORN_ENABLE_RACING_ANDROID);

export const casinoScreenRouteConfig = screenConfig(({ params }) => ({
  title: QVLocalisedString('casino.header.title'),
  headerShown: !params.quicklaunch,
  presentation: 'fullScreenModal',
}));

export const casinoGameScreenRouteConfig: NativeStackNavigationOptions = isIOSDevice
  ? { headerShown: false, presentation: 'transparentModal', orientation: 'default', animation: 'default' }
  : { headerShown: false, presentation: 'fullScreenModal' };

export const casinoQuickLaunchGameRouteConfig = { headerShown: false, presentation: 'fullScreenModal' } as const;

export const casinoExtraScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: '',
  headerRight: doneButton(navigation),
}));

export const casinoGameInfoScreenRouteConfig: NativeStackNavigationOptions = { ...overlay, animation: 'none' };
export const casinoVantroHubScreenRouteConfig = overlay;

export const casinoPartialModalScreenRouteConfig = screenConfig(() => ({
  headerShown: false,
  gestureEnabled: false,
  ...(Platform.OS === 'ios' && Platform.isPad && { presentation: 'fullScreenModal' }),
}));

export const racingScreenRouteConfig = screenConfig(({ navigation }) => {
  if (!isRacingFeatureActive()) {
    return {
      title: QVLocalisedString('racing.header.title'),
      presentation: 'fullScreenModal',
      headerRight: doneButton(navigation),
    };
  }
  return {
    title: '',
    presentation: 'fullScreenModal',
    headerRight: () => <ExitXSellButton showButton={false} text={QVLocalisedString('racing.header.backButtonText')} />,
  };
});
