import { Box } from './Box';
import { alignItemsOf, justifyContentOf, type FlexProps } from './Flex';

/** Children that keep their own size and go on to the next line; never wider than its parent. */
export function Stack({ direction = 'row', wrap = true, align = 'start', justify, ...props }: FlexProps) {
  return (
    <Box flexDirection="row">
      <Box
        flexDirection={direction}
        flexWrap={wrap ? 'wrap' : 'nowrap'}
        maxWidth="100%"
        alignItems={alignItemsOf(align)}
        justifyContent={justifyContentOf(justify)}
        {...props}
      />
    </Box>
  );
}
