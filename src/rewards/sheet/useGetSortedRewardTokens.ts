import { useStateSelector } from '#/store/useStateSelector';
import { useQvProFeatureFlag } from '../membership/useQvProFeatureFlag';
import { selectSortedRewardTokens } from '../model/rewardOrder';

/** The customer's rewards as they are listed. */
export function useGetSortedRewardTokens() {
  const { enabled: hasMembership } = useQvProFeatureFlag();
  return useStateSelector((state) => selectSortedRewardTokens(state, hasMembership));
}
