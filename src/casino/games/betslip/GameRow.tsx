import type { ReactNode } from 'react';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Box, Touchable } from '#/design-system/talvora';
import { GamePicture } from '../GamePicture';
import { DefaultGamePicture } from './DefaultGamePicture';
import { GAME_HEIGHT } from './GamesBand';
import type { GamesContent } from './gamesContent';

interface GameTileProps {
  game: { name: string; gameLink: string };
  isFilling?: boolean;
  onPress(gameLink: string): void;
  children: ReactNode;
}

const GameTile = ({ game: { name, gameLink }, isFilling, onPress, children }: GameTileProps) => (
  <Touchable
    flex={isFilling ? 1 : undefined}
    height={GAME_HEIGHT}
    borderRadius="borderRadius030"
    overflow="hidden"
    accessibilityRole="button"
    accessibilityLabel={name}
    onPress={() => onPress(gameLink)}
  >
    {children}
  </Touchable>
);

/** The games beside each other. Those that the app brings along fill the row; more can be scrolled. */
export function GameRow({ content, onPress }: { content: GamesContent; onPress: GameTileProps['onPress'] }) {
  if (content.type === 'DEFAULT') {
    return (
      <Box flexDirection="row" px="space4" gap="space2">
        {content.games.map((game) => (
          <GameTile key={game.gameImage} game={game} isFilling onPress={onPress}>
            <DefaultGamePicture image={game.gameImage} name={game.name} />
          </GameTile>
        ))}
      </Box>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, gap: 8 }}
    >
      {content.games.map((game, index) => (
        <GameTile key={index} game={game} onPress={onPress}>
          <GamePicture
            name={game.name}
            backgroundImageUrl={game.backgroundImageUrl}
            logoUrl={game.logoImageUrl}
            width={GAME_HEIGHT}
            height={GAME_HEIGHT}
          />
        </GameTile>
      ))}
    </ScrollView>
  );
}
