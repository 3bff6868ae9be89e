import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { BetPreview } from './betPreview';
import type { SharedBetLink } from './sharedBetLink';
import { useShareAddToBetslipUrl } from './useShareAddToBetslipUrl';

/** Offers the ways to share a bet: on the app's own screen or, without it, on the platform's. */
export function useNavigateToShareBetScreen() {
  const { navigate } = useNavigation();
  const shareAddToBetslipUrl = useShareAddToBetslipUrl();
  const isOwnScreenOn = useFeatureFlag(Flag.SPRAVEN_CUSTOM_SHARE_BET_2_111);

  return function navigateToShareBetScreen(link: SharedBetLink, betPreview?: BetPreview) {
    if (!isOwnScreenOn) return void shareAddToBetslipUrl(link);
    const { url: shareUrl, ...details } = link;
    navigate(RouteNames.SHARE_BET, {
      ...details,
      shareUrl,
      ...(betPreview && { betPreview: JSON.stringify(betPreview) }),
    });
  };
}
