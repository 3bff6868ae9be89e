import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStoredIds } from '#/config/storage/useStoredIds';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { List } from '#/design-system/sportsbook/lists/List';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { OnGameSelected } from '../selectedGame';
import { CasinoGamesListItem } from './CasinoGamesListItem';
import { type CategoryGame, getCategoryGames } from './categoryGames';

interface CasinoCategoryGamesProps {
  /** As the casino's addresses call it. */
  categoryName: string;
  onGameSelected: OnGameSelected;
}

/** The games of one category of the casino, below each other. */
export function CasinoCategoryGames({ categoryName, onGameSelected }: CasinoCategoryGamesProps) {
  const { region, runtimeEnv } = useDependencies();
  const { data: games, isErrored, makeRequest } = useAPI<CategoryGame[]>();
  const load = () => void makeRequest(() => getCategoryGames({ region, runtimeEnv }, categoryName));
  const { ids: favourites, keep } = useStoredIds('casino/favouriteGames');
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), [categoryName]);

  const toggleFavourite = (id: string) =>
    keep(favourites.includes(id) ? favourites.filter((favourite) => favourite !== id) : [...favourites, id]);

  if (isErrored) return <FailedPage onRetry={load} />;
  if (!games) return <FullScreenProgressView />;
  return (
    <List
      items={games}
      keyExtractor={({ id }) => id}
      itemRenderer={(game, index) => (
        <CasinoGamesListItem
          game={game}
          index={index}
          isFavourite={favourites.includes(game.id)}
          onGameSelected={onGameSelected}
          onFavouritePress={() => toggleFavourite(game.id)}
        />
      )}
      useFlashList
      fill
    />
  );
}
