/*
 * Checks that `useIsLowDisplay` follows the page's height and not the visible part that a keyboard
 * shrinks.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import { useIsLowDisplay } from './displaySize';

test('a keyboard on the screen makes no low display of a computer’s, a smaller window does, also while one writes', async () => {
  await page.viewport(1366, 768);
  const Page = () => <input aria-label={useIsLowDisplay() ? 'low' : 'high'} />;
  const { screen } = await renderInApp(<Page />);
  const field = screen.getByRole('textbox');
  await field.click();
  // Shrinks only the visual viewport, as a keyboard does; the document keeps its 768.
  const seen = vi.spyOn(visualViewport as VisualViewport, 'height', 'get').mockReturnValue(468);
  visualViewport?.dispatchEvent(new Event('resize'));
  await expect.element(field).toHaveAccessibleName('high');
  seen.mockRestore();
  // Now the document itself is 468 high: below 500 and less than the width, so low.
  await page.viewport(1366, 468);
  await expect.element(field).toHaveAccessibleName('low');
});
