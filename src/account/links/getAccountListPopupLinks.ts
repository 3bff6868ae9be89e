/*
 * Builds the account menu as a flat list of titles and routes, in the order in which they are
 * shown. The region decides two of the entries independently of each other: the tax centre is left
 * out for Canadian regions, and the loyalty page comes in for the regions in `loyaltyRegions`.
 */
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { isCanadianRegion, loyaltyRegions } from '#/config/environment/regions';

export interface AccountLink {
  title: string;
  route: RouteName;
}

/** The menu under the balance in headers. The account tab has its own links: `nativeLinksConfig.ts`. */
export function getAccountListPopupLinks(region = ''): AccountLink[] {
  // Read at each call, not once at import as in `nativeLinksConfig.ts`.
  const { titles } = QVLocalisedString('account');
  return [
    { title: titles.accountOverview, route: RouteNames.ACCOUNT },
    { title: titles.transactionHistory, route: RouteNames.TRANSACTION_HISTORY },
    ...(isCanadianRegion(region) ? [] : [{ title: titles.taxCenter, route: RouteNames.TAX_INFORMATION }]),
    ...(loyaltyRegions.includes(region) ? [{ title: titles.dravikLoyalty, route: RouteNames.DRAVIK_LOYALTY }] : []),
    { title: titles.responsibleGaming, route: RouteNames.RESPONSIBLE_GAMING },
    { title: titles.mySpend, route: RouteNames.MY_SPEND },
    { title: titles.preferences, route: RouteNames.PREFERENCES },
    { title: titles.helpAndSupport, route: RouteNames.SUPPORT },
  ];
}
