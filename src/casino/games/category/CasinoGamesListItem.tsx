import { ariaState } from '#/design-system/accessibility/ariaState';
import { BodyText, Box, Icon, Touchable } from '#/design-system/talvora';
import { CasinoFavourite, CasinoFavouriteFilled } from '#/design-system/talvora/icon/generalIcons';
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
  isFavourite: boolean;
  onGameSelected: OnGameSelected;
  onFavouritePress: () => void;
}

export const CasinoGamesListItem = ({
  game,
  index,
  isFavourite,
  onGameSelected,
  onFavouritePress,
}: CasinoGamesListItemProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    bg="backgroundSurface"
    borderBottomWidth="borderWidthDefault"
    borderColor="borderSubtle"
  >
    <Touchable
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="space3"
      pl="space4"
      py="space3"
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
    <Touchable
      p="space4"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('casinoGames.favourite', { game: game.title })}
      {...ariaState({ selected: isFavourite }, 'button')}
      onPress={onFavouritePress}
    >
      <Icon
        as={isFavourite ? CasinoFavouriteFilled : CasinoFavourite}
        size="md"
        color={isFavourite ? 'coreGreyL1' : 'brandPrimaryDefault'}
      />
    </Touchable>
  </Box>
);
