import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { textForm } from '#/navigation/routes/linkParams';
import { overTabs, type PageRecord, type Pages } from '#/navigation/routes/pageRecord';
import { toRoutes } from '#/navigation/routes/pageTable';
import { doneButton, screenConfig, textOf } from '#/navigation/routes/screenConfig';
import {
  accountHomeGuard,
  depositGuard,
  joinGuard,
  loginGuard,
  logoutGuard,
  taxGuard,
  transactionsGuard,
  withdrawalGuard,
} from './guards/shellPageGuard';
import { topUpGuard } from './guards/topUpGuard';
import { HeaderDoneButtonDepositTopup } from './webViews/screens/HeaderDoneButtonDepositTopup';

const awWebViewScreenRouteConfig = screenConfig(({ name, params, navigation }) => ({
  title: textOf(params.title),
  headerRight:
    name === RouteNames.QUICK_DEPOSIT
      ? () => <HeaderDoneButtonDepositTopup navigation={navigation} />
      : doneButton(navigation),
}));

const webPage: PageRecord = {
  options: awWebViewScreenRouteConfig,
  screen: lazyScreen(() => import('./webViews/screens/AccountWebView')),
  passesLinkParamsOn: true,
};

/** A page of the account web site. The navigation gives it its address there. */
const sitePage = (title: string, externalPath?: string): PageRecord =>
  overTabs({ ...webPage, params: { isAccountRoute: true, title, ...(externalPath && { externalPath }) } });

const addressedByName = <Name extends RouteName>(pages: Record<Name, PageRecord>) =>
  Object.fromEntries(toRoutes(pages).map(({ name, ...page }) => [name, { ...page, path: `/${name}` }])) as typeof pages;

const accountRoutes = addressedByName({
  [RouteNames.ACCOUNT_WEBVIEW]: { ...sitePage('Account Webview'), owner: Owner.CUSTOMER },
  [RouteNames.DRAVIK_LOYALTY]: sitePage('Dravik Loyalty', '/add-loyalty-card?type=live'),
  [RouteNames.USER_LIMITS]: sitePage('Set user limits', '/account/user-limits'),
  [RouteNames.FAQ]: sitePage("FAQ's"),
  [RouteNames.ABOUT]: sitePage('About Us'),
  [RouteNames.TERMS]: sitePage('Terms of Use'),
  [RouteNames.PRIVACY]: sitePage('Privacy Policy'),
  [RouteNames.FORGOTTEN_PASSWORD]: sitePage('Forgotten Password'),
  [RouteNames.BONUS_BETS]: sitePage('Bonus Bets', '/account/bonusbets'),
  [RouteNames.PROFIT_BOOSTS]: sitePage('Profit Boosts', '/account/token-rewards/profit-boost'),
  [RouteNames.BET_BACK]: sitePage('Bet Back Tokens', '/account/bet-back-tokens'),
  [RouteNames.NO_SWEATS]: sitePage('No Sweat', '/account/token-rewards/no-sweat'),
  [RouteNames.MY_SPEND]: sitePage('My spend'),
  [RouteNames.VIP_ACCOUNT_MANAGER]: sitePage('VIP Account Manager', '/vip/account-manager'),
  [RouteNames.VIP_EXCLUSIVE_BENEFITS]: sitePage('Exclusive benefits', '/vip/exclusive-benefits'),
  [RouteNames.VIP_FAQ]: sitePage('FAQ', '/vip/faq'),
});

/** A flow of the shell's account and wallet modules. Without a guard that opens it, the account site's page shows. */
const shellFlow = (path: string, title: string, canActivate?: PageRecord['canActivate']): PageRecord =>
  overTabs({ ...webPage, path, params: { title }, isOnAnyHost: true, canActivate });

/** Of no use without a session. */
const ofSession = (page: PageRecord): PageRecord => ({ ...page, owner: Owner.SESSION });

/** Afterwards the customer sees the promotion that they came for. */
const entry = { linkParams: { promoCode: textForm } };

const unifiedModulesRoutes = {
  [RouteNames.LOGIN]: { ...shellFlow('/login', QVLocalisedString('account.login'), loginGuard), ...entry },
  // No address leads here: a link is no press of the customer's, and must not end the session.
  [RouteNames.LOGOUT]: overTabs({
    ...webPage,
    params: { title: QVLocalisedString('account.logout'), uri: '/logout' },
    canActivate: logoutGuard,
  }),
  // The shell has no page of its own to open an account.
  [RouteNames.JOIN]: { ...shellFlow('/join', QVLocalisedString('account.justJoin'), joinGuard), ...entry },
  [RouteNames.ACCOUNT]: {
    ...ofSession(shellFlow('/account', QVLocalisedString('account.titles.account'), accountHomeGuard)),
    otherPaths: { '/logout': {} },
  },
  [RouteNames.BALANCE]: shellFlow('/balance', QVLocalisedString('account.balanceTitle'), accountHomeGuard),
  [RouteNames.DEPOSIT]: ofSession(shellFlow('/deposit', QVLocalisedString('account.deposit'), depositGuard)),
  // Only a bet says how much is to be paid in.
  [RouteNames.QUICK_DEPOSIT]: {
    ...shellFlow('/quick-deposit', QVLocalisedString('account.deposit'), topUpGuard),
    passesLinkParamsOn: false,
  },
  [RouteNames.WITHDRAWALS]: shellFlow('/withdrawals', QVLocalisedString('account.withdraw'), withdrawalGuard),
  [RouteNames.VERIFICATION]: ofSession(shellFlow('/verification', 'Verification')),
  [RouteNames.ACCEPT_TERMS]: ofSession(shellFlow('/accept-terms', 'Terms of Use')),
  [RouteNames.TRANSACTION_HISTORY]: shellFlow(
    '/transaction-history',
    QVLocalisedString('account.titles.transactionHistory'),
    transactionsGuard,
  ),
  [RouteNames.TAX_INFORMATION]: shellFlow('/tax-information', QVLocalisedString('account.titles.taxCenter'), taxGuard),
  [RouteNames.SUPPORT]: shellFlow('/support', QVLocalisedString('account.titles.helpAndSupport')),
  [RouteNames.RESPONSIBLE_GAMING]: shellFlow(
    '/responsible-play',
    QVLocalisedString('account.titles.responsibleGaming'),
  ),
  [RouteNames.REALITY_CHECK]: shellFlow('/reality-check', 'Reality check'),
} satisfies Pages;

/** What the account web site shows, or the shell in its place. */
export const accountSitePages = { ...accountRoutes, ...unifiedModulesRoutes };
