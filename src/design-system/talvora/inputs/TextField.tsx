/*
 * Draws a label, a text input and an optional error inside one pressable area, with an optional
 * helper band below it. A press on the area moves focus to the input through a local ref. Focus,
 * error and disabled state choose one set of tokens, which colours the border, the texts and the
 * band alike. The area itself is kept out of the tab order, so the keyboard goes to the input.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { TextInput } from 'react-native';
import { tokenMappers } from '../../styles/tokenMappers';
import { Box } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Pressable } from '../press/Pressable';
import { useTheme } from '../TalvoraProvider';
import { BodyText } from '../text/BodyText';
import { StyledTextField, type StyledTextFieldProps } from './StyledTextField';

/**
 * `editable` is left out because it follows from `isDisabled`, which also has to stop the press
 * area and choose the look.
 */
export interface TextFieldProps extends Omit<StyledTextFieldProps, 'editable' | 'multiline' | 'ref'> {
  label: string;
  /** Advice in a band under the field. */
  helperText?: string;
  /**
   * Marks the field as invalid by itself, without `isInvalid`, and goes before `helperText` as the
   * hint for screen readers.
   */
  errorMessage?: string;
  /**
   * For an error without a message of its own.
   */
  isInvalid?: boolean;
  isOptional?: boolean;
  /** With less room around the text. */
  isCondensed?: boolean;
  isDisabled?: boolean;
  ref?: Ref<TextInput | null>;
}

/** A labelled line of text to fill in; a press anywhere on it starts the typing. */
export function TextField({
  label,
  helperText,
  errorMessage,
  isInvalid = false,
  isOptional = false,
  isCondensed = false,
  isDisabled = false,
  onFocus,
  onBlur,
  ref,
  ...props
}: TextFieldProps) {
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  // The press area needs a ref of its own to focus the input, so the caller's `ref` is handed the
  // same input from here.
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current);

  const hasError = isInvalid || !!errorMessage;
  // The first match wins. A focused field with an error looks `active`, while `aria-invalid` and
  // the message still tell of the error; once focus leaves, it looks like `error`. A disabled
  // field with an error also takes the `error` look.
  const look = tokenMappers.input(
    (isFocused && 'active') || (hasError && 'error') || (isDisabled && 'disabled') || 'base',
  );
  // One typography name serves the font family, size, weight, letter spacing and line height, so
  // these five stay matched.
  const role = look.typography;
  return (
    <Box
      overflow="hidden"
      borderStyle="solid"
      borderWidth={look.borderWidth}
      borderColor={look.borderColor}
      borderRadius={look.borderRadius}
      bg={look.backgroundColor}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        isDisabled={isDisabled}
        onPress={() => input.current?.focus()}
        gap="space1"
        py={isCondensed ? 'space2' : 'space3'}
        px={isCondensed ? 'space3' : 'space4'}
      >
        <Flex align="center" justify="space-between" gap="space2">
          <BodyText size="md" color={look.label} flexShrink={1}>
            {label}
          </BodyText>
          {isOptional && (
            <BodyText size="sm" color={look.optional}>
              Optional
            </BodyText>
          )}
        </Flex>
        <StyledTextField
          ref={input}
          editable={!isDisabled}
          accessibilityLabel={label}
          accessibilityState={{ disabled: isDisabled }}
          accessibilityHint={errorMessage ?? helperText}
          aria-invalid={hasError}
          placeholderTextColor={colors[look.placeholder]}
          selectionColor={colors.brandPrimaryDefault}
          color={look.content}
          fontFamily={role}
          fontSize={role}
          fontWeight={role}
          letterSpacing={role}
          lineHeight={role}
          p="space0"
          outlineWidth={0}
          onFocus={(event) => {
            // `onFocus` and `onBlur` are taken out of the props and called from here. Left among
            // the spread props, they would replace these handlers and the `active` look would
            // never come on.
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          {...props}
        />
        {errorMessage && (
          <BodyText size="sm" color="componentDataInputContentError" accessibilityLiveRegion="polite">
            {errorMessage}
          </BodyText>
        )}
      </Pressable>
      {helperText && (
        <Box
          py="space1"
          px={isCondensed ? 'space3' : 'space4'}
          borderStyle="solid"
          borderTopWidth={look.borderWidth}
          borderColor={look.borderColor}
          bg={look.helperText.backgroundColor}
        >
          <BodyText size="sm" color={look.helperText.content}>
            {helperText}
          </BodyText>
        </Box>
      )}
    </Box>
  );
}
