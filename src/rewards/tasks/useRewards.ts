import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { getUserId } from '#/config/session/sessionSelectors';
import { betsEnded, betsPlaced } from '#/store/betOccasions';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { promotionsActions } from '../model/promotionsSlice';
import { rewardsActions } from '../model/rewardsSlice';
import { useAccountVisits } from './useAccountVisits';
import { useOccasions } from './useOccasions';

/** A bet uses rewards up, and its end may bring one; so may an accepted offer and the game of cards. */
const occasions = [
  ...betsPlaced,
  ...betsEnded,
  promotionsActions.receiveOptInPromotion.type,
  promotionsActions.updateGenerosityGamesStatus.type,
  rewardsActions.rewardsWanted.type,
];

/** Some come or end without the customer's doing, and a game that begins takes others than before. */
const PAUSE_IN_MS = 120_000;

/** Keeps the customer's rewards. */
export function useGetRewards() {
  const { featureFlags, methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const oddsDisplayType = useStateSelector(getCurrentDisplayOddsType);
  const rewards = useStateSelector((state) => state.rewards);
  const occasion = useOccasions(occasions, rewards, PAUSE_IN_MS);
  const accountVisits = useAccountVisits();

  useRequestFor(userId && occasion && `${userId} ${occasion} ${accountVisits}`, {
    start: () =>
      methods[HostType.PAPI].getRewards.fetch({
        earlyWinTokenEnabled: true,
        qvProEnabled: Boolean(featureFlags.get(Multivariant.FEZZA_QVPRO_PHASE_II)),
        adaptiveTokenEnabled: featureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
        oddsDisplayType,
        sweepstakeEnabled: Boolean(featureFlags.get(Multivariant.FEZZA_SWEEP)),
        exclusivityQvProEnabled: featureFlags.get(Flag.VESKO_ENABLE_EXCLUSIVE_REWARD_FRAMEWORK_QV_PRO),
        velmoraEnabled: featureFlags.get(Flag.FEZZA_VELMORA),
      }),
    onSuccess: ({ rewardTokens, rewardTypes, rewardRestrictionMappings }) =>
      dispatch(rewardsActions.setRewards({ rewardTokens, rewardTypes, rewardRestrictionMappings })),
    onFailure: () => dispatch(rewardsActions.rewardsFailed()),
  });
}

export function GetRewardsOrchestration() {
  useGetRewards();
  return null;
}
