import { useState } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { getUserId } from '#/config/session/sessionSelectors';
import { myBetsDefaultStateRecordsBetBackActions } from '#/my-bets/model/myBetsActions';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { promotionsActions } from '../model/promotionsSlice';
import { rewardsActions } from '../model/rewardsSlice';
import { useAccountVisits } from './useAccountVisits';

/** A bet uses rewards up; an accepted offer and the game of cards may bring some. */
const occasions = [
  betslipActions.placeBetSuccess.type,
  obpActions.placeObpBetSuccess.type,
  myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess.type,
  promotionsActions.receiveOptInPromotion.type,
  promotionsActions.updateGenerosityGamesStatus.type,
  rewardsActions.rewardsWanted.type,
];

/** Keeps the customer's rewards. */
export function useGetRewards() {
  const { featureFlags, methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const oddsDisplayType = useStateSelector(getCurrentDisplayOddsType);
  const [occasion, setOccasion] = useState(0);
  useObserveStoreAction(occasions, () => setOccasion((count) => count + 1));
  const accountVisits = useAccountVisits();

  useRequestFor(userId && `${userId} ${occasion} ${accountVisits}`, {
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
