import { Animated, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroidDevice, isIOSDevice, osVersion } from '#/config/platform/platformChecks';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon, LinearGradient } from '#/design-system/sportsbook';

interface AppSkeletonProps {
  cookies: AppCookies;
  storage: AppStorage;
  fadeAnim: Animated.Value;
  /** The app beneath is ready: presses are meant for it. */
  isFading: boolean;
}

/** A picture of the home screen. It stands outside the app and brings its own theme. */
export function AppSkeleton({ cookies, storage, fadeAnim, isFading }: AppSkeletonProps) {
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { zIndex: 2, opacity: fadeAnim, pointerEvents: isFading ? 'none' : 'auto' }]}
      testID="app-skeleton"
    >
      <SportsbookThemeContextProvider cookies={cookies} storage={storage}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <AppSkeletonScreen />
        </SafeAreaProvider>
      </SportsbookThemeContextProvider>
    </Animated.View>
  );
}

function getHeaderHeight(): number | undefined {
  if (isAndroidDevice) return 56;
  if (!isIOSDevice) return undefined;
  return Number.parseInt(osVersion, 10) < 14 ? 44 : 52;
}

function AppSkeletonScreen() {
  const { backgroundColors } = useStyleTheme();
  return (
    <View style={{ flex: 1, backgroundColor: backgroundColors.screen }}>
      <AppSkeletonHeader />
      <HomePlaceholder />
      <AppSkeletonTabs />
    </View>
  );
}

function AppSkeletonHeader() {
  const { top } = useSafeAreaInsets();
  const { spacing, gradientCoordinates } = useStyleTheme();
  return (
    <LinearGradient
      colors="appHeader"
      start={gradientCoordinates.leftTop}
      end={gradientCoordinates.rightBottom}
      style={{ paddingTop: top }}
    >
      <View
        style={{
          height: getHeaderHeight(),
          flexDirection: 'row',
          alignItems: 'center',
          paddingHorizontal: spacing.siblingSpace,
        }}
      >
        <Icon
          name="sbLogo"
          title="Quorvel Sportsbook"
          height={24}
          fill="copyDarkBackground"
          accessibilityLabel={QVLocalisedString('accessibility.header.quorvelLogo')}
        />
      </View>
    </LinearGradient>
  );
}

function Block(size: { width?: number | `${number}%`; height: number; radius?: number }) {
  const { backgroundColors } = useStyleTheme();
  const { width, height, radius = 4 } = size;
  return <View style={{ width, height, borderRadius: radius, backgroundColor: backgroundColors.skeletonContent }} />;
}

const cards = [0, 1, 2, 3];
const tabs = [0, 1, 2, 3, 4];

function HomePlaceholder() {
  return (
    <View style={{ flex: 1, padding: 16, gap: 16, overflow: 'hidden' }}>
      <Block height={32} width="60%" radius={16} />
      {cards.map((card) => (
        <Block key={card} height={148} width="100%" radius={8} />
      ))}
    </View>
  );
}

/** As the navigation library draws it. */
const TAB_BAR_HEIGHT = 49;

function AppSkeletonTabs() {
  const { bottom } = useSafeAreaInsets();
  const { borderColors, backgroundColors } = useStyleTheme();
  return (
    <View
      style={{
        height: TAB_BAR_HEIGHT + bottom,
        paddingBottom: bottom,
        flexDirection: 'row',
        justifyContent: 'space-around',
        alignItems: 'center',
        borderTopWidth: 0.333,
        borderTopColor: borderColors.default,
        backgroundColor: backgroundColors.plain,
      }}
    >
      {tabs.map((tab) => (
        <View key={`TabSkeleton-${tab}`} style={{ alignItems: 'center', gap: 4 }}>
          <Block width={20} height={20} />
          <Block width={32} height={8} />
        </View>
      ))}
    </View>
  );
}
