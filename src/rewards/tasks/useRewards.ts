import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserId, isInBackground } from '#/config/session/sessionSelectors';
import { betsEnded, betsPlaced } from '#/store/betOccasions';
import { getCurrentDisplayOddsType, getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { timeUntil } from '../expiry/getRewardExpiryString';
import { promotionsActions } from '../model/promotionsSlice';
import { rewardsActions, type RewardsState } from '../model/rewardsSlice';
import { useVisits } from './useVisits';

/** A bet uses rewards up, and its end may bring one; so may an accepted offer and the game of cards. */
const occasions = [
  ...betsPlaced,
  ...betsEnded,
  promotionsActions.receiveOptInPromotion.type,
  promotionsActions.updateGenerosityGamesStatus.type,
  rewardsActions.rewardsWanted.type,
];

/** Where they are listed. */
const pages = [RouteNames.HOME, RouteNames.PROMOTIONS, RouteNames.ACCOUNT_SUMMARY];

/** Some come without the customer's doing. */
const LONGEST_PAUSE_IN_MS = 300_000;
/** What ends for many at once isn't asked for by all of them in the same second. */
const SPREAD_IN_MS = 10_000;

function pauseUntilOld({ rewardTokens }: RewardsState, serverTimeOffset?: number): number {
  const ends = Object.values(rewardTokens).flatMap(({ expiry }) => (expiry ? timeUntil(expiry, serverTimeOffset) : []));
  return Math.min(LONGEST_PAUSE_IN_MS, ...ends.filter((left) => left > 0)) + Math.random() * SPREAD_IN_MS;
}

/** Keeps the customer's rewards. */
export function useGetRewards() {
  const { featureFlags, methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const oddsDisplayType = useStateSelector(getCurrentDisplayOddsType);
  const [occasion, setOccasion] = useState(0);
  const askAgain = () => setOccasion((count) => count + 1);
  useObserveStoreAction(occasions, askAgain);
  const visits = useVisits(pages);
  const isAway = useStateSelector(isInBackground);

  const rewards = useStateSelector((state) => state.rewards);
  const serverTimeOffset = useStateSelector(getSessionServerTimeOffset);
  const waitUntilOld = useEffectEvent(() => setTimeout(askAgain, pauseUntilOld(rewards, serverTimeOffset)));
  useEffect(() => {
    const timer = waitUntilOld();
    return () => clearTimeout(timer);
  }, [rewards]);

  useRequestFor(userId && !isAway ? `${userId} ${occasion} ${visits}` : undefined, {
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
