/*
 * Draws an odds button from the app's own views and keeps the moving price apart from the button's
 * frame. The outer component splits its props: the price fields go into a context, the rest to the
 * frame, which settles lock, width, state and pressing. Below the frame, the texts and the
 * movement mark read the price from that context. A locked button shows an icon instead of the
 * texts, so it alone is given a spoken label from above.
 */
import { createContext, use } from 'react';
import { Pressable, Text } from 'react-native';
import { ariaState } from '#/design-system/accessibility/ariaState';
import { spokenDescription } from '#/design-system/accessibility/spokenDescription';
import { usePressAsTouched } from '#/design-system/accessibility/usePressAsTouched';
import { GeneralLock } from '#/design-system/talvora/icon/generalIcons';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { fittingText, LetterWidth } from './fittingText';
import { describeName, describeOdds, getOddsButtonAccessibilityLabel } from './getOddsButtonAccessibilityLabel';

import { useOddsMovementMark } from './useOddsMovementMark';
import { DEFAULT_LOCK_SIZE, ODDS_BUTTON_DEFAULT_WIDTH } from './oddsButtonSizes';
import {
  type ButtonWidth,
  type OddsButtonDescription,
  type OddsButtonProps,
  OddsButtonVariant,
  OddsMovement,
} from './oddsButtonSchema';
import { oddsButtonStyles } from './oddsButtonStyles';

interface ComposedOddsButtonProps
  extends
    OddsButtonDescription,
    Pick<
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
  /**
   * Without it the button is disabled like a locked one, but it still shows its price and no lock.
   */
  onPress?: () => void;
  /** Whose price it is. A list that gives its buttons other selections has to say so, or their prices seem to move. */
  selection?: string;
}

/**
 * Font scaling is off because `fittingText` reckons with a known font size; text enlarged by the
 * system would outgrow the width reckoned for it.
 */
const oneLine = { numberOfLines: 1, allowFontScaling: false };

type Price = Pick<
  ComposedOddsButtonProps,
  'superText' | 'subText' | 'subTextAccessibilityLabel' | 'odds' | 'oddsChange' | 'selection'
>;

/**
 * Prices move all the time, on hundreds of buttons. What shows the price reads it here: the button around it isn't drawn
 * again.
 */
const PriceContext = createContext<Price>({});

/** The odds button as the app draws it, of as few views as it can. */
export function ComposedOddsButton(props: ComposedOddsButtonProps) {
  const { superText, subText, subTextAccessibilityLabel, odds, oddsChange, selection, ...frame } = props;
  const { variant, buttonWidth, testId, description, onPress, excludeOddsChangeIndicator } = frame;
  // An open button is named by the labels of its texts, but a locked one doesn't draw them.
  // Leaving this undefined while the button is open also keeps the price out of the frame's props;
  // a label built every time would change with each price.
  const lockedLabel =
    variant === OddsButtonVariant.DISABLED
      ? getOddsButtonAccessibilityLabel(odds, superText, subTextAccessibilityLabel, subText)
      : undefined;
  return (
    <PriceContext value={{ superText, subText, subTextAccessibilityLabel, odds, oddsChange, selection }}>
      <ButtonFrame
        {...{ variant, buttonWidth, testId, description, onPress, excludeOddsChangeIndicator, lockedLabel }}
      />
    </PriceContext>
  );
}

/**
 * The price fields are left out of the type, so handing one to the frame by name is a compile
 * error instead of a frame that changes with every price.
 */
interface ButtonFrameProps extends Omit<ComposedOddsButtonProps, keyof Price> {
  /** Nothing while the texts name the button. */
  lockedLabel: string | undefined;
}

function ButtonFrame({
  variant,
  buttonWidth = ODDS_BUTTON_DEFAULT_WIDTH,
  testId = 'oddsButton',
  description,
  onPress,
  excludeOddsChangeIndicator = false,
  lockedLabel,
}: ButtonFrameProps) {
  const theme = useExtendedTheme();
  const styles = oddsButtonStyles(theme)[variant];
  const isLocked = variant === OddsButtonVariant.DISABLED;
  const isUntouchable = isLocked || !onPress;
  // A button without a handler is announced as disabled too, in line with what `disabled` does to
  // presses.
  const accessibilityState = { selected: variant === OddsButtonVariant.ACTIVE, disabled: isUntouchable };
  // A press belongs to the handler that was in force when the finger came down, even if a list has
  // given the button another selection before the finger lifts.
  const press = usePressAsTouched({ onPress, accessibilityState });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={lockedLabel}
      {...spokenDescription(description)}
      {...ariaState(accessibilityState, 'button')}
      testID={testId}
      disabled={isUntouchable}
      {...press}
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
        <PriceTexts styles={styles} buttonWidth={buttonWidth} />
      )}
      {!excludeOddsChangeIndicator && <PriceMovement isLocked={isLocked} />}
    </Pressable>
  );
}

interface PriceTextsProps {
  /**
   * The styles of one variant, already picked by the frame.
   */
  styles: ReturnType<typeof oddsButtonStyles>[OddsButtonVariant];
  /**
   * With 'full' there is no known width to reckon with, so the texts keep the font size of their
   * style.
   */
  buttonWidth: ButtonWidth;
}

/**
 * The labels have to read as one name when joined, so a text ends in a comma if odds follow the
 * name or a subtext follows the odds: '+3.5' and '-110' become "Label: +3.5," and "Odds: -110".
 */
function PriceTexts({ styles, buttonWidth }: PriceTextsProps) {
  const { superText, subText, subTextAccessibilityLabel, odds } = use(PriceContext);
  // Each font style comes last so that a reduced size wins over the variant's. On a button 60 wide
  // a bold '+100000' has room for size 12, from floor(54 / (7 × 0.64)); the reduction stops at 9,
  // however long the text.
  return (
    <>
      {superText && (
        <Text
          {...oneLine}
          accessibilityLabel={describeName(superText) + (odds ? ',' : '')}
          style={[styles.superText, fittingText(superText, 12, LetterWidth.CONDENSED, buttonWidth)]}
        >
          {superText}
        </Text>
      )}
      {odds && (
        <Text
          {...oneLine}
          accessibilityLabel={describeOdds(odds) + (subText ? ',' : '')}
          style={[styles.odds, fittingText(odds, 14, LetterWidth.BOLD, buttonWidth)]}
        >
          {odds}
        </Text>
      )}
      {subText && (
        <Text
          {...oneLine}
          accessibilityLabel={subTextAccessibilityLabel}
          style={[styles.subText, fittingText(subText, 10, LetterWidth.CONDENSED, buttonWidth)]}
        >
          {subText}
        </Text>
      )}
    </>
  );
}

/**
 * Stays mounted when the button locks or opens, so the hook's state outlives a lock;
 * `excludeOddsChangeIndicator` in the frame unmounts it and drops that state.
 */
function PriceMovement({ isLocked }: { isLocked: boolean }) {
  const { selection = '', odds, oddsChange = OddsMovement.NONE } = use(PriceContext);
  // A locked button passes no odds, so a price that moves behind the lock is not reported to the
  // mark.
  return useOddsMovementMark({ selection, odds: isLocked ? undefined : odds, oddsChange });
}
