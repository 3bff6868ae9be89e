import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Breathing from 'react-native-reanimated';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { Icon, LinearGradient } from '#/design-system/sportsbook';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { getHomeHeaderHeight } from '#/navigation/headers/homeHeaderHeight';
import { PROMO_HEIGHT, PROMO_WIDTH } from '#/rewards/promotions/promotionSizes';
import { largeScreenStaticSizes } from '../../container/staticSizes';

interface AppSkeletonProps {
  cookies: AppCookies;
  storage: AppStorage;
  /** Presses are meant for the app beneath. */
  isAppReady: boolean;
}

/** A picture of the home screen. It stands outside the app and brings its own theme. */
export function AppSkeleton({ cookies, storage, isAppReady }: AppSkeletonProps) {
  return (
    <View
      style={[StyleSheet.absoluteFill, { zIndex: 2, pointerEvents: isAppReady ? 'none' : 'auto' }]}
      testID="app-skeleton"
    >
      <SportsbookThemeContextProvider cookies={cookies} storage={storage}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <AppSkeletonScreen />
        </SafeAreaProvider>
      </SportsbookThemeContextProvider>
    </View>
  );
}

function AppSkeletonScreen() {
  const { backgroundColors } = useStyleTheme();
  const isWide = useDisplaySize() === DisplaySize.LARGE;
  return (
    <View style={{ flex: 1, backgroundColor: backgroundColors.screen }}>
      <AppSkeletonHeader isWide={isWide} />
      <HomePlaceholder />
      {/* The web site's wide header leads to the pages itself. */}
      {!isWide && <AppSkeletonTabs />}
    </View>
  );
}

function AppSkeletonHeader({ isWide }: { isWide: boolean }) {
  const { top } = useSafeAreaInsets();
  const { spacing, gradientCoordinates } = useStyleTheme();
  const { topNavBarHeight, xSellHeight } = largeScreenStaticSizes;
  return (
    <LinearGradient
      colors="appHeader"
      start={gradientCoordinates.leftTop}
      end={gradientCoordinates.rightBottom}
      style={{ paddingTop: isWide ? xSellHeight : top }}
    >
      <View
        style={{
          height: getHomeHeaderHeight() ?? topNavBarHeight,
          flexDirection: 'row',
          alignItems: 'center',
          paddingHorizontal: spacing.siblingSpace + (isWide ? spacing.base : 0),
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

const breathing = {
  animationName: { from: { opacity: 1 }, '50%': { opacity: 0.5 }, to: { opacity: 1 } },
  animationDuration: '3s',
  animationIterationCount: 'infinite',
} as const;

/** Breathes without the script, which is busy building the app. */
const Shimmer = ({ children }: { children: ReactNode }) => (
  <Breathing.View style={breathing}>{children}</Breathing.View>
);

interface BlockProps {
  width?: number;
  height: number;
  radius?: number;
  isOnDark?: boolean;
}

function Block({ width, height, radius = 4, isOnDark }: BlockProps) {
  const { backgroundColors } = useStyleTheme();
  const backgroundColor = isOnDark ? coreWhiteTint020 : backgroundColors.skeletonContent;
  return <View style={{ width, height, borderRadius: radius, backgroundColor }} />;
}

const { coreBlueD3, coreWhiteTint020 } = THEMES.quorvel.colors;
const listUpTo = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The home page in outline: links and offers on a dark band, tabs, markets. Its own placeholders would take longer. */
function HomePlaceholder() {
  const { backgroundColors } = useStyleTheme();
  return (
    <View style={{ flex: 1, overflow: 'hidden', backgroundColor: backgroundColors.plain }}>
      <View style={{ backgroundColor: coreBlueD3 }}>
        <Shimmer>
          <View style={[styles.row, { paddingLeft: 16, paddingVertical: 8 }]}>
            {listUpTo(7).map((link) => (
              <Block key={link} width={60} height={60} isOnDark />
            ))}
          </View>
          <View style={[styles.row, { paddingLeft: 16, paddingVertical: 8 }]}>
            <Block width={PROMO_WIDTH} height={PROMO_HEIGHT} isOnDark />
            <Block width={PROMO_WIDTH} height={PROMO_HEIGHT} isOnDark />
          </View>
        </Shimmer>
      </View>
      <Shimmer>
        <View style={[styles.row, { padding: 16, gap: 16 }]}>
          {listUpTo(4).map((tab) => (
            <Block key={tab} width={88} height={16} radius={8} />
          ))}
        </View>
        {listUpTo(3).map((market) => (
          <View key={market} style={{ padding: 16, gap: 8 }}>
            <Block width={160} height={16} radius={8} />
            <Block height={100} />
          </View>
        ))}
      </Shimmer>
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
        justifyContent: 'center',
        borderTopWidth: 0.333,
        borderTopColor: borderColors.default,
        backgroundColor: backgroundColors.plain,
      }}
    >
      <Shimmer>
        <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
          {listUpTo(5).map((tab) => (
            <View key={tab} style={{ alignItems: 'center', gap: 4 }}>
              <Block width={20} height={20} />
              <Block width={32} height={8} />
            </View>
          ))}
        </View>
      </Shimmer>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
