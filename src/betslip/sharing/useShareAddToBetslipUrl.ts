import { Share, type ShareAction } from 'react-native';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { describeSharedBet, type SharedBetLink } from './sharedBetLink';

interface SharedMessage extends SharedBetLink {
  customMessage?: string;
}

/** Not every browser has one. */
export const hasShareDialog = () => !isWeb || 'share' in navigator;

/** Leaves it to the customer's apps where the link goes. */
export function useShareAddToBetslipUrl() {
  const { analytics } = useDependencies();
  return async function shareAddToBetslipUrl(shared: SharedMessage): Promise<void> {
    const { url, customMessage = QVLocalisedString('shareBet.shareMessage') } = shared;
    const details = describeSharedBet(shared);
    try {
      const outcome: ShareAction | undefined = await Share.share(
        { message: `${customMessage} \n ${url}` },
        { excludedActivityTypes: ['com.apple.UIKit.activity.PostToTwitter'] },
      );
      // A browser names no action once it has shared, and fails where the customer changes their mind.
      if (outcome?.action !== Share.dismissedAction) analytics.log(EventNames.SOCIAL_SHARE_LINK_SHARED, details);
    } catch (error) {
      if (error instanceof Error && error.name === 'AbortError') return;
      analytics.log(EventNames.SOCIAL_SHARE_LINK_SHARE_FAILED, { ...details, url, error: String(error) });
    }
  };
}
