/*
 * Moves a runner's line in the store and waits for the title that is drawn.
 */
import { expect, test } from 'vitest';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { RunnerTitle } from './RunnerTitle';

test('a line that moves twice at once comes up as it is last', async () => {
  const { screen, store } = await renderInApp(<RunnerTitle marketId="1.1" selectionId={7} />);
  const move = (handicap: number) =>
    openMarkets(store, marketOf('1.1', { selectionId: 7, runnerName: 'Bears', handicap }));
  move(-3.5);
  await expect.element(screen.getByText('Bears -3.5')).toBeVisible();
  // No wait between these two: -4.5 arrives while -3.5 is still fading out, so the pending change
  // to -4 must be dropped.
  move(-4);
  move(-4.5);
  await expect.element(screen.getByText('Bears -4.5')).toBeVisible();
});
