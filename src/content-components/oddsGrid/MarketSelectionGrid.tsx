/*
 * Passes a whole grid of odds buttons to a single view of the shell. The component works out the
 * size from the number of rows and columns, hands the content on as it came, and turns the shell's
 * press event into the pressed selection for the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { nativeView } from '#/shell/bridge/nativeView';
import { type PressedSelection, pressedSelection, type SelectionPressEvent } from '../oddsButton/marketRecord';
import type { NativeOddsButton } from '../oddsButton/MarketSelectionButton';
import { getNativeGridHeight, getNativeGridWidth } from './gridMeasures';
import type { GridRows } from './oddsButtonGridSchema';

interface NativeGridContent {
  oddsButtonList: GridRows<NativeOddsButton>;
  /** Drawn above the columns. */
  headerLabels?: readonly string[];
  useFullWidth?: boolean;
  isOverUnderHandicapMarket?: boolean;
  excludeOddsChangeIndicator?: boolean;
}

interface NativeGridProps extends NativeGridContent {
  onPress?: (event: SelectionPressEvent) => void;
  style: StyleProp<ViewStyle>;
}

/**
 * The shell's view is looked up as this module loads, so it has to be registered before the first
 * import.
 */
const NativeGrid = nativeView<NativeGridProps>('MarketSelectionGrid');

interface MarketSelectionGridProps extends NativeGridContent {
  /**
   * Without this handler the shell's view gets no onPress either.
   */
  onOddsButtonPress?: (pressed: PressedSelection) => void;
  /** It has more columns than fit, and moves under the thumb. */
  isScrolling?: boolean;
}

/** A grid of odds buttons that the shell draws as one view. */
export function MarketSelectionGrid({ onOddsButtonPress, isScrolling = false, ...grid }: MarketSelectionGridProps) {
  // With columns of 60, two take 2 * 64 - 4 = 124, while five would take 316 and are held to the
  // 188 of three. A scrolling grid fills its parent instead.
  const width = grid.useFullWidth || isScrolling ? '100%' : getNativeGridWidth(grid);
  return (
    <View style={[styles.frame, { width }]}>
      <NativeGrid
        {...grid}
        onPress={onOddsButtonPress && ((event) => onOddsButtonPress(pressedSelection(event)))}
        style={[styles.grid, { height: getNativeGridHeight(grid) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: '100%', justifyContent: 'center' },
  grid: { width: '100%' },
});
