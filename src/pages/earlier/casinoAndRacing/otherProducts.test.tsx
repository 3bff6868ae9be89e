/*
 * Tests the two tabs that list something other than games, racing and live casino, through their
 * rendered text and links. Both use the same helper, which renders a tab against a fake service,
 * and differ only in the content they feed it.
 */
import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { SupportedLinkTypes } from '#/store/static/linkTypes';
import { renderInApp } from '#/testing/renderInApp';
import { LiveCasinoContent } from './LiveCasinoContent';
import { RacingContent } from './RacingContent';

const renderTab = (tab: React.ReactElement, answer: () => Promise<unknown>) => {
  // The answer is a function and not a promise, so each request gets a fresh one.
  const getInPlayContent = { fetch: vi.fn(() => ({ promise: answer(), cancelToken: { cancel: vi.fn() } })) };
  return renderInApp(tab, {
    dependencies: {
      methods: { [HostType.SB_API]: { getInPlayContent } },
      runtimeEnv: { getApiKey: () => 'key' },
      featureFlags: createTestFlags({}),
    },
  });
};

/**
 * Wraps the items in a single card, the shape in which the service delivers a tab's content.
 */
const cardsOf = (content: readonly object[]) => async () => ({ cards: { only: { id: 'only', content } } });

test('a race tells how long it is to its start, and leads into the racing product', async () => {
  const race = {
    trackName: 'USA - Belmont Park',
    country: 'USA',
    postTime: '2025-07-04T15:05:00',
    racePath: 'races/7',
  };
  // The two races fall on either side of the hour: 1 minute is told as a countdown, 75 minutes as
  // a clock time.
  const { screen, log, navigate } = await renderTab(
    <RacingContent />,
    cardsOf([
      { ...race, id: 1, raceNumber: 3, mtp: 1, hasVideo: true },
      { ...race, id: 2, raceNumber: 4, mtp: 75, hasVideo: false },
    ]),
  );
  // The near label must end in the singular MINUTE. The far one ends in 3:05 PM, which is the
  // 15:05 of its post time.
  const [near, far] = [/^Link 1 of 2:, Belmont Park, Race 3, USA.*1 MINUTE$/, /^Link 2 of 2:.*3:05 PM$/];
  await expect.element(screen.getByRole('link', { name: far })).toBeVisible();
  await screen.getByRole('link', { name: near }).click();
  // Only the first two arguments are compared, so whatever else navigate receives doesn't matter.
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual([RouteNames.RACING, { pathExtension: 'races/7' }]);
  expect(log).toHaveBeenCalledWith(EventNames.NAVIGATED_TO, expect.objectContaining({ module: 'live_racing:1' }));
});

test('a table of the live casino names its stakes only when both are known', async () => {
  const table = (id: number, title: string, stake: object) => ({
    id,
    stake,
    linkDetails: { id, linkType: SupportedLinkTypes.IN_APP, linkIdentifier: { options: { title } } },
  });
  // Roulette has both limits and Baccarat only a minimum, so exactly one line of stakes is
  // expected.
  const { screen } = await renderTab(
    <LiveCasinoContent />,
    cardsOf([table(1, 'Roulette', { min: 0.5, max: 5000 }), table(2, 'Baccarat', { min: 1 })]),
  );
  await expect.element(screen.getByText('MIN STAKE $0.50 - MAX STAKE $5,000')).toBeVisible();
  expect(screen.getByText(/MIN STAKE/).elements()).toHaveLength(1);
});
