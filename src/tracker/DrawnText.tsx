import { Text, type TextProps } from 'react-native';

/** Has its fixed place in a drawing, however large the phone's texts are. */
export const DrawnText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
