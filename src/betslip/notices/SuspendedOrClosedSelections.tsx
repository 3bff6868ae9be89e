import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';

/** With a bet on several selections: it leaves some of them out, or can't be placed because of them. */
export const SuspendedOrClosedSelections = () => (
  <Box backgroundColor="warningSubtle" padding="siblingSpace" borderRadius={4}>
    <Text fontSize="smallcopy" numberOfLines={2}>
      {QVLocalisedString('betSlipContainer.v2.suspendedOrClosedAlert')}
    </Text>
  </Box>
);
