import { Text, type TextProps } from './Text';

/** A small figure inside a line: its size is given, its case and lines follow the text around it. */
export function SmallText(props: TextProps) {
  return <Text fontSize="smallcopy" {...props} />;
}
