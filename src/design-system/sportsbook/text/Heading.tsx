import { Text, type TextProps } from './Text';

/** The heading of a card or list. */
export function Heading(props: TextProps) {
  return <Text accessibilityRole="header" color="heading" fontSize="subheading" fontVariation="bold" {...props} />;
}
