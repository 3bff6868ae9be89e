import type { EventParameters } from '#/analytics/analyticsTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { BetPreview } from './betPreview';
import { offerLinkToCopy } from './offerLinkToCopy';
import type { SharedBetLink } from './sharedBetLink';
import { hasShareDialog, useShareAddToBetslipUrl } from './useShareAddToBetslipUrl';

/**
 * Offers the ways to share a bet: on the app's own screen or, without it, on the platform's. `details` is what reports
 * say of the button that leads there.
 */
export function useNavigateToShareBetScreen() {
  const { navigate } = useNavigation();
  const dispatch = useStoreDispatch();
  const shareAddToBetslipUrl = useShareAddToBetslipUrl();
  const isOwnScreenOn = useFeatureFlag(Flag.SPRAVEN_CUSTOM_SHARE_BET_2_111);

  return function navigateToShareBetScreen(link: SharedBetLink, details: EventParameters, betPreview?: BetPreview) {
    const { url: shareUrl, ...bet } = link;
    if (isOwnScreenOn) {
      navigate(RouteNames.SHARE_BET, {
        ...bet,
        shareUrl,
        ...(betPreview && { betPreview: JSON.stringify(betPreview) }),
      });
    } else if (hasShareDialog()) {
      void shareAddToBetslipUrl(link);
    } else {
      void dispatch(offerLinkToCopy(shareUrl, bet.betId, details));
    }
  };
}
