import { Text, type TextProps } from '#/design-system/sportsbook/text/Text';
import { useTheme } from './useTheme';

interface InboxTextProps extends Omit<TextProps, 'fontVariation'> {
  isBold?: boolean;
}

/** A text in the font of the app that the inbox stands in. */
export function InboxText({ isBold = false, style, ...props }: InboxTextProps) {
  const { fontFamily } = useTheme();
  const font = fontFamily && { fontFamily: isBold ? fontFamily.bold : fontFamily.regular };
  return <Text {...props} fontVariation={isBold ? 'bold' : undefined} style={[font, style]} />;
}
