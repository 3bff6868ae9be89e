/*
 * Presses a pill in a bar that is wider than its page and checks selection, analytics and
 * scrolling together. The page holds the selected id, as PillBar only reports a press and waits
 * for the new prop. The screen parameter is also tested alone for the case without a route.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { Column } from '../../sportsbook/layout/Column';
import { PillBar, setAnalyticsScreenParam } from './PillBar';

const sports = ['All', 'Football', 'Basketball', 'Baseball', 'Ice Hockey', 'Tennis', 'Golf', 'Boxing', 'Darts'];
const pills = sports.map((title) => ({ id: title.toLowerCase(), title }));

test('a pill is selected, logged once and scrolled into view', async () => {
  const log = vi.fn();
  const setScreenParams = vi.fn();
  const Page = () => {
    const [selectedId, setSelectedId] = useState('all');
    return (
      <Column width={390}>
        <PillBar pills={pills} selectedId={selectedId} onSelect={setSelectedId} />
      </Column>
    );
  };
  // The stubbed router gives the route id that must come back as the third argument of
  // setScreenParams.
  const { screen } = await renderInApp(<Page />, {
    dependencies: { analytics: { log, setScreenParams }, router: { idForCurrentRoute: () => 'home-1' } },
  });
  const baseball = screen.getByRole('menuitem', { name: 'Baseball' });
  await baseball.click();
  await expect.element(baseball).toHaveAttribute('aria-current', 'true');
  // Scrolling follows in an effect and may take time, so the position is polled; the pill's middle
  // must come within 40 pixels of the window's middle.
  await expect
    .poll(() => {
      const { left, right } = baseball.element().getBoundingClientRect();
      return Math.abs((left + right) / 2 - window.innerWidth / 2) < 40;
    })
    .toBe(true);
  // A press on the pill that is already selected must add neither a log entry nor a parameter.
  await baseball.click();
  expect(log.mock.calls).toEqual([
    ['Pill Selected', { eventCategory: 'sportsbook', eventLabel: 'Baseball', module: 'pills' }],
  ]);
  expect(setScreenParams.mock.calls).toEqual([['couponPillActive', 'Baseball', 'home-1']]);
});

test('without a route no screen parameter is set', () => {
  const setScreenParams = vi.fn();
  setAnalyticsScreenParam({ setScreenParams }, 'couponPillActive', 'Golf', undefined);
  expect(setScreenParams).not.toHaveBeenCalled();
});
