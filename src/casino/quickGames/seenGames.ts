import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStoredText } from '#/config/storage/useStoredText';
import type { HubGame } from './getCasinoVantro';

/** A JSON list of game ids. */
const VANTRO_HUB_SEEN_GAMES_KEY = 'vantro_hub_seen_games_key';

/** Of a list that can't be read, nothing has been seen. */
function readSeenGames(text: string): readonly unknown[] {
  try {
    const ids: unknown = JSON.parse(text || '[]');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

/** The ids of the games that the customer hasn't come across yet, and what makes them known. */
export function useUnseenGames(games: readonly HubGame[]) {
  const { storage } = useDependencies();
  const hasNotifications = useFeatureFlag(Flag.DRUMO_VANTRO_HUB_NOTIFICATIONS);
  const seen = readSeenGames(useStoredText(VANTRO_HUB_SEEN_GAMES_KEY));
  const ids = games.map(({ id }) => id);
  return {
    unseen: hasNotifications ? ids.filter((id) => !seen.includes(id)) : [],
    /** A game that is gone by then is new again when it returns. While there are none, they may only not have come yet. */
    clearNotifications() {
      if (hasNotifications && ids.length > 0) storage.setItem(VANTRO_HUB_SEEN_GAMES_KEY, JSON.stringify(ids));
    },
  };
}
