import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import { useIsLowDisplay } from './displaySize';

/** As a browser tells of a keyboard on the screen, or of its window's new size. */
function seeOf(height: number) {
  Object.defineProperty(visualViewport, 'height', { value: height, configurable: true });
  visualViewport?.dispatchEvent(new Event('resize'));
}

test('a keyboard on the screen makes no low display of a computer’s, a smaller window does', async () => {
  await page.viewport(1366, 768);
  const Page = () => <input aria-label={useIsLowDisplay() ? 'low' : 'high'} />;
  const { screen } = await renderInApp(<Page />);
  const field = screen.getByRole('textbox');
  await field.click();
  seeOf(468);
  await expect.element(field).toHaveAccessibleName('high');
  seeOf(768);
  (field.element() as HTMLElement).blur();
  seeOf(468);
  await expect.element(field).toHaveAccessibleName('low');
});
