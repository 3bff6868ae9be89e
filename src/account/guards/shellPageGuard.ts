import { DeveloperEvents } from '#/analytics/catalogue/eventNames';
import type { Dependencies } from '#/app/dependencies';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import {
  isCustomerKnown,
  isLoggedIn,
  isLoggedOut,
  selectSportsbookPlayableBalance,
} from '#/config/session/sessionSelectors';
import { getAwaitedPromoCode } from '#/navigation/urls/promoCode';
import type { RouterState } from '#/navigation/router/routerTypes';
import { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { until } from '#/store/core/until';
import { requestWallet } from '#/store/session/sessionActions';
import { getWallet } from '#/store/session/sessionSelectors';
import type { PageRecord } from '#/navigation/routes/pageRecord';
import { getPendingBet } from '../wallets/pendingBet';

/** For the balance: the customer has asked for a page. */
const LONGEST_WAIT_IN_MS = 1_500;

type OpenPage = (dependencies: Dependencies, destination: RouterState) => Promise<unknown>;

/** On the phone the shell's own page opens, no screen of the app; the web shows the account site's page. */
const shellPageGuard =
  (open: OpenPage): PageRecord['canActivate'] =>
  (_router, dependencies) =>
  (destination) => {
    if (!isNative) return true;
    open(dependencies, destination).catch((error: unknown) => {
      dependencies.analytics.logDev(DeveloperEvents.SHELL_PAGE_FAILED, { message: String(error) });
    });
    return false;
  };

/** Who was about to join, and has logged in, is done with that page. */
async function logIn({ accountManager, router }: Dependencies) {
  const session = await accountManager.getSession('Normal');
  if (session && router.router.getState()?.name === RouteNames.JOIN) router.goBackWithinSite();
  return session;
}

/** A stranger logs in first. Afterwards the balance may be another one. */
const moneyPageGuard = (
  open: (
    walletManager: Dependencies['walletManager'],
    store: Dependencies['store'],
    destination: RouterState,
  ) => Promise<unknown>,
) =>
  shellPageGuard(async (dependencies, destination) => {
    const { walletManager, store } = dependencies;
    if (!(await logIn(dependencies))) return;
    await open(walletManager, store, destination);
    store.dispatch(requestWallet(true));
  });

function showAwaitedPromotion({ router }: Dependencies, destination: RouterState) {
  const promoCode = getAwaitedPromoCode(destination);
  if (promoCode) router.router.navigate(RouteNames.PROMOTIONS, { promoCode });
}

/** Who is logged in sees no empty form, but what they came for. */
export const joinGuard: PageRecord['canActivate'] = (_router, dependencies) => (destination) => {
  const { store, router } = dependencies;
  if (isLoggedOut(store.getState())) return true;
  if (isLoggedIn(store.getState())) showAwaitedPromotion(dependencies, destination);
  else {
    // A link has opened the app, which still looks who is there. Whoever goes on meanwhile isn't called back.
    const page = router.router.getState();
    void until(store, isCustomerKnown).then(() => {
      if (router.router.getState() === page) router.router.navigate(destination.name, destination.params);
    });
  }
  return false;
};

const shellLoginGuard = shellPageGuard(async (dependencies, destination) => {
  if (await logIn(dependencies)) showAwaitedPromotion(dependencies, destination);
});
export const loginGuard = isNative ? shellLoginGuard : joinGuard;
export const logoutGuard = shellPageGuard(({ accountManager }) =>
  accountManager.clearSession(SessionEndedReason.MANUAL_LOG_OUT),
);
export const accountHomeGuard = moneyPageGuard((wallet) => wallet.showAccountHome());

/** What a bet lacks that was refused for its funds, in dollars. */
async function findMissingFunds(store: Dependencies['store'], { betNowSource, betKey }: RouterState['params']) {
  // The refusal has had the balance asked for: the one before seemed to be enough.
  const isBalanceKnown = until(store, (state) => getWallet(state) !== true);
  await Promise.race([isBalanceKnown, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_IN_MS))]);
  return getPendingBet()?.getMissingFunds(store.getState(), String(betNowSource), betKey) ?? 0;
}

/** Who comes from bets that the balance doesn't cover finds the missing amount filled in. */
export const depositGuard = moneyPageGuard(async (wallet, store, { params }) => {
  const missing = params.betNowSource ? await findMissingFunds(store, params) : Number(params.topUpAmount ?? 0);
  const balance = selectSportsbookPlayableBalance(store.getState()) ?? 0;
  return missing > 0 ? wallet.topUpFunds(missing, balance + missing) : wallet.deposit();
});
export const withdrawalGuard = moneyPageGuard((wallet) => wallet.withdraw());
export const transactionsGuard = moneyPageGuard((wallet) => wallet.showTransactions());
export const taxGuard = moneyPageGuard((wallet) => wallet.showTax());
