import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { betsPlaced } from '#/store/betOccasions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { qvProThunk } from '../membership/alerts/qvProThunk';
import { useQvProFeatureFlag } from '../membership/useQvProFeatureFlag';
import { forgetSubscription, isOptInDisabled } from '../membership/subscriptionWindow';
import { selectQvProStatus } from '../model/promotionSelectors';
import { promotionsActions, QvProStatus } from '../model/promotionsSlice';
import { rewardsActions } from '../model/rewardsSlice';
import { useOccasions } from './useOccasions';

/** Offers end: a game, or a bet on it, must not go on promising one. */
const PAUSE_IN_MS = 300_000;

/** Who may join the paid membership is invited to it, at their log-in only. */
function useMembership(userId: string | undefined) {
  const { methods, store, storage } = useDependencies();
  const dispatch = useStoreDispatch();
  const { enabled: isQvProEnabled, cohort: qvProCohort } = useQvProFeatureFlag();
  const latest = useStateSelector(({ promotions }) => promotions.qvPro);
  // Customers also join and leave on other devices.
  const occasion = useOccasions([promotionsActions.membershipWanted.type], latest, PAUSE_IN_MS);

  useRequestFor(isQvProEnabled && userId && occasion ? `${userId} ${occasion}` : undefined, {
    start: () => methods[HostType.PAPI].getQvProContent.fetch({ isQvProEnabled, qvProCohort }),
    onSuccess(membership) {
      const known = selectQvProStatus(store.getState());
      dispatch(promotionsActions.receiveGetQvPro(membership));
      if (membership.status === QvProStatus.SUBSCRIBED) forgetSubscription(storage, userId);
      // Members have rewards of their own.
      if (known && known !== membership.status) dispatch(rewardsActions.rewardsWanted());
      const isInvited = !known && membership.status === QvProStatus.ELIGIBLE && !isOptInDisabled(storage, userId);
      if (isInvited) void dispatch(qvProThunk(membership));
      // Who has paid wants to bet with what it brings: the service is asked again until it knows.
      if (isOptInDisabled(storage, userId)) throw new Error('The payment for the membership isn’t known yet.');
    },
  });
}

/**
 * A placed bet may be a step towards an offer. What was asked for before an offer was taken, or the game of cards
 * played, would take that back.
 */
const occasions = [
  ...betsPlaced,
  promotionsActions.receiveOptInPromotion.type,
  promotionsActions.updateGenerosityGamesStatus.type,
];

/** What is on offer to the customer beside the bets. */
export function useGetPromoMerch() {
  const { featureFlags, methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const { enabled: isQvProEnabled, cohort: qvProCohort } = useQvProFeatureFlag();
  const { getMerch } = methods[HostType.PAPI];

  const mappings = useStateSelector(({ promotions }) => promotions.mappings);
  const occasion = useOccasions(occasions, mappings, PAUSE_IN_MS);

  useRequestFor(userId && occasion && `${userId} ${occasion}`, {
    start: () =>
      getMerch.fetch({
        isQvProEnabled,
        qvProCohort,
        generosityGamesEnabled: featureFlags.get(Flag.FEZZA_STIMULUS),
        adaptiveTokenEnabled: featureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
      }),
    onSuccess: (answer) => dispatch(promotionsActions.receiveMerchandising(answer)),
  });

  useMembership(userId);
}

export function GetPromoMerchOrchestration() {
  useGetPromoMerch();
  return null;
}
