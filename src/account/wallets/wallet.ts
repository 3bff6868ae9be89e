import type { AppDomain } from '#/shell/coreModules/accountModule';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { walletModule, type WalletNativeModule } from '#/shell/coreModules/walletModule';

const walletContractKey = 'keys/core/libs/wallet-contract';

/** The customer's money as the shell's wallet module keeps it; a plain browser has no such module. */
export function walletFactory(module: WalletNativeModule | undefined) {
  const wallet = {
    async initialize() {
      try {
        CoreIoC.register(walletContractKey, wallet);
        await module?.initialize();
      } catch (cause) {
        throw new Error('Wallet already initialized and registered. Please only call initialize once.', { cause });
      }
    },
    registerDeepLinks: async () => module?.registerDeepLinks(),
    depositFundsAsync: async (domain: AppDomain) => module?.depositFundsAsync(domain),
    withdrawFundsAsync: async (domain: AppDomain) => module?.withdrawFundsAsync(domain),
    topUpFundsAsync: async (topUpAmount: number, balanceRequired: number, domain: AppDomain) =>
      module?.topUpFundsAsync(topUpAmount, balanceRequired, domain),
    getBalancesAsync: async () => (await module?.getBalancesAsync()) ?? undefined,
    getFreeBetsAsync: async () => module?.getFreeBetsAsync(),
    showAccountHomeAsync: async (domain: AppDomain) => module?.showAccountHomeAsync(domain),
    showActivityAsync: async (domain: AppDomain) => module?.showActivityAsync(domain),
    showTransactionsAsync: async (domain: AppDomain) => module?.showTransactionsAsync(domain),
    showTaxAsync: async (domain: AppDomain) => module?.showTaxAsync(domain),
  };
  return wallet;
}

export type WalletContract = ReturnType<typeof walletFactory>;

/** The one wallet of the process. */
export const Wallet = walletFactory(walletModule());
