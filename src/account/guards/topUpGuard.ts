import { DeveloperEvents } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import type { PageRecord } from '#/navigation/routes/pageRecord';
import { getPendingBet } from '../wallets/pendingBet';

/** A bet without enough funds sends its top-up request here: the wallet's own page opens, no screen of the app. */
export const topUpGuard: PageRecord['canActivate'] =
  (router, { walletManager, analytics, store }) =>
  ({ params }) => {
    const { balanceRequired, topUpAmount, betNowSource, betKey } = params;
    if (!betNowSource) return true;
    const missing = getPendingBet()?.getMissingFunds(store.getState(), String(betNowSource), betKey) ?? 0;
    if (missing <= 0) {
      // A service's page can name any way here. With the money a bet would be placed that nobody has pressed for.
      router.navigate(RouteNames.DEPOSIT);
      return false;
    }
    if (!balanceRequired || !topUpAmount) return true;
    walletManager
      .topUpFunds(Number(topUpAmount), Number(balanceRequired), String(betNowSource), betKey)
      .catch((error: unknown) => analytics.logDev(DeveloperEvents.TOP_UP_FAILED, { message: String(error) }));
    return false;
  };
