/*
 * Tests the odds button in both of its forms, drawn by the app and drawn by the shell, through one
 * helper that wraps it in a theme. Most tests render once and then rerender with other props, as a
 * list does when it reuses a button or a price moves. The shell's view is replaced by a pressable
 * stub, registered before the button's module is imported. The press handler is shared, so a test
 * that counts its calls clears it first.
 */
import { NativeModules, Pressable } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import type { OddsButtonDescription, OddsButtonProps } from './oddsButtonSchema';

/**
 * Sends a `target` along with the ids, as a platform event would, so that the last test can show
 * it being dropped.
 */
const shellButton = vi.fn(({ onPress }: { onPress?: (event: object) => void }) => (
  <Pressable
    testID="shell"
    onPress={() => onPress?.({ nativeEvent: { selectionId: '42', marketId: '734.1', target: 7 } })}
    style={{ height: 44 }}
  />
));
// The shell's views are looked up when the modules that wrap them load.
NativeModules.NativeViews = { MarketSelectionButton: shellButton };
/**
 * A static import would run before the stub is registered, and the lookup would miss it.
 */
const { OddsButton } = await import('./OddsButton');

const onPress = vi.fn();
const base = { marketId: '734.1', selectionId: 42, variant: 'default', odds: '-110', superText: '+3.5' } as const;
/**
 * Returns the element without rendering it, so the same helper serves `render` and `rerender`.
 */
const draw = (props: Partial<OddsButtonProps> & OddsButtonDescription) => (
  <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
    <OddsButton {...base} onPress={onPress} {...props} />
  </ComponentThemeProvider>
);

test('takes presses until it locks, and locks in its place', async () => {
  onPress.mockClear();
  const screen = await render(draw({}));
  // The locator searches anew at each use, so every later step also checks that the name is still
  // the same, locked or not.
  const button = screen.getByRole('button', { name: 'Label: +3.5, Odds: -110' });
  const getBox = () => button.element().getBoundingClientRect();
  const open = getBox();
  expect([open.width, open.height]).toEqual([60, 44]);
  await button.click();
  expect(onPress).toHaveBeenCalledOnce();

  await screen.rerender(draw({ variant: 'active' }));
  await expect.element(button).toHaveAttribute('aria-pressed', 'true');

  await screen.rerender(draw({ variant: 'disabled' }));
  await expect.element(button).toBeDisabled();
  // The texts are gone, yet the button is still found by its name: the label now sits on the
  // frame.
  expect(button.element().textContent).toBe('');
  // Locking must not shift the buttons around it, so position and size are compared, not just the
  // size.
  expect(getBox()).toEqual(open);
});

test('says whose price it is, also after its list has given it to another selection', async () => {
  const screen = await render(draw({ description: 'Badgers, Moneyline' }));
  const button = screen.getByRole('button', { name: 'Label: +3.5, Odds: -110' });
  await expect.element(button).toHaveAttribute('aria-description', 'Badgers, Moneyline');
  await screen.rerender(draw({ selectionId: 43 }));
  // The new props bring no description, and the old one must not linger on a reused button.
  await expect.element(button).not.toHaveAttribute('aria-description');
});

test('a press is for the selection that the finger came down on, whatever its list shows there by now', async () => {
  const other = vi.fn();
  const screen = await render(draw({}));
  onPress.mockClear();
  const button = screen.getByRole('button').element();
  const send = (type: string) => button.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons: 1 }));
  send('mousedown');
  // Gives the press time to begin before the list swaps the selection under the finger.
  await new Promise((resolve) => setTimeout(resolve, 100));
  // Selection and handler change together, so a press that went by the latest props would land in
  // `other`.
  await screen.rerender(draw({ selectionId: 43, onPress: other }));
  ['mouseup', 'click'].forEach(send);
  await expect.poll(() => onPress.mock.calls.length).toBe(1);
  expect(other).not.toHaveBeenCalled();
});

test('shows which way its price moved, for some seconds', async () => {
  // Only the timeouts are faked, so the test moves the mark's time forward by hand.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const screen = await render(draw({ oddsChange: 'Increase' }));
  const up = screen.getByTestId('oddsMovementIncrease');
  const down = screen.getByTestId('oddsMovementDecrease');
  // A first price has nothing to be compared with, so it gets no mark even though it arrives with
  // 'Increase'.
  await expect.element(up).not.toBeInTheDocument();

  await screen.rerender(draw({ odds: '-105', oddsChange: 'Increase' }));
  await expect.element(up).toHaveStyle({ opacity: '1' });
  vi.advanceTimersByTime(4000);
  // A second rise starts the time anew: 8000 ms after the first mark but 4000 after this one it
  // still shows, and at 5600 it has faded.
  await screen.rerender(draw({ odds: '+100', oddsChange: 'Increase' }));
  vi.advanceTimersByTime(4000);
  await expect.element(up).toHaveStyle({ opacity: '1' });
  vi.advanceTimersByTime(1600);
  await expect.element(up).toHaveStyle({ opacity: '0' });

  // What else changes leaves the mark alone.
  await screen.rerender(draw({ odds: '+100', oddsChange: 'Increase', variant: 'active' }));
  // Only the variant changed, so the faded mark must not come back.
  await expect.element(up).toHaveStyle({ opacity: '0' });
  await screen.rerender(draw({ odds: '-115', oddsChange: 'Decrease' }));
  await expect.element(down).toHaveStyle({ opacity: '1' });
  await screen.rerender(draw({ odds: '-120', oddsChange: 'Decrease', excludeOddsChangeIndicator: true }));
  await expect.element(down).not.toBeInTheDocument();
  vi.useRealTimers();
});

// 'Over 1000.5' has eleven letters, so a button 60 wide leaves it floor(54 / (11 × 0.48)) = size
// 10. A text wider than its box would show as a larger `scrollWidth`.
test.each(['+100000', '1001.00', '-110'])('%s fits', async (odds) => {
  const screen = await render(draw({ odds, superText: 'Over 1000.5' }));
  for (const text of [odds, 'Over 1000.5']) {
    const element = screen.getByText(text).element();
    expect(element.scrollWidth).toBeLessThanOrEqual(element.clientWidth);
  }
});

test('the shell may draw it; a press there tells the selection', async () => {
  onPress.mockClear();
  const screen = await render(draw({ useNativeRendering: true, variant: 'active', buttonWidth: 'full' }));
  expect(shellButton.mock.lastCall?.[0]).toMatchObject({ selected: true, isLocked: false, useFullWidth: true });
  await screen.getByTestId('shell').click();
  // An exact match: the event's `target` must not reach the handler.
  expect(onPress.mock.calls).toEqual([[{ selectionId: '42', marketId: '734.1' }]]);
});
