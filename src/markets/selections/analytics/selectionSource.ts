import { BetModule, formatSpacedStringValue } from '#/analytics';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import type { GlobalRouterState } from '#/navigation/router/routerTypes';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import type { LinkDetails } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';
import { QuickActionMode, type SelectionSource } from '#/betslip/model/betslipTypes';
import type { SelectionIds } from './describeSelection';

function describePromotion({ cache }: RootState, { promoId = '', linkId = '' }: SelectionSource): string {
  const promotion: { title?: string } | undefined = cache.cmsContent.promotions[promoId];
  return promotion ? `promo:${formatSpacedStringValue(promotion.title ?? '')}:${promoId}:${linkId}` : '';
}

function describeQuickLink({ cache }: RootState, { linkId = '' }: SelectionSource): string {
  const link: Pick<LinkDetails, 'linkIdentifier'> | undefined = cache.cmsContent.links[linkId];
  return link ? `quicklink:${formatSpacedStringValue(link.linkIdentifier?.options?.title ?? '')}:${linkId}` : '';
}

/** What led the customer to the selection. */
export function makeDeepLinkInfo(
  state: RootState,
  runner: SelectionIds | undefined,
  source: SelectionSource | undefined,
): string {
  if (!runner || !source) return '';
  switch (source.kind) {
    case SelectionSourceKinds.PROMO:
      return describePromotion(state, source);
    case SelectionSourceKinds.QUICKLINK:
      return describeQuickLink(state, source);
    case SelectionSourceKinds.DEEPLINK:
      return source.shareBetId ? `external_social_share_${source.shareBetId}` : 'external';
    case SelectionSourceKinds.EXPLORE:
    case SelectionSourceKinds.GENERIC:
      return source.info ?? '';
    default:
      return '';
  }
}

const labels: Readonly<Record<string, string | undefined>> = {
  [SelectionSourceKinds.PROMO]: 'promo_deeplink',
  [SelectionSourceKinds.DEEPLINK]: 'external_deeplink',
  [SelectionSourceKinds.QUICKLINK]: 'quicklink_deeplink',
  [SelectionSourceKinds.MYBETS]: 're-used_selections',
  [SelectionSourceKinds.EXPLORE]: 'explore',
};
export const makeLabel = (source: SelectionSource | undefined) => labels[source?.kind ?? ''] ?? '';

/** The betslip that a selection lands in. */
export function makeModule(state: RootState, source: SelectionSource | undefined): BetModule {
  if (source?.kind === SelectionSourceKinds.MYBETS) return BetModule.MYBETS;
  const isInFastBet = isNative && getQuickActionMode(state) === QuickActionMode.FAST_BET;
  return isInFastBet ? BetModule.FAST_BET : BetModule.BETSLIP;
}

const betslipRoutes: readonly string[] = [RouteNames.BETSLIP, RouteNames.ROUND_ROBIN];

/** The betslip that the customer sees: the fast one lies over every page but the betslip's own. */
export function checkBetComponentType(routerState: Pick<GlobalRouterState, 'route'> | null): BetModule {
  const isOnBetslip = betslipRoutes.includes(routerState?.route.name ?? '');
  return isNative && !isOnBetslip ? BetModule.FAST_BET : BetModule.BETSLIP;
}
