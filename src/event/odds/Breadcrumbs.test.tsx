import '#/testing/withPages';
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { processEventTypes } from '#/store/static/eventTypes';
import { renderInApp } from '#/testing/renderInApp';
import { Breadcrumbs } from './Breadcrumbs';

const initial = rootReducer(undefined, { type: 'start' });
const state = {
  ...initial,
  static: {
    ...initial.static,
    eventTypes: processEventTypes({
      6: { eventTypeId: 6, name: 'Boxing' },
      7522: { eventTypeId: 7522, name: 'Basketball' },
    }),
  },
  cache: {
    ...initial.cache,
    cmsContent: {
      ...initial.cache.cmsContent,
      competitions: {
        1: { competitionId: 1, name: 'NBA', eventTypeId: 7522 },
        2: { competitionId: 2, name: 'Boxing', eventTypeId: 6 },
      },
      events: {
        11: { eventId: 11, name: 'Boston v Denver', competitionId: 1, eventTypeId: 7522 },
        12: { eventId: 12, name: 'A v B', competitionId: 2, eventTypeId: 6 },
      },
    },
  },
};

test.each([
  [{ eventTypeId: 7522, competitionId: 1, eventId: 11, isDefaultTab: true }, 'Basketball/NBA Odds/Match Odds'],
  [{ eventTypeId: 7522, competitionId: 1, eventId: 11, isDefaultTab: false }, 'Basketball/NBA Odds/Match Odds/Props'],
  [{ eventTypeId: 6, competitionId: 2, eventId: 12, isDefaultTab: true }, 'Boxing/Match Odds'],
  [{ competitionId: 1, eventId: 11, isDefaultTab: true }, ''],
])('the trail of %j is "%s"', async (props, trail) => {
  const { screen } = await renderInApp(<Breadcrumbs {...props} eventTitle="Match" currentTab="Props" />, { state });
  expect(screen.container.textContent).toBe(trail);
});

test('a competition with a page of its own is linked to it', async () => {
  const { screen, navigate } = await renderInApp(
    <Breadcrumbs eventTypeId={7522} competitionId={1} eventId={11} eventTitle="Match" isDefaultTab />,
    { state },
  );
  await screen.getByRole('link', { name: 'NBA Odds' }).click();
  expect(navigate.mock.lastCall?.slice(0, 2)).toMatchObject(['navigation', { customPageId: 'nba' }]);
  expect(screen.getByRole('link', { name: 'Basketball' }).element().getAttribute('rel')).toBe('nofollow');
  expect(screen.getByRole('link', { name: 'Match Odds' }).element().getAttribute('aria-current')).toBe('page');
});
