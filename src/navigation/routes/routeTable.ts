/*
 * Holds the app's routes as one typed table and turns it, while the module loads, into the lists
 * and the lookup that it exports. Rows are keyed by route name and written plainly or through
 * helpers that add default params. They become named records, which are split into account pages,
 * module flows and the rest, then joined again in `routes`. The lookup is built from that joined
 * list, so it gives out the same objects as the lists. These constants build on one another from
 * top to bottom and must keep that order. The paths at the end are written by hand, not derived
 * from the rows.
 */
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import type { RouteRecord } from './routeRecord';
import {
  accountHomeGuard,
  depositGuard,
  loginGuard,
  logoutGuard,
  taxGuard,
  transactionsGuard,
  withdrawalGuard,
} from './shellPageGuard';
import { topUpGuard } from './topUpGuard';

/**
 * A row has no name of its own, since its key in `rows` gives it. The helpers `modal` and
 * `optionalModal` spread a row's params after their defaults, so a row can override a default.
 * `optionalModal({ path: '/casino' })` adds `optionalRoute: true`, goes on through `modal`, and
 * ends with that path and the params `{ isModal: true, optionalRoute: true }`. `accountPage('FAQ',
 * '/vip/faq')` puts its second argument into the params as `externalPath`, not into `path`; when
 * it is left out, that key is absent rather than undefined.
 */
type Row = Omit<RouteRecord, 'name'>;

/** Opens on the main stack, over the tabs. */
const modal = (row: Row = {}): Row => ({ ...row, params: { isModal: true, ...row.params } });
/** On the main stack only where no tab hosts it. */
const optionalModal = (row: Row = {}): Row => modal({ ...row, params: { optionalRoute: true, ...row.params } });
/** A page of the account web site, shown in the account web view. */
const accountPage = (title: string, externalPath?: string): Row => ({
  params: { isAccountRoute: true, isModal: true, title, ...(externalPath && { externalPath }) },
});

/**
 * Every route of the app, once. A path makes it reachable by address, on the web and from links; a name without a row
 * does not compile.
 */
