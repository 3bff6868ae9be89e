import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStoredIds } from '#/config/storage/useStoredIds';
import type { HubGame } from './getCasinoVantro';

const VANTRO_HUB_SEEN_GAMES_KEY = 'vantro_hub_seen_games_key';

/** The ids of the games that the customer hasn't come across yet, and what makes them known. */
export function useUnseenGames(games: readonly HubGame[]) {
  const hasNotifications = useFeatureFlag(Flag.DRUMO_VANTRO_HUB_NOTIFICATIONS);
  const seen = useStoredIds(VANTRO_HUB_SEEN_GAMES_KEY);
  const ids = games.map(({ id }) => id);
  return {
    unseen: hasNotifications ? ids.filter((id) => !seen.ids.includes(id)) : [],
    /** A game that is gone by then is new again when it returns. While there are none, they may only not have come yet. */
    clearNotifications() {
      if (hasNotifications && ids.length > 0) seen.keep(ids);
    },
  };
}
