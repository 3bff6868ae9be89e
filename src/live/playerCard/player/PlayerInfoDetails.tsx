import { BodyText, Box, Flex, HeaderText, LabelText } from '#/design-system/talvora';
import type { PlayerCardPlayer } from '#/services/documents/live/playerProps';
import { PlayerSwapperButton, type PlayerSwapperButtonProps } from './PlayerSwapperButton';

/** "Port Alden Harbors", "#23", "QB": as much of it as is known. Some play with the number 0. */
export const getPlayerInfo = (number: string | number = '', position?: string, teamName?: string): string[] =>
  [teamName, number === '' ? '' : `#${number}`, position].flatMap((part) => part || []);

const PlayerInfoPosition = ({ position }: { position: string }) => (
  <Box px="space2" py="space05" borderRadius="borderRadius020" bg="backgroundLayer">
    <LabelText size="sm" color="contentDefault">
      {position}
    </LabelText>
  </Box>
);

const Dot = () => (
  <BodyText color="contentSubtle" aria-hidden>
    ·
  </BodyText>
);

interface PlayerInfoDetailsProps extends Omit<PlayerSwapperButtonProps, 'playerName'> {
  player: PlayerCardPlayer;
  teamName: string | undefined;
  hasPlayersInEvent: boolean;
}

export function PlayerInfoDetails({ player, teamName, hasPlayersInEvent, ...swapper }: PlayerInfoDetailsProps) {
  const { name = '', number, position = '' } = player;
  const [first, second] = getPlayerInfo(number, position, teamName);
  return (
    <Flex direction="column" flex={1} gap="space1" align="start">
      <HeaderText size="md" color="contentStrong" accessibilityRole="header">
        {name}
      </HeaderText>
      <Flex wrap align="center" gap="space1">
        <BodyText color="contentSubtle">{first}</BodyText>
        <Dot />
        <BodyText color="contentSubtle">{second}</BodyText>
        <Dot />
        <PlayerInfoPosition position={position} />
      </Flex>
      {hasPlayersInEvent && <PlayerSwapperButton playerName={name} {...swapper} />}
    </Flex>
  );
}
