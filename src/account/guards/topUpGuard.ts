import { DeveloperEvents } from '#/analytics/catalogue/eventNames';
import type { PageRecord } from '#/navigation/routes/pageRecord';

/** A bet without enough funds sends its top-up request here: the wallet's own page opens, no screen of the app. */
export const topUpGuard: PageRecord['canActivate'] =
  (_router, { walletManager, analytics }) =>
  ({ params }) => {
    const { balanceRequired, topUpAmount, betNowSource, betKey } = params;
    if (!balanceRequired || !topUpAmount || !betNowSource) return true;
    walletManager
      .topUpFunds(Number(topUpAmount), Number(balanceRequired), String(betNowSource), betKey)
      .catch((error: unknown) => analytics.logDev(DeveloperEvents.TOP_UP_FAILED, { message: String(error) }));
    return false;
  };
