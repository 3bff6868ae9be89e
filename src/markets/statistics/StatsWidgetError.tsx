/*
 * Draws a tile with a warning icon and a fixed text in place of statistics, with a height that
 * depends on what it stands in for.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

/**
 * Without flags the tile is 102 high. If both are set, isFullyUnavailable decides the height, 176,
 * while isTopRowWidget still adds its bottom margin.
 */
interface StatsWidgetErrorProps {
  isTopRowWidget?: boolean;
  isFullyUnavailable?: boolean;
}

/** Keeps the place of statistics that the service doesn't have. */
export const StatsWidgetError = ({ isTopRowWidget = false, isFullyUnavailable = false }: StatsWidgetErrorProps) => (
  <Column
    width="100%"
    height={isFullyUnavailable ? 176 : isTopRowWidget ? 56 : 102}
    marginBottom={isTopRowWidget ? 'siblingSpace' : 0}
    alignChildren="center"
    contentPosition="center"
    backgroundColor="cardHighlight"
    borderRadius={4}
  >
    <Icon name="warningDiamond" size={16} fill="copy" />
    <Text color="copy" fontSize="smallcopy" marginTop="siblingSpace">
      Currently Unavailable
    </Text>
  </Column>
);
