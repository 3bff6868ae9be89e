/*
 * Measures the drawn layout in a real browser page, since whether a text is cut off depends on its
 * true width.
 */
import { page } from 'vitest/browser';
import { afterEach, expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { GameAndTime } from './GameAndTime';

// Other tests count on this size of the page.
afterEach(() => page.viewport(390, 844));

const game = 'Louisiana Lafayette Ragin Cajuns @ Oklahoma City Thunder';

test.each([
  [390, 'at the end of its row'],
  [320, 'below the game'],
])('on a phone %i wide a long game can be read whole, with its time %s', async (width, place) => {
  await page.viewport(width, 844);
  const { screen } = await renderInApp(
    <div style={{ paddingInline: '51px 16px' }}>
      <GameAndTime isLive={false} game={game} gameColor="copy" time="Thu, Dec 24, 10:45 AM ET" />
    </div>,
  );
  const text = screen.getByText(game).element();
  // A text cut by its line limit is taller inside than its box; the 1 allows for rounding.
  expect(text.scrollHeight).toBeLessThanOrEqual(text.clientHeight + 1);
  const { top } = screen.getByText(/10:45/).element().getBoundingClientRect();
  expect(top >= text.getBoundingClientRect().bottom).toBe(place === 'below the game');
});
