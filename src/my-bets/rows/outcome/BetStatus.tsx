/*
 * Stacks a line, a result icon and another line in a column as tall as its row, so that the icons
 * of neighbouring legs look strung together.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ResultIconSize, StatusIcon } from './StatusIcon';

/**
 * A hidden line is transparent, not left out: it still takes its share of the height, which keeps
 * the icon centred on the first and last legs.
 */
const Line = ({ isShown }: { isShown: boolean }) => (
  <Box fill width={1} backgroundColor={isShown ? 'rowDivider' : 'transparent'} />
);

interface BetStatusProps {
  isFirstLeg: boolean;
  isLastLeg: boolean;
  result?: string;
  iconSize?: ResultIconSize;
}

/** How a leg stands, on the line that joins the legs of a bet. */
export const BetStatus = ({ isFirstLeg, isLastLeg, result, iconSize }: BetStatusProps) => (
  <Column alignSelf="stretch" alignChildren="center" paddingLeft="base">
    <Line isShown={!isFirstLeg} />
    <Row width={ResultIconSize.LARGE} contentPosition="center">
      <StatusIcon result={result} iconSize={iconSize} />
    </Row>
    <Line isShown={!isLastLeg} />
  </Column>
);
