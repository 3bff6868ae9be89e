/*
 * Draws a pressable box with an optional description and, below it, progress dots, a padlock or
 * the odds, in that order of precedence. It holds no selection of its own: ChoiceButton works out
 * the state from the store and hands it in, and a press only goes back out through `onPress`. What
 * the box reads for itself is the odds format and whether the odds have moved.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { roomForText } from '#/config/theme/textScale';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OddsChangeMark } from '#/markets/selections/cell/OddsChangeMark';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BOX_LEG_HEIGHT, COMPACT_BOX_LEG_HEIGHT, IMAGE_BOX_SIZE } from '../../model/cards/cardSizes';
import type { ChoicePrice } from '../../model/obpState';
import { getOddsDisplay } from '../../odds/getOddsDisplay';
import { type ChoiceState, getDisplayOddsOf } from './choiceState';
import { useOddsChange } from './useOddsChange';

export interface ChoiceBoxProps extends ChoiceState {
  choiceId?: string;
  /** Above the price. */
  description?: string;
  /**
   * May be there and still carry an error; the box then draws its text as disabled, as it does
   * without a price.
   */
  price?: ChoicePrice;
  /** The price, or the choice itself, is on its way. */
  isLoading?: boolean;
  isErrored?: boolean;
  /** 44 high; otherwise it leaves room for a picture that hangs over its upper edge. */
  isCompact?: boolean;
  /**
   * Must contain the odds where they matter, since the visible odds are hidden from screen
   * readers. ChoiceButton builds it from the spoken odds.
   */
  accessibilityLabel: string;
  /** What a press does, until the choice is selected. */
  accessibilityHint?: string;
  /**
   * Called for selecting and for removing alike; the caller knows from its own state which of the
   * two it is.
   */
  onPress(): void;
}

/** The picture's frame covers the edge by half. */
const regular = { fill: true, marginTop: IMAGE_BOX_SIZE / 2 - 1, paddingTop: IMAGE_BOX_SIZE / 2 } as const;

/** The one control that puts a choice of a card on the betslip, and takes it off again. */
export function ChoiceBox(props: ChoiceBoxProps) {
  const { choiceId, description, price, isLoading, isErrored, isCompact, accessibilityLabel, onPress } = props;
  // A disabled box can't be pressed, so a caller that wants a selection to be removable must not
  // pass `isDisabled` with it.
  const { isDisabled, isSelected, showPadlock } = props;
  const { textColors } = useStyleTheme();
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  // Follows the decimal odds, not the text on the box, so a switch from decimal 3 to American +200
  // doesn't count as a move.
  const oddsChange = useOddsChange(getDisplayOddsOf(price), choiceId);
  const odds = getOddsDisplay(price, displayType, isErrored);
  // Decides the colour alone and comes before the selected look; the text itself is chosen by
  // getOddsDisplay.
  const isWithoutPrice = !price || Boolean(price.error) || isErrored;
  return (
    <Touchable
      {...(isCompact ? { width: '100%' } : regular)}
      minHeight={isCompact ? roomForText(COMPACT_BOX_LEG_HEIGHT) : roomForText(BOX_LEG_HEIGHT)}
      paddingX={isCompact ? 'smallest' : 'siblingSpace'}
      paddingBottom={isCompact ? 0 : 'siblingSpace'}
      alignChildren="center"
      contentPosition="center"
      borderWidth={1}
      borderRadius={4}
      borderColor={isDisabled ? 'internal' : 'selections'}
      backgroundColor={isSelected ? 'primary' : undefined}
      underlayColor={isSelected ? undefined : 'cardHighlight'}
      disabled={isDisabled}
      onInteraction={onPress}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={isSelected ? undefined : props.accessibilityHint}
      accessibilityState={{ selected: isSelected, disabled: isDisabled }}
    >
      {description ? (
        <Text
          color={isSelected ? 'copyDarkBackground' : 'copy'}
          fontSize="smallcopy"
          textAlign="center"
          numberOfLines={2}
        >
          {description}
        </Text>
      ) : null}
      {isLoading ? (
        <ProgressView dotColor={isSelected ? textColors.copyDarkBackground : undefined} />
      ) : showPadlock ? (
        <Icon name="lock" width={16} height={16} fill="disabled" />
      ) : (
        <Text
          color={isWithoutPrice ? 'disabled' : isSelected ? 'copyDarkBackground' : 'link'}
          fontVariation="bold"
          numberOfLines={1}
          aria-hidden
        >
          {odds}
        </Text>
      )}
      <OddsChangeMark selection={choiceId ?? ''} price={odds} oddsChange={oddsChange} isLarge={!isCompact} />
    </Touchable>
  );
}
