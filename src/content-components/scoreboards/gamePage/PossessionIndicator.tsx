import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';

interface PossessionIndicatorProps {
  visible: boolean;
  orientation?: 'left' | 'right';
  isRedZone?: boolean;
}

const turned = { transform: [{ rotate: '180deg' }] };

/**
 * For a board with wide sides: points to the one in possession. Hidden it keeps its room, so that both sides stay as wide.
 * So far only the gallery draws it; a game's page has `PossessionMarker`.
 */
export const PossessionIndicator = ({ visible, orientation, isRedZone = false }: PossessionIndicatorProps) => (
  <Box width={32} height={10} style={orientation === 'left' ? turned : undefined}>
    {visible && <Icon name="possession" width={32} height={10} fill={isRedZone ? 'alert' : 'copy'} />}
  </Box>
);
