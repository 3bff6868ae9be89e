import { Pressable, Text } from 'react-native';
import { beforeAll, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { pressLinksWithEnter } from './pressLinksWithEnter';

beforeAll(pressLinksWithEnter);

test.each([
  ['without an address', {}],
  ['with one', { href: '#there' }],
])('Enter presses a link %s once', async (_case, address) => {
  const onPress = vi.fn();
  await render(
    <Pressable role="link" {...address} onPress={onPress}>
      <Text>Search</Text>
    </Pressable>,
  );
  await userEvent.keyboard('{Tab}{Enter}');
  expect(onPress).toHaveBeenCalledOnce();
});
