import type { AppStore } from '#/store/storeTypes';
import { getAppDomain } from '../bridge/appDomain';
import type { WalletManager } from '../managerTypes';
import { Wallet, type WalletContract } from './wallet';
import { walletActions } from './walletsSlice';

interface Surroundings {
  store: AppStore;
  region: string;
  wallet?: WalletContract;
}

/** The customer's money: the shell's pages for it, opened for the product that the customer is in. */
export function createWalletManager({ store, region, wallet = Wallet }: Surroundings): WalletManager {
  const appDomain = () => getAppDomain(region, store);
  return {
    deposit: () => wallet.depositFundsAsync(appDomain()),
    withdraw: () => wallet.withdrawFundsAsync(appDomain()),
    async topUpFunds(topUpAmount, balanceRequired) {
      const newBalance = await wallet.topUpFundsAsync(topUpAmount, balanceRequired, appDomain());
      if (newBalance) store.dispatch(walletActions.setSportsbookPlayableBalance(newBalance));
    },
    showAccountHome: () => wallet.showAccountHomeAsync(appDomain()),
    showAccountActivity: () => wallet.showActivityAsync(appDomain()),
    showTransactions: () => wallet.showTransactionsAsync(appDomain()),
    showTax: () => wallet.showTaxAsync(appDomain()),
    getBalances: () => wallet.getBalancesAsync(),
  };
}