const rows: Record<RouteName, Row> = {
  [RouteNames.MAIN]: {},
  // Only the dialog queue opens it, with its dialog: it has no address.
  [RouteNames.NATIVE_MODAL]: {},

  [RouteNames.HOME_TAB]: {},
  [RouteNames.H2_0_TAB]: {},
  [RouteNames.LIVE_NOW_TAB]: {},
  [RouteNames.ALL_SPORTS_TAB]: {},
  [RouteNames.MY_BETS_TAB]: {},
  [RouteNames.CASINO_TAB]: {},
  [RouteNames.RACING_TAB]: {},
  [RouteNames.PROMOS_TAB]: {},
  [RouteNames.REFER_TAB]: {},
  [RouteNames.EXPLORE_TAB]: {},
  [RouteNames.ACCOUNT_TAB]: {},

  [RouteNames.HOME]: { path: '/' },
  [RouteNames.H2_0]: { path: '/home-2' },
  [RouteNames.LIVE]: { path: '/live' },
  [RouteNames.ALL_SPORTS]: { path: '/all-sports' },
  [RouteNames.SPORT]: { path: '/sports/:eventTypeName' },
  [RouteNames.COMPETITION]: { path: '/sports/:eventTypeName/:competitionName' },
  [RouteNames.EVENT]: { path: '/sports/:eventTypeName/:competitionName/:eventName' },
  [RouteNames.CUSTOM_CMS_PAGE]: { path: '/navigation/:customPageId' },
  [RouteNames.PARLAY_HUB]: { path: '/parlay-hub' },
  [RouteNames.SEARCH]: modal({ path: '/search' }),
  [RouteNames.EXPLORE]: optionalModal({ path: '/explore' }),
  [RouteNames.REFER]: optionalModal({ path: '/refer' }),
  [RouteNames.RACING]: modal({ path: '/racing' }),
  [RouteNames.MY_BETS]: { path: '/my-bets' },
  [RouteNames.PLAYER_PROPS]: modal({ path: '/player-props' }),
  [RouteNames.BOX_SCORE]: modal({ path: '/box-score' }),
  [RouteNames.PLAY_BY_PLAY]: modal({ path: '/play-by-play' }),
  [RouteNames.KELVORA]: modal({ path: '/kelvora' }),
  [RouteNames.ZIB_AI]: modal({ path: '/zib-ai' }),
  [RouteNames.VIEW_ALL_PRODUCTS]: modal({ path: '/view-all-products' }),
  [RouteNames.BRAZE_INBOX]: modal({ path: '/braze-inbox' }),
  [RouteNames.SHARE_BET]: modal({ path: '/share-bet' }),
  [RouteNames.DEBUG]: modal(),
  [RouteNames.UPCOMING_RACES]: modal({ path: '/upcoming-races' }),
  [RouteNames.PROHIBITION]: modal(),
  [RouteNames.VELMORA]: modal({ path: '/velmora' }),

  [RouteNames.PROMOTIONS]: modal({ path: '/promotions' }),
  [RouteNames.PROMOTIONS_IN_HOME_TAB]: {},
  [RouteNames.PROMOTIONS_IN_MODAL]: modal(),
  [RouteNames.PROMOTION_DETAILS]: modal({ path: '/promotions/:promoCode' }),
  [RouteNames.PROMOTIONS_CHOOSE_YOUR_REWARD]: modal(),
  [RouteNames.PROMOTIONS_QUORVEL_PRO_CHECKOUT]: modal({ path: '/promotions-pro-checkout' }),
  [RouteNames.PROMOTIONS_QUORVEL_PRO]: modal({ path: '/promotions-pro' }),
  [RouteNames.PROMOTIONS_QUORVEL_PRO_MANAGE]: modal({ path: '/promotions-pro-manage' }),
  [RouteNames.PROMOTIONS_WILDCARD]: modal(),

  [RouteNames.PASS_THE_LEG]: {},
  [RouteNames.PASS_THE_LEG_LANDING]: { path: '/pass-the-leg' },
  [RouteNames.PASS_THE_LEG_LANDING_CONTENT]: {},
  [RouteNames.PASS_THE_LEG_HOW_IT_WORKS]: {},
  [RouteNames.PASS_THE_LEG_SHARE]: {},
  [RouteNames.PASS_THE_LEG_HOLDING]: modal({ path: '/pass-the-leg/join' }),

  [RouteNames.BETSLIP]: modal({ path: '/betslip' }),
  [RouteNames.ROUND_ROBIN]: modal(),
  [RouteNames.TEASERS]: modal(),
  [RouteNames.COMBINED_RR_TEASERS]: modal(),
  [RouteNames.BET_PLACEMENT]: modal(),
  [RouteNames.OBP_BETSLIP]: modal(),
  [RouteNames.OBP_BET_PLACEMENT]: modal(),
  [RouteNames.QUICK_DEPOSIT]: modal({ path: '/quick-deposit', canActivate: topUpGuard }),
  [RouteNames.DEEPLINK_ADD_TO_BETSLIP]: modal({ path: '/add-to-betslip' }),
  [RouteNames.EDITABLE_SELECTIONS]: modal(),
  [RouteNames.EDITABLE_BETTING_OPPORTUNITIES]: modal(),

  [RouteNames.DDUI_MODAL]: modal(),
  [RouteNames.EVENT_MODAL]: modal(),
  [RouteNames.EVENT_TO_EVENT_MODAL]: modal(),
  [RouteNames.MARKET_BLURB_MODAL]: modal(),
  [RouteNames.MY_BETS_STATE_MODAL]: modal(),
  [RouteNames.EXPANDABLE_OBP_PLAYER_MODAL]: modal(),
  [RouteNames.BETTING_OPPORTUNITIES_MORE_LEGS_MODAL]: modal(),
  [RouteNames.EXPLORE_MODAL]: modal(),
  [RouteNames.WEB_VIEW_MODAL]: modal(),

  [RouteNames.CASINO]: optionalModal({ path: '/casino' }),
  [RouteNames.CASINO_GAME]: optionalModal(),
  [RouteNames.CASINO_QL_GAME]: optionalModal(),
  [RouteNames.CASINO_EXTRA]: optionalModal(),
  [RouteNames.CASINO_VANTRO_HUB]: optionalModal(),
  [RouteNames.CASINO_GAME_INFO]: optionalModal(),
  [RouteNames.CASINO_PARTIAL_MODAL]: modal(),

  [RouteNames.LOGIN]: modal({ path: '/login', canActivate: loginGuard }),
  [RouteNames.LOGOUT]: modal({ path: '/logout', canActivate: logoutGuard }),
  [RouteNames.JOIN]: modal({ path: '/join', canActivate: loginGuard }),
  [RouteNames.ACCOUNT]: modal({ path: '/account', canActivate: accountHomeGuard }),
  [RouteNames.ACCOUNT_SUMMARY]: {},
  [RouteNames.BALANCE]: modal({ path: '/balance', canActivate: accountHomeGuard }),
  [RouteNames.DEPOSIT]: modal({ path: '/deposit', canActivate: depositGuard }),
  [RouteNames.WITHDRAWALS]: modal({ path: '/withdrawals', canActivate: withdrawalGuard }),
  [RouteNames.VERIFICATION]: modal({ path: '/verification' }),
  [RouteNames.ACCEPT_TERMS]: modal({ path: '/accept-terms' }),
  [RouteNames.TRANSACTION_HISTORY]: modal({ path: '/transaction-history', canActivate: transactionsGuard }),
  [RouteNames.TAX_INFORMATION]: modal({ path: '/tax-information', canActivate: taxGuard }),
  [RouteNames.PREFERENCES]: modal({ path: '/preferences' }),
  [RouteNames.SUPPORT]: modal({ path: '/support' }),
  [RouteNames.RESPONSIBLE_GAMING]: modal({ path: '/responsible-play' }),
  [RouteNames.REALITY_CHECK]: modal({ path: '/reality-check' }),
  [RouteNames.SELECT_REGION]: modal({ path: '/select-region' }),

  [RouteNames.ACCOUNT_WEBVIEW]: accountPage('Account Webview'),
  [RouteNames.DRAVIK_LOYALTY]: accountPage('Dravik Loyalty', '/add-loyalty-card?type=live'),
  [RouteNames.USER_LIMITS]: accountPage('Set user limits', '/account/user-limits'),
  [RouteNames.FAQ]: accountPage("FAQ's"),
  [RouteNames.ABOUT]: accountPage('About Us'),
  [RouteNames.TERMS]: accountPage('Terms of Use'),
  [RouteNames.PRIVACY]: accountPage('Privacy Policy'),
  [RouteNames.FORGOTTEN_PASSWORD]: accountPage('Forgotten Password'),
  [RouteNames.BONUS_BETS]: accountPage('Bonus Bets', '/account/bonusbets'),
  [RouteNames.PROFIT_BOOSTS]: accountPage('Profit Boosts', '/account/token-rewards/profit-boost'),
  [RouteNames.BET_BACK]: accountPage('Bet Back Tokens', '/account/bet-back-tokens'),
  [RouteNames.NO_SWEATS]: accountPage('No Sweat', '/account/token-rewards/no-sweat'),
  [RouteNames.MY_SPEND]: accountPage('My spend'),
  [RouteNames.VIP_ACCOUNT_MANAGER]: accountPage('VIP Account Manager', '/vip/account-manager'),
  [RouteNames.VIP_EXCLUSIVE_BENEFITS]: accountPage('Exclusive benefits', '/vip/exclusive-benefits'),
  [RouteNames.VIP_FAQ]: accountPage('FAQ', '/vip/faq'),
};

