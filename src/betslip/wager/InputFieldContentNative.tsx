/*
 * Lays out the inside of an amount field: a title line, which an error replaces, and under it a
 * dollar sign with the text input. It keeps no state: the text comes in as a prop, and edits,
 * focus and blur go out through the callbacks. Font sizes follow from the window width and the
 * length of what is shown, so a long text gets a smaller size.
 */
import type { ReactNode, Ref } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { labelCase } from '#/config/theme/labelCase';
import { roomForText } from '#/config/theme/textScale';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { TextInput } from '#/design-system/sportsbook/inputs/TextInput';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { dollarFormatter } from '#/store/maths/money';
import { getNumberFromText } from '#/store/maths/amountText';
import { getTextColor } from './fieldColors';
import { amountSteps, sizeThatFits, titleSteps } from './sizeThatFits';

/**
 * Limits the raw text in the input, commas included, before CurrencyInput measures the grouped
 * one. Ten bare digits pass here and still fail there, since grouping makes them 13 characters.
 */
const MAX_LENGTH = isAndroidDevice ? 20 : 10;

interface InputFieldContentProps {
  title: string;
  error?: string;
  disabled: boolean;
  isFocused: boolean;
  forwardRef: Ref<NativeTextInput>;
  textInputValue?: string;
  /** What the amount is for, to be read out. */
  accessibilityLabel: string;
  accessibilityHint?: string;
  testID?: string;
  icon?: ReactNode;
  onChangeText(text: string): void;
  onFocus(): void;
  onBlur(): void;
}

/** What the amount is, or what is wrong with it; below that the amount. */
export function InputFieldContentNative({
  title,
  error,
  disabled,
  isFocused,
  forwardRef,
  textInputValue = '',
  accessibilityLabel,
  accessibilityHint,
  testID,
  icon,
  onChangeText,
  onFocus,
  onBlur,
}: InputFieldContentProps) {
  const { width } = useDisplayDimensions();
  const color = getTextColor(disabled);
  // A text that gives no number leaves the spoken value out; any other is read as a whole dollar
  // amount and not as the characters typed so far.
  const amount = getNumberFromText(textInputValue);
  // Only undefined means that nothing is wrong. An empty string would count as an error and blank
  // the title, which is why CurrencyInput turns one into undefined.
  const shownTitle = error ?? title;
  // The icon is drawn only without an error, so only then does it take room from the amount. At a
  // text scale of 1 and a width of 320, "1,234.55" with an icon counts as 8 + 2 = 10 and gets the
  // largest size; "12,345.67" counts as 11 and gets the next one.
  const amountSize = sizeThatFits(textInputValue, amountSteps, width, Boolean(icon) && error === undefined);
  return (
    <Row fill alignChildren="center" paddingLeft="small" paddingRight="siblingSpace" gap="smaller">
      <Column fill>
        <Text
          fontSize={sizeThatFits(shownTitle, titleSteps, width)}
          lineHeight="small"
          fontVariation="condensed"
          textTransform={labelCase}
          color={getTextColor(disabled, error !== undefined, isFocused)}
          numberOfLines={error === undefined ? 1 : 2}
          marginBottom={4}
          accessibilityLiveRegion={error === undefined ? 'none' : 'polite'}
        >
          {shownTitle}
        </Text>
        <Row alignChildren="center">
          <Text fontSize={amountSize} lineHeight={18} color={color} accessibilityHideChildren>
            $
          </Text>
          <TextInput
            forwardRef={forwardRef}
            testID={testID}
            value={textInputValue}
            placeholder="0.00"
            disabled={disabled}
            fontSize={amountSize}
            lineHeight={18}
            color={color}
            returnKeyType="done"
            keyboardType="decimal-pad"
            maxLength={MAX_LENGTH}
            selectTextOnFocus
            autoComplete="off"
            autoCorrect={false}
            style={{ flex: 1, height: roomForText(19), padding: 0 }}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={accessibilityHint}
            accessibilityValue={amount === undefined ? undefined : { text: dollarFormatter(amount) }}
            onChangeText={onChangeText}
            onFocus={onFocus}
            onBlur={onBlur}
          />
        </Row>
      </Column>
      {/* What is wrong with the amount needs the whole line. */}
      {error === undefined && icon}
    </Row>
  );
}
