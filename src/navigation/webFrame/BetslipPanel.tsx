/*
 * Shows the betslip as a fixed column at the right of a wide window, with a navigator of its own.
 * While it is mounted, betslip screens open in this inner stack instead of on the page: what was
 * already open there is taken over as the initial state, and is handed back on unmount. Each move
 * inside the panel is reported through `updateBetslipRoute`, so the rest of the app knows which
 * betslip screen is in front.
 */
import { BaseNavigationContainer, NavigationIndependentTree, useTheme } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createElement, type Ref, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { DisplaySize, useDisplayDimensions, WindowPart } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { screenLayout } from '../frame/screenLayout';
import { updateBetslipRoute } from '../model/globalRouterState';
import { getRoutes } from '../routes/pageTable';
import { routeFactory } from '../stacks/routeFactory';
import { useHeaderHeight } from './useHeaderHeight';

export const betSlipWidthLargeScreen = 375;

/**
 * Made once for the module: a navigator created during a render would be a new component each time
 * and lose its screens.
 */
const Stack = createNativeStackNavigator();

/** Where a page offers the bet builder, its betslip, if it holds anything. */
const getListInFront = (state: RootState) =>
  getQuickActionMode(state) === QuickActionMode.OBP_FAST_BET && getSelectedChoicesCount(state) > 0
    ? RouteNames.OBP_BETSLIP
    : RouteNames.BETSLIP;

/**
 * The stack's first screen. It swaps between the normal and the bet builder's list in place,
 * without a navigation, so both live under the BETSLIP name.
 */
function BetslipList() {
  const { nativeAppRouting, router } = useDependencies();
  const name = useStateSelector(getListInFront);
  const shown = useRef(name);
  useEffect(() => {
    // What was opened from the other list would cover this one.
    if (shown.current !== name) router.leaveBetslip();
    // Updated only after the comparison. The ref starts with the first name, so mounting never
    // counts as a change.
    shown.current = name;
  }, [name, router]);
  return createElement(routeFactory(nativeAppRouting).getComponentFor(name));
}

/** The betslip beside the page, with all that opens from it. */
export function BetslipPanel({ ref }: { ref?: Ref<View> }) {
  const { nativeAppRouting, router } = useDependencies();
  const { container, getOpenedOnPage, clearPage, returnToPage } = router.betslipPanel;
  const { getOptionsFor, getComponentFor } = routeFactory(nativeAppRouting);
  const theme = useTheme();
  const { width, height } = useDisplayDimensions();
  const top = useHeaderHeight();
  // In a window 1280 wide the panel starts at 905.
  const left = width - betSlipWidthLargeScreen;
  // Passed as an initializer, so it is read once, during the first render. That is before the
  // layout effect below clears the page; read any later, the opened screens would be gone.
  const [initialState] = useState(getOpenedOnPage);
  const tellRoute = () => updateBetslipRoute(container.getCurrentRoute()?.name);
  // The page is cleared before the browser paints, so the betslip isn't seen in both places. Both
  // functions have to keep their identity between renders, or the cleanup would run while the
  // panel is still open.
  useLayoutEffect(() => {
    clearPage();
    return () => {
      returnToPage();
      updateBetslipRoute(undefined);
    };
  }, [clearPage, returnToPage]);

  // The window part and the safe area frame make the screens inside measure themselves against the
  // column rather than the window. The independent tree allows a second navigation container
  // within the app's own. BETSLIP is filtered out of the page table's screens because
  // `BetslipList` already stands for it, and a stack can't hold two screens of one name.
  return (
    <Column
      ref={ref}
      tabIndex={-1}
      accessibilityRole={'complementary' as never}
      accessibilityLabel={QVLocalisedString('betActionButton.betSlip')}
      width={betSlipWidthLargeScreen}
      shadow={{ orientation: 'left', blur: 6 }}
      // Where a shadow hardly shows.
      borderLeftWidth={1}
      borderLeftColor="internal"
    >
      <WindowPart value={{ left, width: betSlipWidthLargeScreen, size: DisplaySize.SMALL }}>
        <SafeAreaFrameContext value={{ x: left, y: top, width: betSlipWidthLargeScreen, height: height - top }}>
          <NavigationIndependentTree>
            <BaseNavigationContainer
              ref={container}
              theme={theme}
              initialState={initialState}
              onReady={tellRoute}
              onStateChange={tellRoute}
            >
              <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
                <Stack.Screen name={RouteNames.BETSLIP} component={BetslipList} />
                {getRoutes()
                  .filter(({ name, isOfBetslip }) => isOfBetslip && name !== RouteNames.BETSLIP)
                  .map(({ name }) => (
                    <Stack.Screen
                      key={name}
                      name={name}
                      component={getComponentFor(name)}
                      options={getOptionsFor(name)}
                    />
                  ))}
              </Stack.Navigator>
            </BaseNavigationContainer>
          </NavigationIndependentTree>
        </SafeAreaFrameContext>
      </WindowPart>
    </Column>
  );
}
