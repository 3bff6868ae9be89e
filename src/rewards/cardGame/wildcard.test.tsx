import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { rootReducer } from '#/app/store/rootReducer';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { renderInApp } from '#/testing/renderInApp';
import WildcardScreen from './WildcardScreen';

const { account } = rootReducer(undefined, { type: 'start' });
const cards = [1, 2, 3].map((id) => ({ id, order: id }));
const played: WildcardGameState = { cards, rewardsGiven: [{ type: 'BONUS_BET', description: 'Five', balance: 5 }] };

function openGame(
  game: WildcardGameState,
  pick: (cardId: number) => Promise<WildcardGameState>,
  loginStatus: 'LOGGED_IN' | 'LOGGED_OUT' = 'LOGGED_IN',
) {
  const cancelToken = { cancel: vi.fn() };
  const PAPI = {
    getWildcardGameState: { fetch: () => ({ promise: Promise.resolve(game), cancelToken }) },
    wildcardPerformAction: {
      fetch: (cardId: number) => ({ promise: withTimeLimit({ promise: pick(cardId) }), cancelToken }),
    },
  };
  return renderInApp(<WildcardScreen />, {
    state: { account: { ...account, loginStatus } },
    dependencies: { methods: { PAPI }, featureFlags: { get: () => true } },
  });
}

test('a card that is picked stays picked while its answer is lost, and turns once the reward is known', async () => {
  const pick = vi.fn().mockRejectedValueOnce(new Error('lost')).mockResolvedValue(played);
  const { screen } = await openGame({ cards, rewardsGiven: [] }, pick);
  await screen.getByRole('button', { name: 'Card 2' }).click();
  await expect.element(screen.getByText('You’ve won a $5 Bonus Bet')).toBeVisible();
  expect(pick.mock.calls).toEqual([[2], [2]]);
});

test('a pick that nobody answers ends the game after a while; a late answer turns the card all the same', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  const game: WildcardGameState = { cards, rewardsGiven: [] };
  const { screen } = await openGame(game, () => new Promise(() => undefined));
  await screen.getByRole('button', { name: 'Card 2' }).click();
  await vi.advanceTimersByTimeAsync(31_000);
  await expect.element(screen.getByRole('button', { name: 'Close game' })).toBeVisible();
  Object.assign(game, played);
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
  await expect.element(screen.getByText('You’ve won a $5 Bonus Bet')).toBeVisible();
});

test('a game that has been played opens with its reward', async () => {
  const pick = vi.fn();
  const { screen, log } = await openGame(played, pick);
  await expect.element(screen.getByText('You’ve won a $5 Bonus Bet')).toBeVisible();
  expect(pick).not.toHaveBeenCalled();
  const won = log.mock.calls.filter(([name]) => name === EventNames.WILD_CARD_OPT_IN_SUCCESSFUL);
  expect(won).toEqual([[expect.anything(), expect.objectContaining({ rewardType: 'BONUS_BET', rewardName: 'Five' })]]);
});

test('a pick that the service refuses ends the game at once, with the reason', async () => {
  const pick = vi.fn().mockRejectedValue({ status: 409, data: { code: 'OVER' } });
  const { screen, log } = await openGame({ cards, rewardsGiven: [] }, pick);
  await screen.getByRole('button', { name: 'Card 2' }).click();
  await expect.element(screen.getByRole('button', { name: 'Close game' })).toBeVisible();
  expect(pick).toHaveBeenCalledOnce();
  expect(log).toHaveBeenLastCalledWith(
    EventNames.WILD_CARD_OPT_IN_FAILED,
    expect.objectContaining({ optionPosition: '2', errorReason: 'API Error [409]: {"code":"OVER"}' }),
  );
});

test('who has no account is led away, and counts as somebody who came', async () => {
  const { log, navigate } = await openGame({ cards }, vi.fn(), 'LOGGED_OUT');
  await expect.poll(() => navigate.mock.lastCall?.[0]).toBe('home');
  expect(log.mock.calls.map(([name]) => name)).toContain(EventNames.WILD_CARD_MODAL_OPENED);
});
