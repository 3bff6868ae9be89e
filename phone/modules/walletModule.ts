import type { WalletNativeModule } from '#/shell/coreModules/walletModule';
import type { Account } from './accountModule.ts';
import { reportByApp, type ShellContext } from './shellContext.ts';
import type { SheetPage, SheetValues } from './sheets.ts';

/** How soon the shell hears of money that moves by itself, such as a win. */
const WATCH_PAUSE_IN_MS = 5_000;
/** So long a page waits for the balance that it shows. */
const LONGEST_WAIT_IN_MS = 1_000;

type Movement = 'deposit' | 'withdraw';

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

function readAmount({ amount = '' }: SheetValues): number {
  if (!/^\d{1,6}(\.\d{1,2})?$/.test(amount.trim()) || Number(amount) === 0) {
    throw new Error('Enter an amount in dollars, such as 50 or 25.50.');
  }
  return Number(amount);
}

/** The pages on which the customer's money moves; the money itself lies with the stand-in back-end. */
export function createWalletModule({ server, sheets, emit }: ShellContext, account: Account): WalletNativeModule {
  /** The playable balance after the movement, if any. */
  async function ask(movement: { [Kind in Movement]?: number } = {}): Promise<number> {
    if (!account.token) throw new Error('Log in to see your balance.');
    const answer = await server.post<{ balance: number }>('/stand-in/wallet', { token: account.token, ...movement });
    return answer.balance;
  }

  /** The page opens without it where the network is silent. */
  async function listBalance(): Promise<SheetPage['rows']> {
    const patience = new Promise<undefined>((resolve) => setTimeout(resolve, LONGEST_WAIT_IN_MS));
    const balance = await Promise.race([ask(), patience]);
    return balance === undefined ? [] : [['Balance', dollars.format(balance)]];
  }

  /** The app learns of a win wherever the customer is, and of a session that has run out. */
  function watchBalance() {
    let last: { token: string | undefined; balance: number } | undefined;
    async function look() {
      const { token } = account;
      if (!token) return;
      const balance = await ask();
      if (last?.token === token && last.balance !== balance) emit('core-event', { name: 'wallet-balance-changed' });
      last = { token, balance };
    }
    setInterval(() => void look().catch(() => account.nativeModule.checkValidSession(undefined)), WATCH_PAUSE_IN_MS);
  }

  /** The new balance; 0 when the customer left the page without moving any money. */
  async function move(movement: Movement, title: string, proposed = ''): Promise<number> {
    let newBalance = 0;
    await sheets.open({
      title,
      rows: await listBalance(),
      fields: [{ name: 'amount', label: 'Amount in dollars', kind: 'dollars', value: proposed }],
      actions: [
        {
          label: title,
          run: async (values) => {
            const amount = readAmount(values);
            newBalance = await ask({ [movement]: amount });
            if (movement === 'deposit') reportByApp(emit, 'deposit_success', { depositAmount: amount });
            else reportByApp(emit, 'withdrawal_success', { withdrawalAmount: amount });
            emit('core-event', { name: 'wallet-balance-changed' });
            sheets.close();
          },
        },
      ],
    });
    return newBalance;
  }

  async function show(title: string, text?: string) {
    await sheets.open({
      title,
      text,
      rows: await listBalance(),
      actions: [{ label: 'Done', run: sheets.close }],
    });
  }

  return {
    initialize: async () => watchBalance(),
    registerDeepLinks: async () => undefined,
    depositFundsAsync: async () => void (await move('deposit', 'Deposit')),
    withdrawFundsAsync: async () => void (await move('withdraw', 'Withdraw')),
    topUpFundsAsync: (topUpAmount) => move('deposit', 'Add funds', topUpAmount.toFixed(2)),
    getBalancesAsync: async () => [{ accountType: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance: await ask() }],
    getFreeBetsAsync: async () => [],
    showAccountHomeAsync: () => show('Account'),
    showActivityAsync: () => show('Activity', 'Your bets are under My Bets.'),
    showTransactionsAsync: () => show('Transactions', 'The stand-in back-end keeps no list of transactions.'),
    showTaxAsync: () => show('Tax information', 'There is nothing to declare for play money.'),
  };
}
