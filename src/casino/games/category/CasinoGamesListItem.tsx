import { BodyText, Box, Touchable } from '#/design-system/talvora';
import { GamePicture } from '../GamePicture';
import type { OnGameSelected } from '../selectedGame';
import type { CategoryGame } from './categoryGames';

const badgeColors = { new: 'coreRed', exclusive: 'corePurpleD2', jackpot: 'coreBlue' } as const;

function CasinoGameBadge({ type }: { type: keyof typeof badgeColors }) {
  return (
    <Box alignSelf="flex-start" px="space1" borderRadius="borderRadius010" bg={badgeColors[type]}>
      <BodyText size="xs" color="coreWhite" style={{ fontFamily: 'System' }}>
        {QVLocalisedString(`casinoGames.badge.${type}`).toUpperCase()}
      </BodyText>
    </Box>
  );
}

interface CasinoGamesListItemProps {
  game: CategoryGame;
  index: number;
  onGameSelected: OnGameSelected;
}

export const CasinoGamesListItem = ({ game, index, onGameSelected }: CasinoGamesListItemProps) => (
  <Touchable
    flexDirection="row"
    alignItems="center"
    gap="space3"
    px="space4"
    py="space3"
    bg="backgroundSurface"
    borderBottomWidth="borderWidthDefault"
    borderColor="borderSubtle"
    accessibilityRole="button"
    accessibilityLabel={game.title}
    onPress={() => onGameSelected(game.gameLink, { gameId: game.ganId, gameName: game.title, position: index + 1 })}
  >
    <GamePicture backgroundImageUrl={game.imageUrl} width={55} height={55} />
    <Box flex={1}>
      {game.badgeType && <CasinoGameBadge type={game.badgeType} />}
      <BodyText size="lg" strong color="contentStrong" numberOfLines={1}>
        {game.title}
      </BodyText>
      {game.description !== '' && <BodyText size="xs">{game.description}</BodyText>}
    </Box>
  </Touchable>
);
