import { ActivityIndicator, type ViewStyle } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { nativeView } from '#/shell/bridge/nativeView';

const LoadingIndicator = nativeView<{ dotColor: string; style: ViewStyle }>('QVLoadingIndicator');
const size: ViewStyle = { width: 44, height: 8 };

/** Something is on its way. The shell draws the dots; a web page has the browser's own sign. */
export function ProgressView({ dotColor }: { dotColor?: string }) {
  const { link } = useStyleTheme().textColors;
  const color = dotColor ?? link;
  return isWeb ? (
    <ActivityIndicator color={color} accessibilityLabel="Loading" />
  ) : (
    <LoadingIndicator dotColor={color} style={size} />
  );
}
