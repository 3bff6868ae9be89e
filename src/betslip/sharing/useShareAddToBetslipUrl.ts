import { Share } from 'react-native';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { describeSharedBet, type SharedBetLink } from './sharedBetLink';
import type { ShareMethod } from './shareVocabulary';

interface SharedMessage extends SharedBetLink {
  shareMethod?: ShareMethod;
  customMessage?: string;
}

/** Leaves it to the customer's apps where the link goes. */
export function useShareAddToBetslipUrl() {
  const { analytics } = useDependencies();
  return async function shareAddToBetslipUrl(shared: SharedMessage): Promise<void> {
    const { url, shareMethod, customMessage = QVLocalisedString('shareBet.shareMessage') } = shared;
    const details = describeSharedBet(shared, shareMethod);
    try {
      const { action } = await Share.share(
        { message: `${customMessage} \n ${url}` },
        { excludedActivityTypes: ['com.apple.UIKit.activity.PostToTwitter'] },
      );
      if (action === Share.sharedAction) analytics.log(EventNames.SOCIAL_SHARE_LINK_SHARED, details);
    } catch (error) {
      analytics.log(EventNames.SOCIAL_SHARE_LINK_SHARE_FAILED, { ...details, url, error });
    }
  };
}
