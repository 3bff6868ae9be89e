import type { GetRewardAnnotation, RewardAnnotationRecord } from '#/markets/rows/parts/RewardAnnotation';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { withRewardIds } from '../model/rewardOrder';
import { rewardAnnotationCopy } from './rewardAnnotation';
import { useGetSortedRewardTokens } from './useGetSortedRewardTokens';

/** Says which of the customer's rewards can be used on markets, events or bets. */
export function useRewardAnnotations(openRewardSheet: RewardAnnotationRecord['openRewardSheet']) {
  const tokens = useGetSortedRewardTokens();
  const mappings = useStateSelector((state) => state.rewards.rewardRestrictionMappings);
  const region = useStateSelector(getSportsbookRegion);
  const serverTimeOffset = useStateSelector(getSessionServerTimeOffset);
  const getRewardAnnotationCopyFromIds = (ids: readonly (number | string)[]) =>
    ids.length === 0
      ? undefined
      : rewardAnnotationCopy(withRewardIds(tokens, ids), openRewardSheet, region, serverTimeOffset);
  const getRewardAnnotationCopyFromRestrictions: GetRewardAnnotation = ({
    marketIds = [],
    eventIds = [],
    competitionIds = [],
    eventTypeIds = [],
  }) =>
    getRewardAnnotationCopyFromIds([
      ...marketIds.flatMap((marketId) => mappings.markets[marketId] ?? []),
      ...eventIds.flatMap((eventId) => mappings.events[eventId ?? ''] ?? []),
      ...competitionIds.flatMap((competitionId) => mappings.competitions[competitionId] ?? []),
      ...eventTypeIds.flatMap((eventTypeId) => mappings.eventTypes[eventTypeId] ?? []),
    ]);
  return { getRewardAnnotationCopyFromIds, getRewardAnnotationCopyFromRestrictions };
}
