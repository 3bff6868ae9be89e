/*
 * Waits for the second line to arrive where the first one stood, which shows that the strip has
 * moved by one line.
 */
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { ScrollingCarousel } from './ScrollingCarousel';

test('the lines take turns', async () => {
  const items = ['football', 'tennis'].map((title, index) => ({ id: index + 1, title }));
  const { screen } = await renderInApp(<ScrollingCarousel items={items} height={24} />, {
    dependencies: { featureFlags: createTestFlags() },
  });
  // The carousel repeats its first line at the end, so "football" is found twice and the upper one
  // has to be picked.
  const topOf = (text: string) => screen.getByText(text).first().element().getBoundingClientRect().top;
  const first = topOf('football');
  // Polled because the move is animated; two points of tolerance allow for fractions.
  await expect.poll(() => Math.abs(topOf('tennis') - first)).toBeLessThan(2);
});
