/*
 * Shows one player's swappable picture with the name and, if known, the team below it. The props
 * go on to SwappablePlayer unchanged.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getPlayerMeta } from './playerMeta';
import { SwappablePlayer, type SwappablePlayerProps } from './SwappablePlayer';

/** Above bets that are all about one player. */
export function PlayerHeading(props: SwappablePlayerProps) {
  // Both may be missing: the name then gives way to a request to select a player, and the team's
  // line is left out.
  const { player, team } = getPlayerMeta(props.meta?.options.participants, props.playerId);
  return (
    <Column alignChildren="center" marginBottom="base">
      <SwappablePlayer {...props} />
      <Text fontVariation="bold" marginTop="smallest">
        {player?.description ?? QVLocalisedString('obp.selectAPlayer')}
      </Text>
      {team ? (
        <Text fontSize="smallcopy" color="subCopy">
          {team.description}
        </Text>
      ) : null}
    </Column>
  );
}
