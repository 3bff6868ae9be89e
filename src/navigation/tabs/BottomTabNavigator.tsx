import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { type ReactElement, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isAndroidDevice, isIOSDevice, isWeb } from '#/config/platform/platformChecks';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useStateSelector } from '#/store/useStateSelector';
import { scaleText } from '#/config/theme/textScale';
import { getUIConfig } from '../model/getUIConfig';
import { getNavigatedToAnalyticParams } from '../router/getNavigatedToAnalyticParams';
import { routeFactory } from '../stacks/routeFactory';
import { ClearOfPanel, PanelCoverProvider, useSetPanelCover } from './PanelCover';
import { QuickActionContainer } from './QuickActionContainer';
import { QuickActionWrapper } from './QuickActionWrapper';
import { scrollToTopService } from './scrollToTopService';
import { getTabConfig } from './tabConfigOfState';
import type { TabEntry } from './tabRoutes';
import { createTabScreens, getFirstScreen } from './tabStacks';
import { usePreloadScreens } from './usePreloadScreens';

const Tab = createBottomTabNavigator();

/** Five labels share the width of the narrowest phone. */
const MAX_LABEL_SCALE = 1.2;

function tabOptions(theme: SportsbookTheme, isBarHidden: boolean): BottomTabNavigationOptions {
  const { spacing, fontSizes, textColors, backgroundColors, borderColors } = theme;
  return {
    headerShown: false,
    tabBarAllowFontScaling: false,
    tabBarActiveTintColor: textColors.link,
    tabBarInactiveTintColor: textColors.copy,
    tabBarStyle: {
      paddingTop: spacing.siblingSpace,
      backgroundColor: backgroundColors.plain,
      borderTopColor: borderColors.default,
      ...(isBarHidden && { display: 'none' }),
    },
    // Takes back the upper padding that the library gives its items, or the labels would leave the bar. Taken back below,
    // too, the items would: a press would then scroll them into view, and the whole app with them.
    tabBarItemStyle: { flexDirection: 'column', marginTop: -5 },
    tabBarIconStyle: { height: 10, marginBottom: spacing.smaller },
    tabBarLabelPosition: 'below-icon',
    tabBarLabelStyle: scaleText(
      {
        fontFamily: theme.fontFamily.copy.default,
        fontSize: fontSizes.tinycopy,
        marginTop: spacing.smaller,
        marginBottom: spacing.smallest,
        width: '100%',
      },
      MAX_LABEL_SCALE,
    ),
  };
}

/** The tab bar, with the quick-action panel above it. */
function TabBar(props: BottomTabBarProps) {
  const [height, setHeight] = useState(isIOSDevice ? 79 : 49);
  const { hasFastBet, isTabBarCovered } = getTabConfig(props.state);
  // On iOS the system itself lays such a page over the bar.
  const isBarGone = isAndroidDevice && isTabBarCovered;
  return (
    <QuickActionWrapper
      variant="bottomTabs"
      bottom={isBarGone ? 0 : height}
      hidden={!hasFastBet}
      onCoverChange={useSetPanelCover()}
      bottomContent={<QuickActionContainer />}
      mainContent={
        !isBarGone && (
          <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            <BottomTabBar {...props} />
          </View>
        )
      }
    />
  );
}

const layOutScreen = ({ children }: { children: ReactElement }) => <ClearOfPanel>{children}</ClearOfPanel>;

/** For the browser's back button each tab is a page: counted otherwise, a step back could lead out of the site. */
const backBehavior = isWeb ? 'fullHistory' : 'firstRoute';

/** The first screen of the app: its tabs, each with a stack of its own. */
export function BottomTabNavigator() {
  const { nativeAppRouting, nativeBottomTabs, router, analytics } = useDependencies();
  const theme = useStyleTheme();
  const { hideTabBar } = useStateSelector(getUIConfig);
  usePreloadScreens();
  // The app opens with the first one.
  const lastPressed = useRef(nativeBottomTabs[0]?.name);
  // A new component would be a new screen: the tab would lose its stack.
  const screens = useMemo(() => createTabScreens(nativeBottomTabs), [nativeBottomTabs]);

  const lazy = useFeatureFlag(
    isAndroidDevice ? Flag.ENABLE_NATIVE_LAZY_BOTTOM_TABS_ANDROID : Flag.ENABLE_NATIVE_LAZY_BOTTOM_TABS_IOS,
  );
  const sharedOptions = { ...tabOptions(theme, hideTabBar), lazy };
  // The web site has a frame of its own.
  const renderTabBar = (props: BottomTabBarProps) => (isWeb ? null : <TabBar {...props} />);
  const { getOptionsFor } = routeFactory(nativeAppRouting);

  function handlePress(tab: TabEntry, event: { preventDefault(): void }) {
    const { name, childRouteName, tabPressOverride } = tab;
    analytics.log(
      EventNames.NAVIGATED_TO,
      getNavigatedToAnalyticParams({
        destinationScreenName: childRouteName,
        eventLabel: childRouteName,
        module: 'mobile_bottom_nav',
      }),
    );
    if (tabPressOverride) return tabPressOverride(router.router, event);
    if (lastPressed.current === name) scrollToTopService.sendScrollRequest(getFirstScreen(tab));
    lastPressed.current = name;
  }

  return (
    <PanelCoverProvider>
      {/* No `initialParams`: with them, each press on a tab would bring back the page that a link once opened there. */}
      <Tab.Navigator id="BottomTabs" tabBar={renderTabBar} screenLayout={layOutScreen} backBehavior={backBehavior}>
        {screens.map(({ tab, component }) => {
          const ownOptions = getOptionsFor(tab.name);
          return (
            <Tab.Screen
              key={tab.name}
              name={tab.name}
              component={component}
              options={(screen) => ({
                ...(typeof ownOptions === 'function' ? ownOptions(screen) : ownOptions),
                ...sharedOptions,
              })}
              listeners={{ tabPress: (event) => handlePress(tab, event) }}
            />
          );
        })}
      </Tab.Navigator>
    </PanelCoverProvider>
  );
}
