import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

interface LiveStatsSeparatorProps {
  marginLeft?: Space;
  marginRight?: Space;
}

/** A thin upright rule between two live figures. */
export function LiveStatsSeparator({ marginLeft = 'smaller', marginRight = 'smaller' }: LiveStatsSeparatorProps) {
  return <Box width={1} height={10} backgroundColor="rowDivider" marginLeft={marginLeft} marginRight={marginRight} />;
}
