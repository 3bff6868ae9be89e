import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import {
  InterestedLiveEventIdsLifecycleHandler,
  InterestedMarketsLifecycleHandler,
} from '#/content-components/interest/InterestedIds';

interface LifecycleProps {
  eventId: number;
  isInPlay: boolean;
  /** Of the selected tab. */
  allMarketIds: string[];
}

/** Has prices and, during the game, scores kept current while the page is in front. Draws nothing. */
export function Lifecycle({ eventId, isInPlay, allMarketIds }: LifecycleProps) {
  const isAskedForBySelections = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS);
  return (
    <>
      <InterestedMarketsLifecycleHandler
        uniqueKey={String(eventId)}
        idsToFetch={allMarketIds}
        disabledInterestedIdsFetch={isAskedForBySelections}
      />
      {isInPlay && (
        <InterestedLiveEventIdsLifecycleHandler uniqueKey={`${eventId}-scoreboard`} idsToFetch={[eventId]} />
      )}
    </>
  );
}
