import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { LongText } from './LongText';

test('only a text that was cut can be opened', async () => {
  const open = vi.fn();
  const draw = (text: string) => (
    <View style={{ width: 300 }}>
      <LongText
        text={text}
        numberOfLines={2}
        onClick={open}
        iconProps={{ srcType: 'component', src: <Text>more</Text> }}
      />
    </View>
  );
  const screen = await render(draw('Overtime counts. '.repeat(30)));
  await screen.getByRole('button').click();
  expect(open).toHaveBeenCalledOnce();
  await expect.element(screen.getByText('more')).toBeVisible();
  expect(
    screen
      .getByText(/Overtime/)
      .element()
      .getBoundingClientRect().height,
  ).toBe(32);

  await screen.rerender(draw('Overtime counts.'));
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
});
