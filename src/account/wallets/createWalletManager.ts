import { isIOSDevice } from '#/config/platform/platformChecks';
import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions } from '#/navigation/model/alertSlice';
import type { AppStore } from '#/store/storeTypes';
import { getAppDomain } from '../bridge/appDomain';
import type { WalletManager } from '../model/managerTypes';
import { betslipChangeDialog } from './betslipChangeDialog';
import { BetslipChangesToAccept, getBetslipChangesToAccept, getPendingBet, type PendingBet } from './pendingBet';
import { Wallet, type WalletContract } from './wallet';
import { walletActions } from '../model/walletsSlice';

interface Surroundings {
  store: AppStore;
  region: string;
  wallet?: WalletContract;
}

/** iOS first has to take the wallet's page away; Android shows the app at once. */
const followUpDelayInMs = isIOSDevice ? 500 : 0;

/** The customer's money: the shell's pages for it, opened for the product that the customer is in. */
export function createWalletManager({ store, region, wallet = Wallet }: Surroundings): WalletManager {
  const appDomain = () => getAppDomain(region, store);

  /**
   * Decides on the betslip as it is by now: it may have changed since the top-up. A selection that is open again brings back
   * the amounts that have rested with it, and nobody has pressed for these.
   */
  function continueBet(pendingBet: PendingBet, wanted: string, betNowSource: string, betKey: unknown) {
    const state = store.getState();
    const hasOtherBets = pendingBet.getWagersKey(state, betNowSource, betKey) !== wanted;
    // Who has paid in too little for their bets knows it.
    if (!hasOtherBets && pendingBet.getMissingFunds(state, betNowSource, betKey) > 0) return;
    const change =
      getBetslipChangesToAccept(state, betNowSource, betKey) ??
      (hasOtherBets ? BetslipChangesToAccept.OTHER_BETS : undefined);
    store.dispatch(
      change
        ? alertActions.showAlert(betslipChangeDialog(change))
        : pendingBet.placeBet(betNowSource, betKey, { isDepositReload: true }),
    );
  }

  return {
    deposit: () => wallet.depositFundsAsync(appDomain()),
    withdraw: () => wallet.withdrawFundsAsync(appDomain()),
    async topUpFunds(topUpAmount, balanceRequired, betNowSource, betKey) {
      const customer = getUserId(store.getState());
      // On the wallet's own page one customer may log out and another one in.
      const isOver = () => getUserId(store.getState()) !== customer;
      const pendingBet = getPendingBet();
      const wanted = betNowSource ? pendingBet?.getWagersKey(store.getState(), betNowSource, betKey) : undefined;
      const newBalance = await wallet.topUpFundsAsync(topUpAmount, balanceRequired, appDomain());
      if (!newBalance || isOver()) return;
      store.dispatch(walletActions.setSportsbookPlayableBalance(newBalance));
      if (!pendingBet || !betNowSource || wanted === undefined) return;
      setTimeout(() => !isOver() && continueBet(pendingBet, wanted, betNowSource, betKey), followUpDelayInMs);
    },
    showAccountHome: () => wallet.showAccountHomeAsync(appDomain()),
    showAccountActivity: () => wallet.showActivityAsync(appDomain()),
    showTransactions: () => wallet.showTransactionsAsync(appDomain()),
    showTax: () => wallet.showTaxAsync(appDomain()),
    getBalances: () => wallet.getBalancesAsync(),
  };
}
