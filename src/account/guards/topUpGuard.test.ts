import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import type { InnerRouter, RouterState } from '#/navigation/router/routerTypes';
import type { PendingBet } from '../wallets/pendingBet';
import { topUpGuard } from './topUpGuard';

test.each([
  ['that lacks funds is placed with them', 5, [[5, 20, 'main_betslip', undefined]], []],
  ['that lacks none waits for its customer’s press', 0, [], [[RouteNames.DEPOSIT]]],
])('a bet %s', (_what, missingFunds, topUps, pages) => {
  const topUpFunds = vi.fn(async () => undefined);
  const navigate = vi.fn();
  handInParts({ pendingBet: { getMissingFunds: () => missingFunds } as unknown as PendingBet });
  const dependencies = { walletManager: { topUpFunds }, store: { getState: () => ({}) } } as unknown as Dependencies;
  const params = { topUpAmount: 5, balanceRequired: 20, betNowSource: 'main_betslip' };
  const guard = topUpGuard?.({ navigate } as unknown as InnerRouter, dependencies);
  expect(guard?.({ params } as unknown as RouterState, undefined, () => undefined)).toBe(false);
  expect([topUpFunds.mock.calls, navigate.mock.calls]).toEqual([topUps, pages]);
});
