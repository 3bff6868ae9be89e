import { Pressable, Text } from 'react-native';
import { ariaState } from '#/design-system/accessibility/ariaState';
import { GeneralLock } from '#/design-system/talvora/icon/generalIcons';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { fittingText, LetterWidth } from './fittingText';
import { getOddsButtonAccessibilityLabel } from './getOddsButtonAccessibilityLabel';

import { OddsMovementMark } from './OddsMovementMark';
import { DEFAULT_LOCK_SIZE, ODDS_BUTTON_DEFAULT_WIDTH } from './oddsButtonSizes';
import { type OddsButtonProps, OddsButtonVariant, OddsMovement } from './oddsButtonSchema';
import { oddsButtonStyles } from './oddsButtonStyles';

interface ComposedOddsButtonProps extends Pick<
  OddsButtonProps,
  | 'superText'
  | 'subText'
  | 'odds'
  | 'variant'
  | 'testId'
  | 'oddsChange'
  | 'buttonWidth'
  | 'excludeOddsChangeIndicator'
  | 'subTextAccessibilityLabel'
> {
  onPress?: () => void;
  /** Whose price it is. A list that gives its buttons other selections has to say so, or their prices seem to move. */
  selection?: string;
}

const oneLine = { numberOfLines: 1, allowFontScaling: false };

/**
 * The odds button as the app draws it. Hundreds stand on a screen and change all the time, so it reads the theme once
 * and consists of as few views as it can.
 */
export function ComposedOddsButton({
  superText,
  subText,
  odds,
  onPress,
  variant,
  testId = 'oddsButton',
  oddsChange = OddsMovement.NONE,
  buttonWidth = ODDS_BUTTON_DEFAULT_WIDTH,
  excludeOddsChangeIndicator = false,
  subTextAccessibilityLabel,
  selection = '',
}: ComposedOddsButtonProps) {
  const theme = useExtendedTheme();
  const styles = oddsButtonStyles(theme)[variant];
  const isLocked = variant === OddsButtonVariant.DISABLED;
  const isUntouchable = isLocked || !onPress;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={getOddsButtonAccessibilityLabel(odds, superText, subTextAccessibilityLabel, subText)}
      {...ariaState({ selected: variant === OddsButtonVariant.ACTIVE, disabled: isUntouchable }, 'button')}
      testID={testId}
      disabled={isUntouchable}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        buttonWidth === 'full' ? styles.full : { width: buttonWidth },
        isUntouchable && styles.untouchable,
        pressed && styles.pressed,
      ]}
    >
      {isLocked ? (
        <GeneralLock width={DEFAULT_LOCK_SIZE} color={theme.colors.contentSubtle} />
      ) : (
        <>
          {superText && (
            <Text
              {...oneLine}
              style={[styles.superText, fittingText(superText, 12, LetterWidth.CONDENSED, buttonWidth)]}
            >
              {superText}
            </Text>
          )}
          {odds && (
            <Text {...oneLine} style={[styles.odds, fittingText(odds, 14, LetterWidth.BOLD, buttonWidth)]}>
              {odds}
            </Text>
          )}
          {subText && (
            <Text {...oneLine} style={[styles.subText, fittingText(subText, 10, LetterWidth.CONDENSED, buttonWidth)]}>
              {subText}
            </Text>
          )}
        </>
      )}
      {!excludeOddsChangeIndicator && (
        <OddsMovementMark selection={selection} odds={isLocked ? undefined : odds} oddsChange={oddsChange} />
      )}
    </Pressable>
  );
}
