import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { renderInApp } from '#/testing/renderInApp';
import { RewardAnnotationAddOn } from './RewardAnnotationAddOn';
import { useRewardAnnotationsOfPage, useRewardsSheetController } from './useRewardsSheetController';

const boost = { id: 5, type: 'PROFIT_BOOST', generosity: 25, numberOfTokens: 1 } as const;

function Row({ eventId }: { eventId: number }) {
  const { getRewardAnnotationCopyFromRestrictions } = useRewardAnnotationsOfPage('home');
  const reward = getRewardAnnotationCopyFromRestrictions({ eventIds: [eventId] });
  return reward ? <RewardAnnotationAddOn reward={reward} /> : `Nothing for ${eventId}`;
}

function Sheet({ page }: { page: string }) {
  const { isVisible, combinedRewardsAndXSellWallets: rewards } = useRewardsSheetController(page);
  return <p>{`${page}: ${isVisible ? rewards.map(({ id }) => id).join() : 'closed'}`}</p>;
}

test('a reward stands under the markets that it is for, and opens the sheet of its own page', async () => {
  const state = rootReducer(
    undefined,
    rewardsActions.setRewards({
      rewardTypes: {},
      rewardTokens: { 5: boost },
      rewardRestrictionMappings: { eventTypes: {}, events: { 1: [5] }, competitions: {}, markets: {} },
    }),
  );
  const { screen } = await renderInApp(
    <>
      <Row eventId={1} />
      <Row eventId={2} />
      <Sheet page="home" />
      <Sheet page="live" />
    </>,
    { state, dependencies: { featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByText('Nothing for 2')).toBeVisible();
  await screen.getByRole('button', { name: /25%/ }).click();
  await expect.element(screen.getByText('home: 5')).toBeVisible();
  await expect.element(screen.getByText('live: closed')).toBeVisible();
});
