import { use, useMemo, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getIsUserSportsbookVIPUser, isLoggedIn } from '#/config/session/sessionSelectors';
import { InSight } from '#/design-system/layers/useLayer';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { useStateSelector } from '#/store/useStateSelector';
import { getVipEligibility } from '../model/vipEligibilitySlice';
import { checkWithinRenderDuration, getLocalStorageCompletion, VIPCompletion } from '../model/vipProgress';

export const SecondaryBannerType = { VIP: 'VIP', VELMORA: 'VELMORA' } as const;
export type SecondaryBannerType = (typeof SecondaryBannerType)[keyof typeof SecondaryBannerType];

/** Whether the VIP programme would like to have the customer. */
function useIsInvitedToVip(): boolean {
  const isCustomer = useStateSelector(isLoggedIn);
  const isOffered = useFeatureFlag(Flag.FEZZA_VIP_ONBOARDING) === true;
  const asksService = useFeatureFlag(Flag.FEZZA_VIP_ONBOARDING_SALESFORCE_INTEGRATION) === true;
  const isVip = useStateSelector(getIsUserSportsbookVIPUser);
  const isEligible = useStateSelector(getVipEligibility) === true;
  return isCustomer && isOffered && (!asksService || (isEligible && !isVip));
}

/** What stands beside the customer's rewards, or in their place: the loyalty programme, before an invitation to VIPs. */
export function useSecondaryBanner() {
  const { storage } = useDependencies();
  const hasVelmora = useFeatureFlag(Flag.FEZZA_VELMORA) === true;
  const [isVipOver, setIsVipOver] = useState(() => getLocalStorageCompletion(storage) === VIPCompletion.COMPLETE);
  const isVipNext = useIsInvitedToVip() && !isVipOver && !hasVelmora;
  // The invitation shows itself when it comes: not while this screen waits behind another, or beneath the maintenance.
  const isInFront = useHostScreenIsActive();
  const isInSight = use(InSight);
  const [isSeen, setIsSeen] = useState(false);
  if (isVipNext && isInFront && isInSight && !isSeen) setIsSeen(true);
  // The first look starts the weeks for which the invitation stands: once, not at every drawing.
  const isVipShown = isVipNext && isSeen;
  const vip = useMemo(() => (isVipShown ? checkWithinRenderDuration(storage) : undefined), [isVipShown, storage]);

  const vipBanner = vip?.isWithinRenderDuration ? SecondaryBannerType.VIP : undefined;
  return {
    bannerType: hasVelmora ? SecondaryBannerType.VELMORA : vipBanner,
    isFirstRender: vip?.isFirstRender === true,
    endInvitation: () => setIsVipOver(true),
  };
}