/** The flows that the shell's account and wallet modules present. */
const unifiedModulesNames: readonly RouteName[] = [
  RouteNames.LOGIN,
  RouteNames.LOGOUT,
  RouteNames.JOIN,
  RouteNames.ACCOUNT,
  RouteNames.BALANCE,
  RouteNames.DEPOSIT,
  RouteNames.QUICK_DEPOSIT,
  RouteNames.WITHDRAWALS,
  RouteNames.VERIFICATION,
  RouteNames.ACCEPT_TERMS,
  RouteNames.TRANSACTION_HISTORY,
  RouteNames.TAX_INFORMATION,
  RouteNames.SUPPORT,
  RouteNames.RESPONSIBLE_GAMING,
  RouteNames.REALITY_CHECK,
];

/**
 * `Object.keys` is typed as plain strings; the cast fits because `rows` is typed by `RouteName`.
 * Each record is a new object but shares `params` with its row, so these must not be changed in
 * place. A row of `{}` gives a record with nothing but a name, and readers have to expect
 * undefined `params` and `path`.
 */
const records: RouteRecord[] = (Object.keys(rows) as RouteName[]).map((name) => ({ name, ...rows[name] }));
/**
 * `accountPage` sets this flag. Rows such as `{ path: '/live' }` have no params at all, hence the
 * optional chaining; the strict comparison then makes their undefined a plain false.
 */
