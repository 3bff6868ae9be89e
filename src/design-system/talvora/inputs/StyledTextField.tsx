import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { scaleText } from '#/config/theme/textScale';
import { createStyleResolver, type StyleProp } from '../../styles/createStyleResolver';
import { textStyleProps, type TextStyleProps } from '../../styles/talvoraStyleProps';
import { useTheme } from '../TalvoraProvider';

const systemProps = {
  ...textStyleProps,
  // No theme has such a group, so widths are pixels. Browsers draw their own line, whatever its width, until told one.
  outlineWidth: [(outlineWidth: number) => ({ outlineWidth, outlineStyle: 'solid' }), 'borders'],
} as const satisfies Record<string, StyleProp>;

export interface StyledTextFieldProps extends TextStyleProps, Omit<TextInputProps, keyof TextStyleProps> {
  outlineWidth?: number;
  ref?: Ref<TextInput>;
}

const resolveStyleProps = createStyleResolver(systemProps);

/** The platform's text input with style props. */
export function StyledTextField({ style: givenStyle, ...props }: StyledTextFieldProps) {
  const { style, rest } = resolveStyleProps(useTheme(), props);
  return <TextInput allowFontScaling={false} {...rest} style={[scaleText(style), givenStyle]} />;
}
