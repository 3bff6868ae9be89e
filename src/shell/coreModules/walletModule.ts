import type { WalletBalance } from '#/account/model/managerTypes';
import { nativeModule } from '../bridge/nativeModule';
import type { AppDomain } from './accountModule';

export interface WalletNativeModule {
  initialize(): Promise<void>;
  registerDeepLinks(): Promise<void>;
  depositFundsAsync(domain: AppDomain): Promise<void>;
  withdrawFundsAsync(domain: AppDomain): Promise<void>;
  /** The new playable balance; 0 when the customer added nothing. */
  topUpFundsAsync(topUpAmount: number, balanceRequired: number, domain: AppDomain): Promise<number>;
  getBalancesAsync(): Promise<WalletBalance[] | null>;
  getFreeBetsAsync(): Promise<unknown[]>;
  showAccountHomeAsync(domain: AppDomain): Promise<void>;
  showActivityAsync(domain: AppDomain): Promise<void>;
  showTransactionsAsync(domain: AppDomain): Promise<void>;
  showTaxAsync(domain: AppDomain): Promise<void>;
}

/** The shell's pages and balances of the customer's money. */
export const walletModule = () => nativeModule<WalletNativeModule>('WalletModule');
