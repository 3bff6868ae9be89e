import { Flex, type FlexProps } from '../layout/Flex';

/** A row of pills; a long one goes into a horizontal scroll view. */
export function PillGroup(props: FlexProps) {
  return <Flex gap="space2" flexShrink={0} {...props} />;
}
