import { expect, test } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import type { CustomPageEntry } from '#/pages/model/customPageContentSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { FoldedParlays } from './FoldedParlays';

const answerWith = (type: string) => () => ({
  promise: Promise.resolve({
    bettingOpportunities: [{ type, bettingOpportunityId: 'one', selections: [], placedCount: 7 }],
  }),
  cancelToken: { cancel: () => undefined },
});

async function open(type: string, eventId?: number, state?: Partial<RootState>) {
  const answer = answerWith(type);
  const { screen, log } = await renderInApp(
    <OnlyScreen>
      <FoldedParlays eventId={eventId} />
    </OnlyScreen>,
    {
      state,
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.BOAPI]: { getBettingOpportunities: answer, getHubOpportunities: answer } },
        runtimeEnv: { getApiKey: () => 'key' },
      },
    },
  );
  return { screen, seen: () => log.mock.calls.map(([name, { eventLabel }]) => [name, eventLabel]) };
}

test('the first bet tells what the section is; a press on its line folds it away', async () => {
  const { screen, seen } = await open('PARLAY');
  const line = screen.getByRole('button', { name: 'Popular Parlay Bets' });
  await expect.element(screen.getByText('7 people placed')).toBeVisible();
  expect(seen()).toEqual([['Parlay Module Viewed', 'popular_parlay']]);
  await line.click();
  await expect.element(screen.getByText('7 people placed')).not.toBeVisible();
  await expect.element(screen.getByRole('link', { name: 'Enter Parlay Hub to view more' })).toBeVisible();
});

test('on a game’s page the section is folded at first', async () => {
  const { screen, seen } = await open('SGP', 5);
  await expect.poll(seen).toEqual([['Sgp Module Viewed', 'event_popular_sgp']]);
  await expect.element(screen.getByText('7 people placed')).not.toBeInTheDocument();
  await screen.getByRole('button', { name: 'Popular Same Game Parlay Bets' }).click();
  await expect.element(screen.getByText('7 people placed')).toBeVisible();
});

test('the home page’s document may fold it at first', async () => {
  const { cache } = rootReducer(undefined, { type: 'start' });
  const homepage = {
    initialCouponExpandedStates: { POPULAR_PARLAY: false },
  } as Partial<CustomPageEntry> as CustomPageEntry;
  const { screen } = await open('PARLAY', undefined, { cache: { ...cache, customPageContent: { homepage } } });
  await expect.element(screen.getByRole('button', { name: 'Popular Parlay Bets', expanded: false })).toBeVisible();
});
