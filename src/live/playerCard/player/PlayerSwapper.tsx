import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { FeaturedPlayerIcon } from '#/content-components/players/FeaturedPlayerIcon';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { BodyText, Box } from '#/design-system/talvora';
import { Collapse } from '#/design-system/talvora/disclosure/Collapse';
import type { PlayerCardEvent, PlayerCardPlayer } from '#/services/documents/live/playerProps';
import type { PlayerCardTeam } from '../modal/playerRecords';
import { getPlayerImageUrl, getPlayerJersey } from './playerPictures';
import { usePlayerSwapperPress } from './usePlayerSwapperPress';

interface PlayerSwapperProps {
  open: boolean;
  playersInEvent: readonly PlayerCardPlayer[];
  findTeam(player: PlayerCardPlayer): PlayerCardTeam | undefined;
  event: PlayerCardEvent;
}

/** The other players of the event. */
export function PlayerSwapper({ open, playersInEvent, findTeam, event }: PlayerSwapperProps) {
  const { handlePlayerPress } = usePlayerSwapperPress();
  const jerseyEnabled = useFeatureFlag(Flag.BRINDY_PLAYER_JERSEY_NUMBER);
  if (!useFeatureFlag(Flag.BRINDY_PLAYER_SWAPPER)) return null;
  return (
    <Collapse isOpen={open} fades>
      <Box height={1} bg="borderDefault" mt="space4" />
      <BodyText color="contentSubtle" textAlign="center" mt="space3">
        {event.eventName}
      </BodyText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingVertical: 12 }}
      >
        {playersInEvent.map((player, index) => (
          <FeaturedPlayerIcon
            key={player.id}
            player={{
              ...player,
              name: player.name ?? '',
              image: getPlayerImageUrl(player),
              jersey: getPlayerJersey(player, findTeam(player)),
            }}
            size={48}
            playerNameSize="bodySmallRegular"
            additonalImageSize={24}
            additionalImageInternalSize={18}
            additonalImageLeftValue={30}
            additonalImageTopValue={24}
            jerseyEnabled={jerseyEnabled}
            onPlayerPress={() => handlePlayerPress({ player, event, index })}
          />
        ))}
      </ScrollView>
    </Collapse>
  );
}
