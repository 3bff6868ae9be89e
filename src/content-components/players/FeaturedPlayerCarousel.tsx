/*
 * Lays out a sideways scrolling row of pressable players under an optional title. The type
 * parameter carries the caller's own player type through to `onPlayerPress`, so fields that
 * nothing here draws still reach the handler. Drawing and pressing are left to
 * `FeaturedPlayerIcon`, keyed by `id`, so ids have to be unique within one list.
 */
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Box } from '#/design-system/talvora';
import { ContentHeader } from '../headers/ContentHeader';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { type FeaturedPlayer, FeaturedPlayerIcon } from './FeaturedPlayerIcon';

interface FeaturedPlayerCarouselProps<Player extends FeaturedPlayer> {
  title?: string;
  players?: readonly Player[];
  onPlayerPress: (player: Player) => void;
  jerseyEnabled?: boolean;
}

/** Players to go to, side by side. */
export function FeaturedPlayerCarousel<Player extends FeaturedPlayer>({
  title,
  players = [],
  onPlayerPress,
  jerseyEnabled,
}: FeaturedPlayerCarouselProps<Player>) {
  const { space } = useExtendedTheme();
  // Stands after the hook, so that the same hooks run when a list goes from empty to filled. It
  // drops the title along with the row.
  if (players.length === 0) return null;
  return (
    <Box width="100%" bg="backgroundSurface" py="space2">
      {!!title && <ContentHeader title={title} includeBottomBorder />}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          paddingVertical: space.space3,
          paddingHorizontal: space.space4,
        }}
        testID="featured-players-carousel-list"
      >
        {players.map((player) => (
          <FeaturedPlayerIcon
            key={player.id}
            player={player}
            onPlayerPress={onPlayerPress}
            jerseyEnabled={jerseyEnabled}
          />
        ))}
      </ScrollView>
    </Box>
  );
}
