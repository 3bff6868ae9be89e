import { useState } from 'react';
import { Box, Flex } from '#/design-system/talvora';
import type { PlayerCardEvent, PlayerCardPlayer } from '#/services/documents/live/playerProps';
import type { PlayerCardTeam } from '../modal/playerRecords';
import { PlayerInfoDetails } from './PlayerInfoDetails';
import { PlayerInfoHeadshot } from './PlayerInfoHeadshot';
import { PlayerSwapper } from './PlayerSwapper';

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
