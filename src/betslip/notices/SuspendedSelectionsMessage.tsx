import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Heads the selections that have dropped out of the bets above. */
export const SuspendedSelectionsMessage = () => (
  <Box backgroundColor="content" paddingX="screenEdge" paddingTop="siblingSpace">
    <Box backgroundColor="warningSubtle" borderRadius={4} padding="base">
      <Text>{QVLocalisedString('betSlipContainer.v2.suspendedSectionLabel')}</Text>
    </Box>
  </Box>
);
