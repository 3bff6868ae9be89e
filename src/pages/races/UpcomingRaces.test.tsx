import { expect, test } from 'vitest';
import { toUpcomingRacesRecords } from '#/services/documents/records/raceRecords';
import { renderInApp } from '#/testing/renderInApp';
import { UpcomingRaces } from './UpcomingRaces';

test('the only race shows its odds on the screen, however long the names of its horses are', async () => {
  const horse = {
    biNumber: 1,
    currentOdds: { numerator: 5, denominator: 2 },
    runners: [{ horseName: 'Silver Lantern '.repeat(9) }],
  };
  const { 1: race } = toUpcomingRacesRecords([{ id: 1, trackName: 'Saratoga', bettingInterests: [horse] }]);
  const { screen } = await renderInApp(
    <div style={{ width: '100vw' }}>
      <UpcomingRaces races={race ? [race] : []} />
    </div>,
  );
  await expect.element(screen.getByText('5/2')).toBeInTheDocument();
  expect(screen.getByText('5/2').element().getBoundingClientRect().right).toBeLessThan(window.innerWidth);
});
