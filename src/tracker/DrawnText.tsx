import { StyleSheet, Text, type TextProps } from 'react-native';
import { withOwnCapitals } from '#/design-system/talvora/text/capitals';

/** Has its fixed place in a drawing, however large the phone's texts are. */
export const DrawnText = ({ style, children, ...props }: TextProps) => (
  <Text allowFontScaling={false} {...props} {...withOwnCapitals(StyleSheet.flatten(style) ?? {}, children)} />
);