const isAccountRecord = ({ params }: RouteRecord) => params?.isAccountRoute === true;
/**
 * The name list alone decides this, not the shape of a row or the place where it stands:
 * `QUICK_DEPOSIT` is written among the betslip rows and belongs here, while `PREFERENCES` is
 * written among the account rows and doesn't.
 */
const isUnifiedModulesRecord = ({ name }: RouteRecord) => unifiedModulesNames.includes(name);

/**
 * Account rows are written without a path, so each gets one from its name: a page named `x` would
 * have the path `/x`. This is separate from `externalPath`, which stays in the params unchanged.
 * The paths are set on copies; the entries in `records` still have none, so anything built further
 * down must start from this list to see them.
 */
export const accountRoutes: readonly RouteRecord[] = records
  .filter(isAccountRecord)
  .map((record) => ({ ...record, path: `/${record.name}` }));
/**
 * These are the very objects of `records`, with the paths and guards of their rows. The filter
 * runs at once, so the name list has to be declared above this line. No name in that list has an
 * `accountPage` row; one that had would also be in `accountRoutes`, and so stand twice in
 * `routes`.
 */
export const unifiedModulesRoutes: readonly RouteRecord[] = records.filter(isUnifiedModulesRecord);
/**
 * Takes what neither of the other groups claims. A new row therefore lands here by default, with
 * or without a path, until it is built with `accountPage` or its name is added to the list above.
 */
export const internalRoutes: readonly RouteRecord[] = records.filter(
  (record) => !isAccountRecord(record) && !isUnifiedModulesRecord(record),
);
/**
 * Joined from the three groups rather than taken from `records`, because only the copies in
 * `accountRoutes` carry the paths made from names. The order is by group, not that of the rows:
 * internal pages first, then account pages, then the module flows.
 */
export const routes: readonly RouteRecord[] = [...internalRoutes, ...accountRoutes, ...unifiedModulesRoutes];

/**
 * A map keeps the last entry of a repeated key. Were a name in both of the last two groups, the
 * record from `unifiedModulesRoutes` would win, and the path made for the account copy would be
 * lost to the lookup. The key type is widened to string so that a name of unknown origin can be
 * looked up without a cast.
 */
const recordsByName = new Map<string, RouteRecord>(routes.map((record) => [record.name, record]));

/**
 * Looks up by exact name, never by path, and gives undefined for a name without a row, so callers
 * must handle that case. The record is the shared one, not a copy: a change to it would show in
 * the exported lists too.
 */
export function findRouteRecord(name: string): RouteRecord | undefined {
  return recordsByName.get(name);
}

/** The paths under which the account and wallet web site keeps its pages. */
export const accountAndWalletRoutes: readonly string[] = [
  '/login',
  '/join',
  '/account',
  '/responsible-play',
  '/timeout',
  '/timeout-success',
  '/forgot-password',
  '/reality-check',
  '/self-exclusion',
  '/sso-auth',
  '/payout',
  '/support',
  '/verification',
  '/password-reset',
  '/withdrawals',
];
