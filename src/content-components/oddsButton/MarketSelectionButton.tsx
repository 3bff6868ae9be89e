/*
 * Puts the shell's odds button inside a view that carries the role, label, description, state and
 * test id. The market record and the flags pass through to the native view as they are. A press
 * comes back as a native event and is cut down to its two ids before the caller's handler gets it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ariaState } from '#/design-system/accessibility/ariaState';
import { spokenDescription } from '#/design-system/accessibility/spokenDescription';
import { nativeView } from '#/shell/bridge/nativeView';
import { type MarketRecord, type PressedSelection, pressedSelection, type SelectionPressEvent } from './marketRecord';
import type { OddsButtonDescription } from './oddsButtonSchema';
import { ODDS_BUTTON_DEFAULT_HEIGHT, ODDS_BUTTON_DEFAULT_WIDTH } from './oddsButtonSizes';

/** What the shell's odds button takes; its grid takes rows of the same records. */
export interface NativeOddsButton {
  market: MarketRecord;
  selected: boolean;
  /**
   * Goes to the shell and is also announced as the disabled state; the wrapper itself doesn't stop
   * presses.
   */
  isLocked: boolean;
  /**
   * Has to agree with `market`: a record made for native pricing has no `priceUpdate`.
   */
  useNativePricing: boolean;
  useFullWidth: boolean;
}

interface NativeButtonProps extends NativeOddsButton {
  onPress?: (event: SelectionPressEvent) => void;
  style: StyleProp<ViewStyle>;
}

/**
 * Looked up as this module loads, so the shell's views have to be registered before the first
 * import.
 */
const NativeButton = nativeView<NativeButtonProps>('MarketSelectionButton');

interface MarketSelectionButtonProps extends NativeOddsButton, OddsButtonDescription {
  onPress?: (pressed: PressedSelection) => void;
  accessibilityLabel?: string;
  testId?: string;
}

/** The odds button that the shell draws, with its price movement and its lock. */
export function MarketSelectionButton({
  onPress,
  accessibilityLabel,
  description,
  testId,
  ...button
}: MarketSelectionButtonProps) {
  // Shared by the wrapper and the native view so that both take the same size. The later style
  // wins: full width replaces the fixed one, while the height stays.
  const frame = [styles.button, button.useFullWidth && styles.fullWidth];
  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...spokenDescription(description)}
      {...ariaState({ selected: button.selected, disabled: button.isLocked }, 'button')}
      testID={testId}
      style={frame}
    >
      <NativeButton {...button} onPress={onPress && ((event) => onPress(pressedSelection(event)))} style={frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: ODDS_BUTTON_DEFAULT_WIDTH, height: ODDS_BUTTON_DEFAULT_HEIGHT },
  fullWidth: { width: '100%', flexShrink: 1 },
});
