import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getIsUserSportsbookVIPUser, getUserId } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { getLocalStorageCompletion, VIPCompletion } from '../model/vipProgress';
import { vipEligibilityActions } from '../model/vipEligibilitySlice';
import { useAccountVisits } from './useAccountVisits';

/** Whether a customer who isn't a VIP yet may become one. */
export function useGetVipEligibility() {
  const { methods, storage } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const isVip = useStateSelector(getIsUserSportsbookVIPUser);
  const isOffered = useFeatureFlag(Flag.FEZZA_VIP_ONBOARDING_SALESFORCE_INTEGRATION);
  const isOpen = isOffered && !isVip && getLocalStorageCompletion(storage) !== VIPCompletion.COMPLETE;
  const accountVisits = useAccountVisits();

  useRequestFor(isOpen && userId ? `${userId} ${accountVisits}` : undefined, {
    start: () => methods[HostType.VIP].getVipEligibility.fetch(userId ?? ''),
    onSuccess: (answer) => dispatch(vipEligibilityActions.setVipEligibilty(answer)),
    onFailure: () => dispatch(vipEligibilityActions.fetchFailed()),
  });
}

export function GetVipEligibilityOrchestration() {
  useGetVipEligibility();
  return null;
}
