import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIsFastBetFocused, getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getNumberOfSelectionsInBetslip, getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { getFastBetHasWagerFocus } from '#/betslip/model/selectors/fastBetSelectors';
import { useKeyboardHeight } from '#/design-system/sheets/useKeyboardHeight';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { BodyInset } from '../frame/BodyInset';
import { useCoveredEnd } from '../frame/coveredEnd';
import { getUIConfig } from '../model/getUIConfig';
import { useIsBetslipBeside } from '../webFrame/useIsBetslipBeside';
import { SlidingPanel } from './SlidingPanel';

/** How far a screen's content stays clear of its bottom edge. */
export function getBottomPadding(
  isOff: boolean,
  includeKeyboardPadding: boolean,
  keyboardHeight: number,
  basePadding: number,
  bottomSafeAreaInset = 0,
): number {
  if (isOff) return 0;
  const isAboveKeyboard = includeKeyboardPadding && keyboardHeight > 0;
  return isAboveKeyboard ? basePadding + keyboardHeight - bottomSafeAreaInset : basePadding;
}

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
  const keyboardHeight = useKeyboardHeight(true);
  const isWriting = useStateSelector(isWritingInFastBet) || shouldHandleKeyboard;
  const bottomInset = useContext(BodyInset);
  const [panelHeight, setPanelHeight] = useState(0);

  const isBetslipBeside = useIsBetslipBeside();
  const isShown = isWanted && !hidden && !isBetslipBeside;
  const isOnTabs = variant === 'bottomTabs';
  const cover = isShown ? panelHeight : 0;
  useEffect(() => onCoverChange?.(cover), [cover, onCoverChange]);
  useCoveredEnd(cover);
  const lift = isWriting ? Math.max(0, keyboardHeight - bottomInset - bottom) : 0;
  // Behind the keyboard the panel takes no room of its own.
  const isPanelHidden = includeKeyboardPadding && keyboardHeight > 0 && !isWriting;
  const room = isPanelHidden ? 0 : cover;
  const paddingBottom = getBottomPadding(isOnTabs, includeKeyboardPadding, keyboardHeight, room, bottomInset);
  return (
    <View style={!isOnTabs && styles.screen}>
      <View style={isOnTabs ? styles.tabBar : [styles.content, { paddingBottom }]}>{mainContent}</View>
      {!isBetslipBeside && (
        <SlidingPanel
          isShown={isShown}
          bottom={bottom}
          lift={lift}
          height={panelHeight}
          onHeightChange={setPanelHeight}
        >
          {bottomContent}
        </SlidingPanel>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  // The panel waits behind the tab bar.
  tabBar: { zIndex: 2, elevation: 2 },
});
