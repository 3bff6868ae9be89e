import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { isCanadianRegion, loyaltyRegions } from '#/config/environment/regions';
import { requiredSetting } from '#/config/settings/settings';

interface AccountLinkTarget {
  title: string;
  /** Shows the "New" tag. */
  newButton?: true;
}

/** Leads to a page of the app or, with an absolute path, out of it. */
export type AccountLinkItem = AccountLinkTarget &
  ({ absolutePath: string; route?: RouteName } | { absolutePath?: undefined; route: RouteName });

/** By the title of the group, in the order in which they stand. */
export type AccountLinkGroups = ReadonlyMap<string, readonly AccountLinkItem[]>;

interface AccountLinksConfig {
  default: AccountLinkGroups;
  canada: AccountLinkGroups;
  /** Regions that differ from the rest of their country. */
  regions: Readonly<Partial<Record<string, AccountLinkGroups>>>;
}

const { titles } = QVLocalisedString('account');

const accountSettings: AccountLinkItem = { title: titles.accountSettings, route: RouteNames.ACCOUNT };
const transactions: AccountLinkItem = { title: titles.transactionHistory, route: RouteNames.TRANSACTION_HISTORY };
const tax: AccountLinkItem = { title: titles.taxCenter, route: RouteNames.TAX_INFORMATION };
const preferences: AccountLinkItem = { title: titles.preferences, route: RouteNames.PREFERENCES };
const loyalty: AccountLinkItem = { title: titles.dravikLoyalty, route: RouteNames.DRAVIK_LOYALTY };

const createGroups = (...accountLinks: AccountLinkItem[]): AccountLinkGroups =>
  new Map([
    [titles.account, accountLinks],
    [titles.offers, [{ title: titles.promotions, route: RouteNames.PROMOTIONS }]],
    [
      titles.playerProtection,
      [
        { title: titles.responsibleGaming, route: RouteNames.RESPONSIBLE_GAMING },
        { title: titles.mySpend, route: RouteNames.MY_SPEND, newButton: true },
        { title: titles.setUserLimits, route: RouteNames.USER_LIMITS },
      ],
    ],
    [
      titles.getSupport,
      [
        { title: titles.helpAndSupport, route: RouteNames.SUPPORT },
        { title: titles.accessibility, absolutePath: `https://${requiredSetting('SUPPORT_HOST')}/accessibility` },
      ],
    ],
  ]);

const withLoyalty = createGroups(accountSettings, transactions, tax, loyalty, preferences);

/** The account tab's links. The menu under the balance in headers has its own: `getAccountListPopupLinks.ts`. */
export const nativeLinksConfig: AccountLinksConfig = {
  default: createGroups(accountSettings, transactions, tax, preferences),
  canada: createGroups(accountSettings, transactions, preferences),
  regions: Object.fromEntries(loyaltyRegions.map((region) => [region, withLoyalty])),
};

export function getAccountLinks(config: AccountLinksConfig, region = ''): AccountLinkGroups {
  return config.regions[region] ?? (isCanadianRegion(region) ? config.canada : config.default);
}
