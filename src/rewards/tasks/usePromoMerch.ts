import { useState } from 'react';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { qvProThunk } from '../membership/qvProThunk';
import { useQvProFeatureFlag } from '../membership/useQvProFeatureFlag';
import { promotionsActions, QvProStatus } from '../model/promotionsSlice';

const placedBets = [betslipActions.placeBetSuccess.type, obpActions.placeObpBetSuccess.type];

/** What is on offer to the customer beside the bets; who may join the paid membership is invited to it. */
export function useGetPromoMerch() {
  const { featureFlags, methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const { enabled: isQvProEnabled, cohort: qvProCohort } = useQvProFeatureFlag();
  const { getMerch, getQvProContent } = methods[HostType.PAPI];

  // A placed bet may be a step towards an offer.
  const [bets, setBets] = useState(0);
  useObserveStoreAction(placedBets, () => setBets((count) => count + 1));

  useRequestFor(userId && `${userId} ${bets}`, {
    start: () =>
      getMerch.fetch({
        isQvProEnabled,
        qvProCohort,
        generosityGamesEnabled: featureFlags.get(Flag.FEZZA_STIMULUS),
        adaptiveTokenEnabled: featureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
      }),
    onSuccess: (answer) => dispatch(promotionsActions.receiveMerchandising(answer)),
  });

  useRequestFor(isQvProEnabled ? userId : undefined, {
    start: () => getQvProContent.fetch({ isQvProEnabled, qvProCohort }),
    onSuccess(membership) {
      dispatch(promotionsActions.receiveGetQvPro(membership));
      if (membership.status === QvProStatus.ELIGIBLE) void dispatch(qvProThunk(membership));
    },
  });
}

export function GetPromoMerchOrchestration() {
  useGetPromoMerch();
  return null;
}
