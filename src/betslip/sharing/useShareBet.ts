/*
 * Gives a placed bet its `share` function and reports when it is offered and when it is pressed.
 * useSyncShareBetURL supplies the two ids and the link; until both ids are there, or if the bet
 * isn't shareable, the caller gets `loading` alone. A press builds the preview, waits for the
 * link, reports, and then leads on to the ways to share.
 */
import { useEffect, useEffectEvent } from 'react';
import { type BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { getUserId } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetPreview } from './betPreview';
import type { SharedSelection } from './shareLink';
import { useNavigateToShareBetScreen } from './useNavigateToShareBetScreen';
import { useSyncShareBetURL } from './useSyncShareBetURL';

interface SharedBet {
  betId: string;
  module: BetModule;
  /** Where the button stands, for reports. */
  tab?: string;
  selections: readonly SharedSelection[];
  /** Others can bet on it. */
  isShareable: boolean;
  /**
   * Called on a press, and only where previews are on; undefined means sharing without a picture.
   */
  buildPreview: () => BetPreview | undefined;
}

/** The way from a placed bet to where it is shared. `share` is absent for a bet that can't be. */
export function useShareBet({ betId, module, tab, selections, isShareable, buildPreview }: SharedBet) {
  const { analytics } = useDependencies();
  const navigateToShareBetScreen = useNavigateToShareBetScreen();
  const hasPreview = useFeatureFlag(Flag.SPRAVEN_SHARE_BET_PREVIEW_IMAGE) && !isWeb;
  const userId = useStateSelector(getUserId);
  const { getShareURL, loading, shareBetId, marketHash } = useSyncShareBetURL(selections);
  // TypeScript follows this constant: past the early return both ids count as defined.
  const isOffered = isShareable && shareBetId !== undefined && marketHash !== undefined;

  const describeButton = () => ({
    eventCategory: EventCategories.SPORTSBOOK,
    eventLabel: shareBetId,
    betId,
    ...(tab && { tab }),
    module,
  });
  // Reads the values of the latest render without being a dependency, so a mere re-render reports
  // nothing.
  const logShown = useEffectEvent(() => analytics.log(EventNames.SOCIAL_SHARE_LINK_SHOWN, describeButton()));
  useEffect(() => {
    if (isOffered) logShown();
  }, [isOffered, shareBetId, betId]);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isOffered) return { loading };

  // Takes the ids as arguments because the check above doesn't narrow them inside a hoisted
  // function.
  async function share(link: { shareBetId: string; marketIdHash: string }) {
    const preview = hasPreview ? buildPreview() : undefined;
    const { url, shareCode } = await getShareURL();
    // Waits for the link, since the report includes its short code.
    analytics.log(EventNames.SOCIAL_SHARE_LINK_CLICKED, {
      ...describeButton(),
      socialSharerAccountId: userId,
      marketIdHash: link.marketIdHash,
      shortCode: shareCode,
    });
    navigateToShareBetScreen({ ...link, url, betId, module, shareCode, userId }, describeButton(), preview);
  }
  return { loading, share: () => void share({ shareBetId, marketIdHash: marketHash }) };
}
