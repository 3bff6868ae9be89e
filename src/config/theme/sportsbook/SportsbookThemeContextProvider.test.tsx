/*
 * Runs the theme provider in a browser with a fake storage, fake cookies and a device scheme set
 * by the test. A small consumer shows the current mode and offers the three switches;
 * openPreferences mounts it and returns what a test needs to press and inspect. The tests follow a
 * choice from the start or a press through to the text on screen, the stored value, the callback
 * and the page's cookie and head.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Appearance, Text } from 'react-native';
import { render } from 'vitest-browser-react';
import type { AppStorage } from '#/config/storage/storageTypes';
import { availableThemes } from './availableThemes';
import { SportsbookThemeContextProvider } from './SportsbookThemeContextProvider';
import { SportsbookThemeMode } from './SportsbookThemeMode';
import { useSportsbookTheme } from './useSportsbookTheme';
import { useStyleTheme } from './useStyleTheme';

const { LIGHT, DARK } = SportsbookThemeMode;
/**
 * The provider also sets the cookie on mounting, so the test looks at the last call, not at the
 * number of calls.
 */
const cookies = { set: vi.fn() };

/** Storage that holds the theme alone. */
function storageWith(theme: string) {
  // An object rather than a text, so that a test sees what the provider writes later. The empty
  // text stands for no choice.
  const stored = { theme };
  const storage = {
    getItem: () => stored.theme,
    setItem: (_key: string, value: string) => (stored.theme = value),
    remove: () => (stored.theme = ''),
  } as unknown as AppStorage;
  return { stored, storage };
}

/**
 * Shows the mode together with whether it is pinned, so one expectation covers both.
 */
function ThemePreferences({ onChange }: { onChange(mode: string): void }) {
  const { isSystemDefaultSet, toggleSystemDefault, updateTheme } = useSportsbookTheme();
  const theme = useStyleTheme();
  return (
    <>
      <Text testID="mode">{`${theme.type} ${isSystemDefaultSet ? 'as the device' : 'pinned'}`}</Text>
      <Text onPress={() => updateTheme(LIGHT, onChange)}>Light</Text>
      <Text onPress={() => updateTheme(DARK, onChange)}>Dark</Text>
      <Text onPress={() => toggleSystemDefault(onChange)}>Device</Text>
    </>
  );
}

async function openPreferences(storedTheme: string, deviceScheme: 'light' | 'dark') {
  // Has to come before rendering, as the provider picks its mode in its first render.
  vi.spyOn(Appearance, 'getColorScheme').mockReturnValue(deviceScheme);
  const { stored, storage } = storageWith(storedTheme);
  const onChange = vi.fn();
  const screen = await render(
    <SportsbookThemeContextProvider cookies={cookies} storage={storage}>
      <ThemePreferences onChange={onChange} />
    </SportsbookThemeContextProvider>,
  );
  return {
    stored,
    onChange,
    mode: screen.getByTestId('mode'),
    // Without the exact match "Device" would also find the text "LIGHT as the device".
    press: (name: string) => screen.getByText(name, { exact: true }).click(),
  };
}

afterEach(() => vi.restoreAllMocks());

// The lower-case "dark" is no mode: it is dropped and the device's mode shown. It still counts as
// pinned, because the provider looks at the storage before dropping it.
test.each([
  { stored: '', device: 'dark', shown: 'DARK as the device', left: '' },
  { stored: DARK, device: 'light', shown: 'DARK pinned', left: DARK },
  { stored: 'dark', device: 'light', shown: 'LIGHT pinned', left: '' },
] as const)('starts with "$stored" stored on a $device device as $shown', async ({ stored, device, shown, left }) => {
  const preferences = await openPreferences(stored, device);
  await expect.element(preferences.mode).toHaveTextContent(shown);
  expect(preferences.stored.theme).toBe(left);
});

test('follows the choice of a mode at once and keeps it', async () => {
  const { mode, onChange, press, stored } = await openPreferences('', 'light');
  // Light is already on show, so this pins it without telling the callback.
  await press('Light');
  await expect.element(mode).toHaveTextContent('LIGHT pinned');
  expect(onChange).not.toHaveBeenCalled();

  await press('Dark');
  await expect.element(mode).toHaveTextContent('DARK pinned');
  expect(onChange).toHaveBeenCalledExactlyOnceWith(DARK);
  expect(stored.theme).toBe(DARK);

  // A web page keeps the mode for the server and paints what lies behind the app.
  expect(cookies.set).toHaveBeenLastCalledWith(location.origin, 'theme', DARK, location.hostname, '/');
  const { backgroundColors } = availableThemes.DARK.theme;
  expect(document.head.innerHTML).toContain(backgroundColors.screen);
});

test('follows the device again, and pins what is on show when that ends', async () => {
  // The spy records the provider's listener, which the test then calls in place of the device.
  const listen = vi.spyOn(Appearance, 'addChangeListener');
  const { mode, onChange, press, stored } = await openPreferences(DARK, 'light');
  await press('Device');
  await expect.element(mode).toHaveTextContent('LIGHT as the device');
  expect(onChange).toHaveBeenCalledExactlyOnceWith(LIGHT);
  expect(stored.theme).toBe('');
  for (const colorScheme of ['dark', 'light'] as const) {
    // Changed before the listener runs, since that asks for the device's mode again and ignores
    // the event's own value.
    vi.mocked(Appearance.getColorScheme).mockReturnValue(colorScheme);
    listen.mock.lastCall?.[0]({ colorScheme });
    await expect.element(mode).toHaveTextContent(`${colorScheme.toUpperCase()} as the device`);
  }

  // Pins the mode on show. The callback still has its one call from the first press: changes by
  // the device aren't reported to it.
  await press('Device');
  await expect.element(mode).toHaveTextContent('LIGHT pinned');
  expect(onChange).toHaveBeenCalledOnce();
  expect(stored.theme).toBe(LIGHT);
});
