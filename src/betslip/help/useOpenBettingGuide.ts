/*
 * Gives a function that finds the full betting guide among the quick links and passes its address
 * and title to openAddress.
 */
import { useOpenAddress } from '#/navigation/links/useOpenAddress';
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { LinkType } from '#/store/static/linkTypes';

/** Explains all kinds of bets. */
export function useOpenBettingGuide() {
  const openAddress = useOpenAddress();
  // The lookup waits for the press, so it uses the link and title of that moment.
  return () => {
    const title = QVLocalisedString('betSlipContainer.betslipInfoModal.screenTitle');
    const link = getQuickLinkDetails({ linkType: LinkType.ViewFullBettingGuide, title });
    if (link?.kind === QuickLinkKind.HYPERLINK) openAddress(link.details.href, title);
  };
}
