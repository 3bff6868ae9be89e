import { useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { DEFAULT_PLAYER_IMAGE_SRC } from '#/content-components/players/defaultPlayerImage';
import { ItemPosition, PlayerImage } from '#/content-components/players/PlayerImage';
import { Box, Flex } from '#/design-system/talvora';
import type { PlayerCardEvent, PlayerCardPlayer } from '#/services/documents/live/playerProps';
import type { PlayerCardTeam } from '../modal/playerRecords';
import { PlayerInfoDetails } from './PlayerInfoDetails';
import { getPlayerImageUrl, getPlayerJersey, getTeamLogoUrl } from './playerPictures';
import { PlayerSwapper } from './PlayerSwapper';

interface PlayerInfoHeadshotProps {
  player: PlayerCardPlayer;
  team: PlayerCardTeam | undefined;
}

const PlayerInfoHeadshot = ({ player, team }: PlayerInfoHeadshotProps) => (
  <PlayerImage
    size={60}
    playerImageUrl={getPlayerImageUrl(player)}
    fallbackUrl={DEFAULT_PLAYER_IMAGE_SRC}
    additionalContent={[{ additionalImageUrl: getTeamLogoUrl(player, team), position: ItemPosition.SouthEast }]}
    additonalImageSize={30}
    additionalImageInternalSize={24}
    additonalImageTopValue={28}
    jerseyEnabled={useFeatureFlag(Flag.BRINDY_PLAYER_JERSEY_NUMBER)}
    jersey={getPlayerJersey(player, team)}
  />
);

interface PlayerInfoProps {
  player: PlayerCardPlayer;
  playersInEvent: readonly PlayerCardPlayer[];
  findTeam(player: PlayerCardPlayer): PlayerCardTeam | undefined;
  event: PlayerCardEvent | undefined;
  competitionName: string;
}

/** Who the player is, and the way to the others of the event. */
export function PlayerInfo({ player, playersInEvent, findTeam, event, competitionName }: PlayerInfoProps) {
  const [open, setOpen] = useState(false);
  const team = findTeam(player);
  const hasPlayersInEvent = playersInEvent.length > 0 && Boolean(event?.eventName);
  return (
    <Box bg="backgroundSurface" p="space4">
      <Flex align="center" gap="space4">
        <PlayerInfoHeadshot player={player} team={team} />
        <PlayerInfoDetails
          player={player}
          teamName={team?.name}
          hasPlayersInEvent={hasPlayersInEvent}
          open={open}
          setOpen={setOpen}
          competitionName={competitionName}
          eventId={event?.eventId}
        />
      </Flex>
      {event && hasPlayersInEvent && (
        <PlayerSwapper open={open} playersInEvent={playersInEvent} findTeam={findTeam} event={event} />
      )}
    </Box>
  );
}
