/*
 * Decides whether the bet of a receipt can be shared, and if so shows a button that fetches the
 * link and opens the share screen. The receipt's rows are turned into selections, from which the
 * sync hook derives the ids; these, the odds and the competitions decide together whether the
 * button appears. The impression is logged from an effect, the press from the handler, and both
 * carry the same bet id and module.
 */
import { useEffect } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { Receipt, type ReceiptScreen } from '#/betslip/model/receipts/receiptModel';
import { getMarketsAndSelectionsFromBetRows, includesBlockedCompetitions, totalOddsInvalid } from './shareChecks';
import { useNavigateToShareBetScreen } from '#/betslip/sharing/useNavigateToShareBetScreen';
import { useSyncShareBetURL } from '#/betslip/sharing/useSyncShareBetURL';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { getUserId } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useStateSelector } from '#/store/useStateSelector';
import { buildBetReceiptPreview } from './betReceiptPreview';

/** Offers a link to the one bet of a receipt, as long as others can bet on it. */
export function ShareBetslipButton({ receipt }: { receipt: ReceiptScreen }) {
  const { analytics, store } = useDependencies();
  const navigateToShareBetScreen = useNavigateToShareBetScreen();
  // On the web, or with the flag off, the share screen is opened with an undefined preview.
  const hasPreview = useFeatureFlag(Flag.SPRAVEN_SHARE_BET_PREVIEW_IMAGE) && !isWeb;
  const userId = useStateSelector(getUserId);
  const markets = useStateSelector((state) => state.cache.cmsContent.markets);
  const competitions = useStateSelector((state) => state.cache.cmsContent.competitions);

  const isSingle = receipt.type === Receipt.Single;
  // A single receipt holds one betRow and the others a list, so the single row is wrapped to give
  // the helper an array in both cases.
  const selections = getMarketsAndSelectionsFromBetRows(isSingle ? [receipt.betRow] : receipt.betRows, markets);
  const { runnerDisplayCurrentOdds } = isSingle ? receipt.betRow.oddsDetails : receipt.oddsDetails;
  const { getShareURL, loading, shareBetId, marketHash } = useSyncShareBetURL(selections);
  // Both ids must be there, the total odds must be valid and no selection may belong to a blocked
  // competition. One failed condition hides the button and also keeps the impression from being
  // logged.
  const isOffered =
    shareBetId !== undefined &&
    marketHash !== undefined &&
    !totalOddsInvalid(runnerDisplayCurrentOdds) &&
    !includesBlockedCompetitions(markets, competitions, selections);

  const { betId } = receipt;
  const module = BetModule.BETSLIP;
  // The effect stands before the early return because hooks must run in the same order on each
  // render. It logs once the button is offered, and again if an id changes while it stays offered.
  useEffect(() => {
    if (!isOffered) return;
    const details = { eventCategory: EventCategories.SPORTSBOOK, eventLabel: shareBetId, betId, module };
    analytics.log(EventNames.SOCIAL_SHARE_LINK_SHOWN, details);
  }, [isOffered, analytics, shareBetId, betId, module]);
  // Past this point both ids are known to be defined, which is why the press handler below can
  // hand them to share as plain strings.
  if (!isOffered) return null;

  async function share(link: { shareBetId: string; marketIdHash: string }) {
    // Built before the await, so the preview shows the store as it was at the press and not after
    // the link has arrived.
    const preview = hasPreview ? buildBetReceiptPreview(store.getState(), receipt) : undefined;
    // The click event needs the share code and the screen needs the url, so both wait for this
    // call; if it rejects, neither happens.
    const { url, shareCode } = await getShareURL();
    analytics.log(EventNames.SOCIAL_SHARE_LINK_CLICKED, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel: link.shareBetId,
      betId,
      module,
      socialSharerAccountId: userId,
      marketIdHash: link.marketIdHash,
      shortCode: shareCode,
    });
    navigateToShareBetScreen({ ...link, url, betId, module, shareCode, userId }, preview);
  }
  // While the hook is loading, the button is disabled and told as busy, and the progress dots
  // stand in for the icon.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('betReceipt.share.buttonTitle')}
      accessibilityState={{ disabled: loading, busy: loading }}
      disabled={loading}
      minHeight={44}
      minWidth={52}
      alignChildren="center"
      contentPosition="center"
      testID="betReceiptShareButtonHeader"
      onInteraction={() => void share({ shareBetId, marketIdHash: marketHash })}
    >
      {loading ? <ProgressView dotColor="#FFFFFF" /> : <Icon name="share" size={20} fill="copyDarkBackground" />}
    </Touchable>
  );
}
