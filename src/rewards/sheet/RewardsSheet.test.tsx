import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import type { Reward } from '../model/rewardKinds';
import { rewardsActions } from '../model/rewardsSlice';
import { RewardsSheet } from './RewardsSheet';

const conditions = ['Singles', 'Moneyline', 'Football', 'Live', 'Odds of -200', 'Up to $25', 'Only on Sundays'];
const rewards: Reward[] = [
  { id: 5, type: 'PROFIT_BOOST', generosity: 25, numberOfTokens: 1 },
  { id: 6, type: 'NO_SWEAT', numberOfTokens: 1 },
  {
    id: 7,
    type: 'BONUS_BET',
    balance: 10,
    numberOfTokens: 1,
    readableRestrictions: conditions.map((text) => ({ type: 'betType', text })),
  },
];

function Owner({ onClose }: { onClose(): void }) {
  const [isVisible, setIsVisible] = useState(true);
  function close() {
    onClose();
    setIsVisible(false);
  }
  return <RewardsSheet isVisible={isVisible} combinedRewardsAndXSellWallets={rewards} module="test" onClose={close} />;
}

const rewardTokens = Object.fromEntries(rewards.map((reward) => [reward.id, reward]));

async function openSheet() {
  const onClose = vi.fn();
  const state = rootReducer(undefined, rewardsActions.setRewards({ rewardTokens }));
  const { screen } = await renderInApp(<Owner onClose={onClose} />, {
    state,
    dependencies: { featureFlags: createTestFlags() },
  });
  return { screen, onClose };
}

test('how a reward works takes the place of the cards, which come back where they were', async () => {
  const { screen, onClose } = await openSheet();
  const third = screen.getByText('$10', { exact: true });
  await screen.getByRole('button', { name: 'More information' }).nth(2).click();
  await expect.element(screen.getByText('Use a bonus bet in place of your own money.')).toBeVisible();
  await expect.element(third).not.toBeInTheDocument();

  await screen.getByRole('button', { name: 'Got it' }).click();
  await expect.element(third).toBeInViewport();
  expect(onClose).not.toHaveBeenCalled();

  await screen.getByRole('button', { name: 'Close modal window' }).click();
  await expect.element(third).not.toBeInTheDocument();
  expect(onClose).toHaveBeenCalledOnce();
});

test('a card shows six conditions and leads to all of them', async () => {
  const { screen } = await openSheet();
  const [last = ''] = conditions.slice(-1);
  await expect.element(screen.getByText('Up to $25')).toBeInTheDocument();
  expect(screen.getByText(last).query()).toBeNull();
  await screen.getByRole('button', { name: 'See more' }).click();
  await expect.element(screen.getByText(last)).toBeVisible();
});
