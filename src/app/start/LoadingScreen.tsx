import { ActivityIndicator } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { THEMES } from '#/config/theme/tokens/themes';

export function LoadingScreen() {
  const { coreBlueD2, coreWhite } = THEMES.quorvel.colors;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: coreBlueD2 }}>
        <ActivityIndicator size="large" color={coreWhite} accessibilityLabel="Loading" />
      </SafeAreaView>
    </SafeAreaProvider>
  );
}
