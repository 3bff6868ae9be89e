/*
 * Draws what form fields share, a label with an optional mark, an error and a strip of advice, and
 * leaves the input itself to the function passed as `children`. `Field` keeps value and focus,
 * picks one look from the focus, error and disabled states, and builds the input's props from it.
 * Those are merged with the caller's further props and handed to `children`, which draws a text
 * input or a select with them. A change in that input then comes back through `setValue`.
 */
import { useId, useState, type FormEvent, type ReactNode } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { useUncontrolled } from '../../talvora/useUncontrolled';
import { mergeProps } from '../buttons/mergeProps';
import { Box, type BoxProps, type Css } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { BodyText } from '../text/texts';

/** What all form fields take; further props go to the input. */
export interface FieldProps extends Omit<BoxProps, 'label' | 'children' | 'value' | 'defaultValue' | 'disabled'> {
  label?: string;
  /** Advice in a strip under the field. */
  helperText?: string;
  /**
   * Puts the field in error by itself, without `isInvalid`; an empty string counts as no message.
   */
  errorMessage?: string;
  isInvalid?: boolean;
  isOptional?: boolean;
  /** With less room around the text. */
  isCondensed?: boolean;
  isDisabled?: boolean;
  /** Given by a caller that keeps the value itself. */
  value?: string;
  defaultValue?: string;
  onValueChange?: (value: string) => void;
  /** Of the frame. */
  css?: Css;
}

interface FieldFrameProps extends FieldProps {
  /**
   * Receives the input's styles apart from its props, because the field's own `css` belongs to the
   * frame; a select can then add styles of its own.
   */
  children: (inputProps: BoxProps, inputCss: Css) => ReactNode;
}

/** The frame of a form field: its label, the input and what is said about it. */
export function Field({
  label,
  helperText,
  errorMessage,
  isInvalid = false,
  isOptional = false,
  isCondensed = false,
  isDisabled = false,
  value: givenValue,
  defaultValue,
  onValueChange,
  id: givenId,
  css,
  children,
  ...props
}: FieldFrameProps) {
  const ownId = useId();
  // Ties label, input and error text together, so a caller's id changes all three: "email" gives
  // the error text "email-error".
  const id = givenId ?? ownId;
  const [value, setValue] = useUncontrolled({ value: givenValue, defaultValue, onChange: onValueChange });
  const [isFocused, setIsFocused] = useState(false);
  const hasError = isInvalid || !!errorMessage;
  // The first true state wins, so a focused field in error looks active and takes the error look
  // again on blur; `aria-invalid` stays set throughout.
  const look = tokenMappers.input(
    (isFocused && 'active') || (hasError && 'error') || (isDisabled && 'disabled') || 'base',
  );
  const role = look.typography;
  const frame = { borderStyle: 'solid', borderWidth: look.borderWidth, borderColor: look.borderColor };
  // The description id is given only with a message, since the element it names is drawn only
  // then; `isInvalid` alone has nothing to point to.
  const inputProps: BoxProps = {
    id,
    value,
    disabled: isDisabled,
    'aria-invalid': hasError,
    'aria-describedby': errorMessage ? `${id}-error` : undefined,
    width: '100%',
    m: 0,
    p: 0,
    border: 0,
    bg: 'transparent',
    color: look.content,
    fontFamily: role,
    fontSize: role,
    fontWeight: role,
    letterSpacing: role,
    lineHeight: role,
    cursor: isDisabled ? 'not-allowed' : undefined,
    // The cast also serves a select, as `value` is all that is read and both elements have it.
    onChange({ target }: FormEvent<HTMLElement>) {
      if (!isDisabled) setValue((target as HTMLInputElement).value);
    },
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
  };
  // The frame shows the focus.
  const inputCss: Css = ({ colors }) => ({
    appearance: 'none',
    outline: 'none',
    '&::placeholder': { color: colors[look.placeholder], opacity: 1 },
  });

  return (
    <Box {...frame} minWidth={0} borderRadius={look.borderRadius} bg={look.backgroundColor} css={css}>
      <Flex
        direction="column"
        gap="space1"
        py={isCondensed ? 'space2' : 'space3'}
        px={isCondensed ? 'space3' : 'space4'}
      >
        <Flex justify="space-between" align="center" gap="space2">
          <BodyText as="label" htmlFor={id} size="md" color={look.label} flexGrow={1}>
            {label}
          </BodyText>
          {isOptional && (
            <BodyText size="sm" color={look.optional}>
              Optional
            </BodyText>
          )}
        </Flex>
        {children(mergeProps(inputProps, props), inputCss)}
        {errorMessage && (
          <BodyText id={`${id}-error`} role="alert" size="sm" color="componentDataInputContentError" mt="space1">
            {errorMessage}
          </BodyText>
        )}
      </Flex>
      {helperText && (
        <BodyText
          display="block"
          size="sm"
          py="space1"
          px={isCondensed ? 'space3' : 'space4'}
          borderTopWidth={look.borderWidth}
          borderTopColor={look.borderColor}
          borderBottomLeftRadius={look.borderRadius}
          borderBottomRightRadius={look.borderRadius}
          bg={look.helperText.backgroundColor}
          color={look.helperText.content}
          css={{ borderTopStyle: 'solid' }}
        >
          {helperText}
        </BodyText>
      )}
    </Box>
  );
}
