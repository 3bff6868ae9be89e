import { Box, Flex } from '#/design-system/talvora';
import type { Leg } from './leg';
import { LEG_ICON_SIZE } from './LegIcon';
import { LegItem } from './LegItem';
import { SolidVerticalLine } from './SolidVerticalLine';

interface LegListProps {
  legs: readonly Leg[];
  /** Tells that the bet has more legs than these. */
  showViewAllLegsConnectorDots: boolean;
}

const CONNECTOR_HEIGHT = 4;

/** A card whose legs fill it just so has no other space above the dashes. */
const getConnectorMargin = (legCount: number) => (legCount === 4 ? 'space05' : 'space0');

/** The legs of a bet, a line each, with their icons joined. */
export const LegList = ({ legs, showViewAllLegsConnectorDots }: LegListProps) => (
  <Box flexGrow={1} flexShrink={0}>
    {legs.map((leg, index) => (
      <Flex key={leg.key} align="center">
        <LegItem leg={leg} />
        {index < legs.length - 1 && (
          <Box position="absolute" top="92%" left={0} width={LEG_ICON_SIZE} alignItems="center">
            <SolidVerticalLine height={CONNECTOR_HEIGHT} />
          </Box>
        )}
      </Flex>
    ))}
    {showViewAllLegsConnectorDots && (
      <Box flexGrow={1} justifyContent="flex-end">
        <Box
          width={LEG_ICON_SIZE}
          mt={getConnectorMargin(legs.length)}
          alignItems="center"
          gap="space05"
          testID="connectorDotsWrapper"
        >
          <SolidVerticalLine height={CONNECTOR_HEIGHT} />
          <SolidVerticalLine height={CONNECTOR_HEIGHT} />
          <SolidVerticalLine height={CONNECTOR_HEIGHT} />
        </Box>
      </Box>
    )}
  </Box>
);
