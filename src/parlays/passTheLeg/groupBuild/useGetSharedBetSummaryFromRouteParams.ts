import { useEffect, useEffectEvent } from 'react';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { SharedBetListEntry } from '#/services/sharedBets/sharedBetsMethods';
import { useGetSharedBetSummary } from '#/services/sharedBets/useSharedBets';
import { useStateSelector } from '#/store/useStateSelector';
import type { GroupBuildParams } from '../useCollabBetSlipId';

interface SharedBetExistsStatus {
  betLoading: boolean;
  betExists?: boolean;
  bet?: SharedBetListEntry;
  groupBuildNumber?: number;
}

/** Whether there is a group build behind the link. One from the customer's own list is there. */
export function useGetSharedBetSummaryFromRouteParams(): SharedBetExistsStatus {
  const { collabBetSlip, collabBetSlipId = '', groupBuildNumber } = useScreenRouteParams<GroupBuildParams>();
  const isCustomer = useStateSelector(isLoggedIn);
  const { getSharedBetSummaryCallback, data, isSuccess, isErrored } = useGetSharedBetSummary();
  const idToCheck = isCustomer && !collabBetSlip && collabBetSlipId.trim() ? collabBetSlipId : undefined;

  const ask = useEffectEvent(getSharedBetSummaryCallback);
  useEffect(() => {
    if (idToCheck !== undefined) void ask(idToCheck);
  }, [idToCheck]);

  if (!isCustomer) return { betLoading: true };
  if (collabBetSlip) return { betLoading: false, betExists: true, bet: collabBetSlip, groupBuildNumber };
  // To an unknown id the service may answer with nothing.
  const isUnknown = isErrored || (isSuccess && !data);
  if (idToCheck === undefined || isUnknown) return { betLoading: false, betExists: false };
  return isSuccess ? { betLoading: false, betExists: true, bet: data } : { betLoading: true };
}
