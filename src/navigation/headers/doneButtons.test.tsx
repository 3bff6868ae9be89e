import { expect, test, vi } from 'vitest';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
import { processEventTypes } from '#/store/static/eventTypes';
import { rootReducer } from '#/app/store/rootReducer';
import { renderInApp } from '#/testing/renderInApp';
import { Breadcrumbs } from './Breadcrumbs';
import { HeaderDoneButton } from './HeaderDoneButton';
import { HeaderDoneButtonDepositTopup } from './HeaderDoneButtonDepositTopup';

test('the done button closes its screen and is easy to hit', async () => {
  const navigation = { pop: vi.fn() };
  const { screen, log } = await renderInApp(
    <>
      <HeaderDoneButton navigation={navigation} />
      <HeaderDoneButtonDepositTopup navigation={navigation} accessibilityLabel="Close deposit" />
    </>,
  );
  const done = screen.getByRole('button', { name: 'Close modal window' });
  expect(done.element().getBoundingClientRect().height).toBeGreaterThanOrEqual(44);
  await done.click();
  await screen.getByRole('button', { name: 'Close deposit' }).click();
  expect(navigation.pop).toHaveBeenCalledTimes(2);
  expect(log).not.toHaveBeenCalled();
});

test('in the search the done button is quiet, whatever colour it was given', async () => {
  const { screen } = await renderInApp(
    <HeaderDoneButton navigation={{ pop: vi.fn() }} screenSource={ModuleNames.SEARCH} textColor="copy" />,
  );
  const { color, fontFamily } = getComputedStyle(screen.getByText('Done').element());
  expect([color, fontFamily]).toEqual(['rgb(6, 99, 112)', 'Inter']);
});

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
