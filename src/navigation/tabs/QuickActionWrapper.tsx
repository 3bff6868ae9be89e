import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIsFastBetFocused, getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getNumberOfSelectionsInBetslip, getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { getFastBetHasWagerFocus } from '#/betslip/model/selectors/fastBetSelectors';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { BodyInset } from '../frame/BodyInset';
import { useCoveredEnd } from '../frame/coveredEnd';
import { getUIConfig } from '../model/getUIConfig';
import { getBottomPadding } from './getBottomPadding';
import { SlidingPanel } from './SlidingPanel';

interface QuickActionWrapperProps {
  /** Under the panel lies the tab bar, a screen's end, or that of a screen of the bet builder. */
  variant: 'bottomTabs' | 'screen' | 'obp';
  mainContent: ReactNode;
  bottomContent: ReactNode;
  /** Height of the tab bar. */
  bottom?: number;
  hidden?: boolean;
  /** The panel follows the keyboard. That of the betslip always does while the customer writes in it. */
  shouldHandleKeyboard?: boolean;
  /** The main content keeps clear of the keyboard. */
  includeKeyboardPadding?: boolean;
  /** How much the panel covers of what lies above the tab bar, in points: the screens there have to keep clear of it. */
  onCoverChange?: (height: number) => void;
}

/** Where a page offers the bet builder, the panel is about the bet that is built there, if there is one. */
const hasFastBet = (state: RootState) =>
  !getUIConfig(state).eventPageFullscreenVideoVisible &&
  (getNumberOfSelectionsInBetslip(state) > 0 ||
    (getQuickActionMode(state) === QuickActionMode.OBP_FAST_BET && getSelectedChoicesCount(state) > 0));
const isWritingInFastBet = (state: RootState) => getFastBetHasWagerFocus(state) || getIsFastBetFocused(state);

/** How much of the window the keyboard covers. Android counts from the upper edge of the system's own bar. */
function useKeyboardReach() {
  const height = useKeyboardHeight(true);
  const { bottom } = useSafeInsets();
  return height > 0 && isAndroidDevice ? height + bottom : height;
}

/** Slides the quick-action panel in and out above the tab bar or at the end of a screen. */
export function QuickActionWrapper({
  variant,
  mainContent,
  bottomContent,
  bottom = 0,
  hidden = false,
  shouldHandleKeyboard = false,
  includeKeyboardPadding = false,
  onCoverChange,
}: QuickActionWrapperProps) {
  const isWanted = useStateSelector(hasFastBet) || variant === 'obp';
  const keyboardReach = useKeyboardReach();
  const isWriting = useStateSelector(isWritingInFastBet) || shouldHandleKeyboard;
  const bottomInset = useContext(BodyInset);
  const [panelHeight, setPanelHeight] = useState(0);

  const isShown = isWanted && !hidden;
  const isOnTabs = variant === 'bottomTabs';
  const cover = isShown ? panelHeight : 0;
  useEffect(() => onCoverChange?.(cover), [cover, onCoverChange]);
  useCoveredEnd(cover);
  const lift = isWriting ? Math.max(0, keyboardReach - bottomInset - bottom) : 0;
  const paddingBottom = getBottomPadding(isOnTabs, includeKeyboardPadding, keyboardReach, cover, bottomInset);
  return (
    <View style={!isOnTabs && styles.screen}>
      <View style={isOnTabs ? styles.tabBar : [styles.content, { paddingBottom }]}>{mainContent}</View>
      <SlidingPanel isShown={isShown} bottom={bottom} lift={lift} height={panelHeight} onHeightChange={setPanelHeight}>
        {bottomContent}
      </SlidingPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  // The panel waits behind the tab bar.
  tabBar: { zIndex: 2, elevation: 2 },
});
