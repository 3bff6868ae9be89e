import { Flex, type FlexProps } from './Flex';

/** Children that keep their own size and go on to the next line; never wider than its parent. */
export function Stack(props: FlexProps) {
  return <Flex wrap align="start" maxWidth="100%" {...props} />;
}
