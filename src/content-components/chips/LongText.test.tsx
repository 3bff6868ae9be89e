/*
 * Imported for its effect alone, and first, so that it runs before the modules below are loaded.
 */
import '#/testing/largeTexts';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { LongText } from './LongText';

// The first text fits its two lines and serves as the measure for the second, which changes.
test('only a text that was cut can be opened, however large the texts are', async () => {
  const open = vi.fn();
  const draw = (text: string) => (
    <View style={{ width: 300 }}>
      {['Two lines of the largest texts are still no more than two.', text].map((shown, index) => (
        <LongText
          key={index}
          text={shown}
          numberOfLines={2}
          onClick={open}
          iconProps={{ srcType: 'component', src: <Text>more</Text> }}
        />
      ))}
    </View>
  );
  const screen = await render(draw('Overtime counts. '.repeat(30)));
  await expect.element(screen.getByText('more')).toBeVisible();
  // The locator fails on more than one match, so this also proves that the fitting text is no
  // button.
  await screen.getByRole('button').click();
  expect(open).toHaveBeenCalledOnce();
  const heightOf = (text: RegExp) => screen.getByText(text).element().getBoundingClientRect().height;
  expect(heightOf(/Overtime/)).toBe(heightOf(/Two lines/));

  // The new text gets a fresh measurement, which drops the earlier cut.
  await screen.rerender(draw('Overtime counts.'));
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
});
