import { Linking } from 'react-native';

/** The device's own settings screens. A browser has none, and its `Linking` lacks both calls. */
export const systemSettings = {
  openAppSettings: async () => Linking.openSettings?.(),
  openLocationSettings: async () => Linking.sendIntent?.('android.settings.LOCATION_SOURCE_SETTINGS'),
};
