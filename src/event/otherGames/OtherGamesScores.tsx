import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import type { EventRecord } from '#/store/content/contentRecords';

interface OtherGamesScoresProps {
  /** The game whose page shows them. */
  eventId: number;
  games: readonly EventRecord[];
}

/** Keeps the scores on the cards of other games current. Draws nothing. */
export const OtherGamesScores = ({ eventId, games }: OtherGamesScoresProps) => (
  <InterestedLiveEventIdsLifecycleHandler
    uniqueKey={`${eventId}-carousel`}
    idsToFetch={games.filter(({ inPlay }) => inPlay).map((game) => game.eventId)}
  />
);
