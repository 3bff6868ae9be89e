import type { Ref } from 'react';
import {
  TextInput as NativeTextInput,
  type StyleProp,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
} from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { noteTaker } from '../../layers/doublePress';
import type { SemanticProps } from '../styles/semantics';
import { useTextStyle } from '../text/useTextStyle';
import type { TextStyleProps } from '../styles/styleProps';
import { selectOnFocus } from './selectOnFocus';

interface TextInputProps
  extends TextStyleProps, SemanticProps, Omit<NativeTextInputProps, keyof TextStyleProps | keyof SemanticProps> {
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
  forwardRef?: Ref<NativeTextInput>;
  ref?: Ref<NativeTextInput>;
}

/** Browsers draw a frame of their own around what has the focus, and let no field get narrow. */
const frameless = { minWidth: 0, outlineWidth: 0, outlineStyle: 'solid' } as const;

/** A text field without a frame: what stands around it draws that. */
export function TextInput({
  disabled = false,
  style: givenStyle,
  ref,
  forwardRef = ref,
  selectTextOnFocus,
  onFocus,
  ...props
}: TextInputProps) {
  const { textColors } = useStyleTheme();
  const { style, rest } = useTextStyle(props);
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={textColors.hint}
      selectionColor={textColors.primary}
      // A phone's field keeps the press from what stands around it. The keyboard may bring another button there.
      onPress={noteTaker}
      {...rest}
      {...selectOnFocus({ selectTextOnFocus, onFocus })}
      ref={forwardRef}
      editable={!disabled}
      aria-disabled={disabled}
      style={[frameless, style, disabled && { color: textColors.disabled }, givenStyle]}
    />
  );
}
