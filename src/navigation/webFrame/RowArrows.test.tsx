/*
 * Hovers a real row in a browser and counts the arrows drawn over it, polling because they come
 * and go after a render.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import { RowArrows } from './RowArrows.web';

test('a mouse moves a row that goes on beyond its edges, and finds no arrow where it ends', async () => {
  const { screen } = await renderInApp(
    <>
      <div data-testid="row" style={{ width: 300, height: 80, overflowX: 'auto', scrollbarWidth: 'none' }}>
        <div style={{ width: 500, height: 80 }} />
      </div>
      <div data-testid="below" style={{ width: 300, height: 80 }} />
      <RowArrows />
    </>,
  );
  const row = screen.getByTestId('row');
  const countArrows = () => document.querySelectorAll('[data-row-arrow]').length;
  await row.hover();
  await expect.poll(countArrows).toBe(1);
  await page.elementLocator(document.querySelector('[data-row-arrow] > *') as Element).click();
  // 500 of content in a row of 300 leaves 200 to scroll, so one click reaches the end.
  await expect.poll(() => row.element().scrollLeft).toBe(200);
  // Still one arrow, now the one leading back: there is none at the end.
  await expect.poll(countArrows).toBe(1);
  await screen.getByTestId('below').hover();
  await expect.poll(countArrows).toBe(0);
});
