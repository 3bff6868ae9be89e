/*
 * Shows an icon, a title and a line of text in place of a player's markets when there are none to
 * offer. The variant decides how it sits: a standalone notice grows to fill its flex parent, a
 * tile keeps its own height.
 */
import { Box, BodyText, Flex, HeaderText } from '#/design-system/talvora';
import { Icon } from '#/design-system/sportsbook';

interface NoOddsSelectionsToShowProps {
  /** A tile among others, or alone on the screen. */
  variant: 'tile' | 'standalone';
}

/**
 * Spread last onto the box, so a key added here overrides the same one set there. Standalone adds
 * nothing.
 */
const getTileVariantStyles = ({ variant }: NoOddsSelectionsToShowProps) =>
  variant === 'tile' ? ({ bg: 'backgroundSurface', borderRadius: 'borderRadius040', py: 8 } as const) : {};

/** The player has no markets yet. */
export const NoOddsSelectionsToShow = ({ variant }: NoOddsSelectionsToShowProps) => (
  <Flex flexGrow={variant === 'standalone' ? 1 : 0} align="center" justify="center" bg="backgroundBase">
    <Box
      width={342}
      maxWidth="100%"
      height={263}
      alignItems="center"
      justifyContent="center"
      px="space4"
      {...getTileVariantStyles({ variant })}
    >
      <Icon name="betslipAlternate" />
      <HeaderText size="sm" textAlign="center" mt="space4">
        {QVLocalisedString('playerProps.selections.empty.title')}
      </HeaderText>
      <BodyText textAlign="center" color="contentSubtle" mt="space1">
        {QVLocalisedString('playerProps.selections.empty.description')}
      </BodyText>
    </Box>
  </Flex>
);
