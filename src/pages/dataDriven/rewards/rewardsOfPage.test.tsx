import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiController } from '../components/DduiController';
import { DduiScreenProvider } from '../screenState/DduiScreenContext';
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

test('a section names the rewards that are for its sport, wherever the document has put it', async () => {
  const rewardRestrictionMappings = { eventTypes: { 1: [5] }, events: {}, competitions: {}, markets: {} };
  const state = rootReducer(
    undefined,
    rewardsActions.setRewards({ rewardTypes: {}, rewardTokens: { 5: boost }, rewardRestrictionMappings }),
  );
  const ofSport = (eventTypeId: number, title: string) => ({
    component: 'FilteredContent',
    restrictionContext: { eventTypeIds: [eventTypeId] },
    content: [{ component: 'ContentHeader', title }, { component: 'RewardHeader' }],
  });
  const { screen } = await renderInApp(
    <OnlyScreen>
      <DduiScreenProvider routeName={RouteNames.HOME}>
        <DduiController
          items={[ofSport(1, 'Soccer'), ofSport(2, 'Tennis')]}
          routeName={RouteNames.HOME}
          dataDrivenUiKey="home"
        />
      </DduiScreenProvider>
    </OnlyScreen>,
    { state, dependencies: { featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByText('Tennis')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: /boost/i })).toBeVisible();
  expect(screen.getByRole('button', { name: /boost/i }).all()).toHaveLength(1);
});
