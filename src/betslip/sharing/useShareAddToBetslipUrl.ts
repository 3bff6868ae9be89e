import { Share } from 'react-native';
import { type BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';

/** A link to a bet, and what reports say of it. */
export interface SharedBetLink {
  url: string;
  betId: string;
  shareBetId: string;
  module: BetModule;
  shareCode?: string;
  userId?: string | number;
  marketIdHash: string;
}

interface SharedMessage extends SharedBetLink {
  shareMethod?: string;
  customMessage?: string;
}

/** Leaves it to the customer's apps where the link goes. */
export function useShareAddToBetslipUrl() {
  const { analytics } = useDependencies();
  return async function shareAddToBetslipUrl(shared: SharedMessage): Promise<void> {
    const { url, shareMethod, customMessage = QVLocalisedString('shareBet.shareMessage') } = shared;
    const details = {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: shared.shareBetId,
      betId: shared.betId,
      module: shared.module,
      shortCode: shared.shareCode,
      socialSharerAccountId: shared.userId,
      marketIdHash: shared.marketIdHash,
      ...(shareMethod && { shareMethod }),
    };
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
