import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getIsUserSportsbookVIPUser } from '#/config/session/sessionSelectors';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { useStateSelector } from '#/store/useStateSelector';
import { getLocalStorageCompletion, VIPCompletion } from '../model/vipProgress';

const VIPInvitation = lazyPart(async () => (await import('./VIPInvitation')).VIPInvitation);

/** Invites customers whom the VIP programme would like to have. */
export function VIPOnboardingBanner() {
  const { storage } = useDependencies();
  const isOffered = useFeatureFlag(Flag.FEZZA_VIP_ONBOARDING) === true;
  const asksService = useFeatureFlag(Flag.FEZZA_VIP_ONBOARDING_SALESFORCE_INTEGRATION) === true;
  const isVip = useStateSelector(getIsUserSportsbookVIPUser);
  const isEligible = useStateSelector(({ vipEligibility }) => vipEligibility.isEligible === true);
  if (!isOffered || (asksService && (isVip || !isEligible))) return null;
  return getLocalStorageCompletion(storage) === VIPCompletion.COMPLETE ? null : <VIPInvitation />;
}
