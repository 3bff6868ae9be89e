import '#/shell/testAndroidShell';
import { Keyboard } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { Link } from './Link';

/** A keyboard that is up, and goes when the test says so. */
function openKeyboard() {
  const listeners = new Set<() => void>();
  vi.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  vi.spyOn(Keyboard, 'addListener').mockImplementation((_name, listener) => {
    listeners.add(listener as () => void);
    return { remove: () => listeners.delete(listener as () => void) } as never;
  });
  return { hide: () => [...listeners].forEach((listener) => listener()) };
}

test.each([
  ['once', true, 1],
  ['not at all when the link has gone', false, 0],
])('an Android keyboard goes before the link opens: %s', async (_case, isStillThere, times) => {
  const keyboard = openKeyboard();
  const { screen, navigate } = await renderInApp(
    <Link route="search" dismissKeyboardBeforeNavigateOnAndroid>
      <Text>Search</Text>
    </Link>,
  );
  await screen.getByText('Search').click();
  expect(navigate).not.toHaveBeenCalled();
  if (!isStillThere) await screen.unmount();
  keyboard.hide();
  keyboard.hide();
  expect(navigate).toHaveBeenCalledTimes(times);
});
