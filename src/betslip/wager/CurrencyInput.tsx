/*
 * Takes each edit of a dollar field through reading, grouping and checking before the owner hears
 * of it. The owner holds text and focus; what is kept here is how the last taken edit was read,
 * which goes into reading the next one. The surrounding touch area and the input share one ref, so
 * a touch beside the text can focus the input.
 */
import { type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import { roomForText } from '#/config/theme/textScale';
import type { TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import { formatWithThousandsAndDecimals, isValidInput, readEdit, type WrittenAmount } from '#/store/maths/amountText';
import { getBorderColor } from './fieldColors';
import { FocusHandler } from './FocusHandler';
import { InputFieldContentNative } from './InputFieldContentNative';

/**
 * Also the default height of ToWinLabel, so that the two line up; the overrides can replace it for
 * this field.
 */
export const INPUT_HEIGHT = roomForText(52);
/** Of the text, with its commas. */
export const MAX_LENGTH = 12;

interface CurrencyInputProps {
  label: string;
  text: string;
  /** Gets the amount as the field is to show it. An edit that makes no amount is not taken. */
  onChangeText(text: string): void;
  isFocused: boolean;
  setIsFocused(isFocused: boolean): void;
  isDisabled?: boolean;
  errorLabel?: string;
  icon?: ReactNode;
  overrides?: Pick<TouchableProps, 'marginRight' | 'backgroundColor' | 'borderColor' | 'height'>;
  testID?: string;
  accessibilityLabel: string;
  accessibilityHint?: string;
}

/** An amount in dollars, for owners that keep text and focus themselves. */
export function CurrencyInput({
  label,
  text,
  onChangeText,
  isFocused,
  setIsFocused,
  isDisabled = false,
  errorLabel,
  icon,
  overrides,
  ...semantics
}: CurrencyInputProps) {
  const input = useRef<TextInput>(null);
  const written = useRef<Partial<WrittenAmount>>({});
  function write(edited: string) {
    // The owner's text is spread last and so wins over the one remembered from the last edit, in
    // case the owner has replaced it since.
    const amount = readEdit(edited, { ...written.current, text });
    const shown = formatWithThousandsAndDecimals(amount.text);
    // A refused edit leaves before the ref or the owner changes, so the old amount stands.
    // 1234567890 becomes 1,234,567,890, which is 13 characters and one too many.
    if (!isValidInput(amount.text) || shown.length > MAX_LENGTH) return;
    written.current = amount;
    onChangeText(shown);
  }
  return (
    <FocusHandler
      inputRef={input}
      disabled={isDisabled}
      height={INPUT_HEIGHT}
      backgroundColor="content"
      borderColor={getBorderColor(Boolean(errorLabel), isFocused, isDisabled)}
      {...overrides}
    >
      <InputFieldContentNative
        {...semantics}
        title={label}
        error={errorLabel || undefined}
        disabled={isDisabled}
        isFocused={isFocused}
        forwardRef={input}
        textInputValue={text}
        icon={icon}
        onChangeText={write}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </FocusHandler>
  );
}
