import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { handInParts } from '#/config/dependencies/appPart';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { appStateActions } from '#/navigation/model/appStateSlice';
import type { WalletNativeModule } from '#/shell/coreModules/walletModule';
import { createAppStore } from '#/app/store/createAppStore';
import { accountActions } from '../model/accountSlice';
import { createWalletManager } from './createWalletManager';
import type { BetslipChangesToAccept } from './pendingBet';
import { walletFactory } from './wallet';
import { walletActions } from '../model/walletsSlice';

function open(newBalance: number, missingFunds = 0, change?: BetslipChangesToAccept) {
  const topUpFundsAsync = vi.fn(async () => newBalance);
  const depositFundsAsync = vi.fn(async () => undefined);
  const dependencies = { storage: createTestStorage(), featureFlags: createTestFlags() } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'CT', 'US', {}, null);
  const wallet = { type: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance: 5 };
  store.dispatch(walletActions.setWallets({ coreAccountWallets: { SPORTSBOOK_PLAYABLE: wallet }, xSellWallets: {} }));
  const placeBet = vi.fn(() => ({ type: 'test/placeBet' }));
  handInParts({
    pendingBet: {
      getMissingFunds: () => missingFunds,
      // What is pressed for, and what is there once the funds are.
      getWagersKey: vi.fn(() => (change === 'OTHER_BETS' ? '$10 and $40' : '$10')).mockReturnValueOnce('$10'),
      getBetsHaveChangesToAccept: () => change === 'PRICE_CHANGE',
      hasAnyLineMoved: () => change === 'LINE_CHANGE',
      getHasLostReward: () => change === 'REWARD_LOST',
      placeBet,
    },
  });
  const manager = createWalletManager({
    store,
    region: 'CT',
    wallet: walletFactory({ topUpFundsAsync, depositFundsAsync } as unknown as WalletNativeModule),
  });
  const getBalance = () => store.getState().wallets.collection.coreAccountWallets.SPORTSBOOK_PLAYABLE?.balance;
  return { store, manager, placeBet, depositFundsAsync, getBalance };
}

test.each([
  ['nothing added', 0, 0, undefined, { balance: 5, placements: 0, dialogs: [] }],
  ['still too little', 20, 3, undefined, { balance: 20, placements: 0, dialogs: [] }],
  ['enough', 30, 0, undefined, { balance: 30, placements: 1, dialogs: [] }],
  ['a new price', 30, 0, 'PRICE_CHANGE', { balance: 30, placements: 0, dialogs: ['Got it'] }],
  ['a new line', 30, 0, 'LINE_CHANGE', { balance: 30, placements: 0, dialogs: ['Okay'] }],
  ['a reward that ended meanwhile', 30, 0, 'REWARD_LOST', { balance: 30, placements: 0, dialogs: ['Okay'] }],
  ['a bet that has come back with its wager', 30, 0, 'OTHER_BETS', { balance: 30, placements: 0, dialogs: ['Okay'] }],
  ['too little for what has come back, too', 30, 10, 'OTHER_BETS', { balance: 30, placements: 0, dialogs: ['Okay'] }],
] as const)('a top-up with %s', async (_name, newBalance, missingFunds, change, expected) => {
  const { store, manager, placeBet, getBalance } = open(newBalance, missingFunds, change);
  await manager.topUpFunds(25, 30, 'FAST_BET', 'key');
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect({
    balance: getBalance(),
    placements: placeBet.mock.calls.length,
    dialogs: store.getState().alert.dialogQueue.flatMap(({ buttons = [] }) => buttons.map(({ text }) => text)),
  }).toEqual(expected);
  if (expected.placements) expect(placeBet).toHaveBeenCalledWith('FAST_BET', 'key', { isDepositReload: true });
});

test('a top-up that no bet waits for places none', async () => {
  const { manager, placeBet, getBalance } = open(30);
  await manager.topUpFunds(25, 30);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect([getBalance(), placeBet.mock.calls.length]).toEqual([30, 0]);
});

test('a top-up that another customer comes back from places no bet', async () => {
  const { store, manager, placeBet, getBalance } = open(30);
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  const isDone = manager.topUpFunds(25, 30, 'FAST_BET', 'key');
  store.dispatch(accountActions.setUserDetails({ userId: 'bob' }));
  await isDone;
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect([getBalance(), placeBet.mock.calls.length]).toEqual([5, 0]);
});

test("the shell's pages open for the product of the moment; only the casino has a brand", async () => {
  const { store, manager, depositFundsAsync } = open(0);
  await manager.deposit();
  expect(depositFundsAsync).toHaveBeenLastCalledWith({ product: 'sportsbook', region: 'CT' });
  store.dispatch(appStateActions.setCurrentProduct('CASINO'));
  await manager.deposit();
  expect(depositFundsAsync).toHaveBeenLastCalledWith({ product: 'casino', region: 'CT', brand: 'ashkaro' });
});
