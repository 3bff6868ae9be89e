import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';

/** On a player's picture: a press on it leads to the others. */
export const SwapPlayerLabel = () => (
  <Box absolute top={-1} left={-4} paddingX="smaller" borderRadius={20} backgroundColor="primary">
    <Text fontSize="smallcopy" fontVariation="bold" color="buttonCopy">
      {QVLocalisedString('obp.cards.playerProps.swap')}
    </Text>
  </Box>
);
