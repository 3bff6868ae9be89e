/*
 * Draws a tab in a browser and checks which counts get a badge and when the underline is there.
 */
import type { ComponentProps } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Tab } from './Tab';

const draw = (props: Partial<ComponentProps<typeof Tab>>) => render(<Tab id="nba" label="NBA" {...props} />);

// Zero is a count and shows, while an empty string does not, though Number('') is 0 as well.
test.each([
  [150, '99+'],
  [99, '99'],
  [0, '0'],
  ['12', '12'],
  [undefined, undefined],
  ['', undefined],
  ['many', undefined],
  [-3, undefined],
])('a count of %j shows as %j', async (count, shown) => {
  const screen = await draw({ count });
  // query() gives null where there is no badge, which the optional chaining turns into the
  // expected undefined.
  expect(screen.getByTestId('badge-container').query()?.textContent).toBe(shown);
});

test('only the selected tab is underlined', async () => {
  const screen = await draw({ selected: true });
  const tab = screen.getByRole('tab', { name: 'tab-NBA', selected: true });
  await tab.click();
  const underline = screen.container.querySelector('[aria-hidden]');
  const { width } = tab.element().getBoundingClientRect();
  expect(underline?.getBoundingClientRect()).toMatchObject({ height: 4, width });

  // Leaving selected out falls back to false, so the same tab loses its line.
  await screen.rerender(<Tab id="nba" label="NBA" />);
  expect(screen.container.querySelector('[aria-hidden]')).toBeNull();
});
