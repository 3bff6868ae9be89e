import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import { renderInApp } from '#/testing/renderInApp';
import WildcardScreen from './WildcardScreen';

const { account } = rootReducer(undefined, { type: 'start' });
const cards = [1, 2, 3].map((id) => ({ id, order: id }));
const played: WildcardGameState = { cards, rewardsGiven: [{ type: 'BONUS_BET', description: 'Five', balance: 5 }] };

function openGame(game: WildcardGameState, pick: (cardId: number) => Promise<WildcardGameState>) {
  const cancelToken = { cancel: vi.fn() };
  const PAPI = {
    getWildcardGameState: { fetch: () => ({ promise: Promise.resolve(game), cancelToken }) },
    wildcardPerformAction: { fetch: (cardId: number) => ({ promise: pick(cardId), cancelToken }) },
  };
  return renderInApp(<WildcardScreen />, {
    state: { account: { ...account, loginStatus: 'LOGGED_IN' } },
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

test('a game that has been played opens with its reward', async () => {
  const pick = vi.fn();
  const { screen } = await openGame(played, pick);
  await expect.element(screen.getByText('You’ve won a $5 Bonus Bet')).toBeVisible();
  expect(pick).not.toHaveBeenCalled();
});
