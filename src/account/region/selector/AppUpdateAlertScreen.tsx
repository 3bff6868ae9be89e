import { useEffect } from 'react';
import { View } from 'react-native';
import { THEMES } from '#/config/theme/tokens/themes';
import { alertWindow } from '#/shell/alertWindow';
import { openExternalUrl } from '#/shell/openExternalUrl';

/** There is no way past it: who comes back from the store without the update finds it again. */
function showAlert(appStoreUrl: string) {
  const update = () => {
    showAlert(appStoreUrl);
    if (appStoreUrl) void openExternalUrl(appStoreUrl);
  };
  const { title, message, button } = QVLocalisedString('appUpdate');
  alertWindow(title, message, [{ text: button, onPress: update }]);
}

/** Takes the selector's place when this version of the app may no longer be used. */
export function AppUpdateAlertScreen({ appStoreUrl }: { appStoreUrl: string }) {
  // Each time it is drawn.
  useEffect(() => showAlert(appStoreUrl));
  return <View style={{ flex: 1, backgroundColor: THEMES.quorvel.colors.productColorsSecondaryD1 }} />;
}
