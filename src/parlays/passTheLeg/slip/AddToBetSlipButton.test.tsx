import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';
import { renderInApp } from '#/testing/renderInApp';
import { passTheLegActions } from '../../model/passTheLegSlice';
import { AddToBetSlipButton } from './AddToBetSlipButton';

const legOf = (displayName: string, ...marketIds: string[]) => ({
  id: displayName,
  parts: marketIds.map((marketId) => ({ marketId, selectionId: 7 })),
  contributedBy: { displayName },
});
const sharedBet: SharedBet = { id: 'g', legs: [legOf('Ann', '1'), legOf('Bob', '2', '3'), legOf('Cat', '4')] };

test('a group build is added with all parts of its legs', async () => {
  const getMarkets = vi.fn((_marketIds: string[]) => ({
    promise: Promise.reject(new Error('down')),
    cancelToken: { cancel: () => undefined },
  }));
  const { screen } = await renderInApp(<AddToBetSlipButton sharedBet={sharedBet} />, {
    dependencies: { methods: { [HostType.MGA]: { getMarkets: { fetch: getMarkets } } } },
  });
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  await expect.poll(() => getMarkets.mock.calls.map(([marketIds]) => marketIds)).toEqual([['1', '2', '3', '4']]);
});

test('it waits for a leg that the customer is taking off', async () => {
  const { screen, store } = await renderInApp(<AddToBetSlipButton sharedBet={sharedBet} />);
  const operation = { collabBetSlipId: 'g', marketSelectionId: '1-7' };
  store.dispatch(passTheLegActions.setPendingOperation({ ...operation, isPending: true }));
  const button = screen.getByRole('button', { name: /Add to betslip/ });
  await expect.element(button).toBeDisabled();
  store.dispatch(passTheLegActions.setPendingOperation({ ...operation, isPending: false }));
  await expect.element(button).toBeEnabled();
});
