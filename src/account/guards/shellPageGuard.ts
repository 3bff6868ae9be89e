import { DeveloperEvents } from '#/analytics/catalogue/eventNames';
import type { Dependencies } from '#/app/dependencies';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getAwaitedPromoCode } from '#/navigation/urls/promoCode';
import type { RouterState } from '#/navigation/router/routerTypes';
import { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { requestWallet } from '#/store/session/sessionActions';
import type { PageRecord } from '#/navigation/routes/pageRecord';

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

/** A stranger logs in first. Afterwards the balance may be another one. */
const moneyPageGuard = (open: (walletManager: Dependencies['walletManager']) => Promise<unknown>) =>
  shellPageGuard(async ({ accountManager, walletManager, store }) => {
    if (!(await accountManager.getSession('Normal'))) return;
    await open(walletManager);
    store.dispatch(requestWallet(true));
  });

export const loginGuard = shellPageGuard(async ({ accountManager, router }, destination) => {
  const promoCode = getAwaitedPromoCode(destination);
  const session = await accountManager.getSession('Normal');
  if (session && promoCode) router.router.navigate(RouteNames.PROMOTIONS, { promoCode });
});
export const logoutGuard = shellPageGuard(({ accountManager }) =>
  accountManager.clearSession(SessionEndedReason.MANUAL_LOG_OUT),
);
export const accountHomeGuard = moneyPageGuard((wallet) => wallet.showAccountHome());
export const depositGuard = moneyPageGuard((wallet) => wallet.deposit());
export const withdrawalGuard = moneyPageGuard((wallet) => wallet.withdraw());
export const transactionsGuard = moneyPageGuard((wallet) => wallet.showTransactions());
export const taxGuard = moneyPageGuard((wallet) => wallet.showTax());
