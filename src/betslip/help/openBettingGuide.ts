/*
 * Looks up the quick link of the full betting guide and opens its address.
 */
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { LinkType } from '#/store/static/linkTypes';

/** Explains all kinds of bets, outside the app. */
export function openBettingGuide() {
  const title = QVLocalisedString('betSlipContainer.betslipInfoModal.screenTitle');
  const link = getQuickLinkDetails({ linkType: LinkType.ViewFullBettingGuide, title });
  // A missing link or one of another kind opens nothing. The result is dropped, so callers can't
  // wait for it.
  if (link?.kind === QuickLinkKind.HYPERLINK) void openExternalUrl(link.details.href);
}
