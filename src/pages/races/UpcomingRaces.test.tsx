/*
 * Renders the strip of races with a single race and checks two things: a horse without odds shows
 * no price, and a very long horse name doesn't push the price beyond the window's edge.
 */
import { expect, test } from 'vitest';
import { toUpcomingRacesRecords } from '#/services/documents/records/raceRecords';
import { renderInApp } from '#/testing/renderInApp';
import { UpcomingRaces } from './UpcomingRaces';

test('the only race shows the odds that there are, however long the names of its horses', async () => {
  const horse = {
    biNumber: 1,
    currentOdds: { numerator: 5, denominator: 2 },
    runners: [{ horseName: 'Silver Lantern '.repeat(9) }],
  };
  const bettingInterests = [horse, { biNumber: 2, runners: [{ horseName: 'Quiet Ember' }] }];
  const { 1: race } = toUpcomingRacesRecords([{ id: 1, trackName: 'Saratoga', bettingInterests }]);
  const { screen } = await renderInApp(
    <div style={{ width: '100vw' }}>
      <UpcomingRaces races={race ? [race] : []} />
    </div>,
  );
  await expect.element(screen.getByText('5/2')).toBeInTheDocument();
  // The second horse has no currentOdds, so a fallback price drawn for it would make this two.
  expect(screen.getByText(/^\d+\/\d+$/).elements()).toHaveLength(1);
  expect(screen.getByText('5/2').element().getBoundingClientRect().right).toBeLessThan(window.innerWidth);
});
