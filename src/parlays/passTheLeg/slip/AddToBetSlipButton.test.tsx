import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { AddToBetSlipButton } from './AddToBetSlipButton';

const groupOf = (...marketIds: string[]): SharedBet => ({
  id: 'g',
  legs: marketIds.map((marketId, index) => ({
    id: marketId,
    parts: [{ marketId, selectionId: 7 }],
    contributedBy: { displayName: index === 0 ? 'Ann' : 'Bob' },
  })),
});

test.each([
  ['as its friends have it by now', groupOf('1', '2', '4'), [['1', '2', '4']]],
  ['not while it lacks legs by now', groupOf('1', '2'), []],
])('a group build is added %s', async (_name, current, asked) => {
  const cancelToken = { cancel: () => undefined };
  const getMarkets = vi.fn((_marketIds: string[]) => ({ promise: Promise.reject(new Error('down')), cancelToken }));
  const getSharedBet = vi.fn(() => ({ promise: Promise.resolve(current), cancelToken }));
  const { screen } = await renderInApp(
    <OnlyScreen>
      <AddToBetSlipButton sharedBet={groupOf('1', '2', '3')} />
    </OnlyScreen>,
    {
      dependencies: {
        methods: {
          [HostType.SBS]: { getSharedBet: { fetch: getSharedBet } },
          [HostType.MGA]: { getMarkets: { fetch: getMarkets } },
        },
      },
    },
  );
  const button = screen.getByRole('button', { name: /Add to betslip/ });
  await button.click();
  await expect.poll(() => getSharedBet.mock.calls.length).toBe(1);
  await expect.element(button).toBeEnabled();
  expect(getMarkets.mock.calls.map(([marketIds]) => marketIds)).toEqual(asked);
});
