/*
 * Runs the sheets in a real browser page and checks them from the owner's side: opening and
 * closing, place, height limit and room for the keyboard. Most tests draw a host with a sheet,
 * call present() through the ref and poll the page, since sheets come and go with an animation.
 * Back presses, safe areas and the keyboard are played by helpers.
 */
import '#/shell/testAndroidShell';
import { createRef, type ReactNode } from 'react';
import { BackHandler, Text } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { WindowPart } from '#/design-system/sportsbook/display/displaySize';
import { playKeyboard } from '#/testing/playKeyboard';
import { type BottomSheetHandle, QVBottomSheetModal, QVBottomSheetModalProvider, QVMaxHeightBottomSheetModal } from '.';
import { KeyboardAvoidingSpacer } from './KeyboardAvoidingSpacer';
import { SheetBackdrop } from './SheetBackdrop';
import { type SheetMaxHeight, useBottomSheetMaxHeight } from './QVMaxHeightBottomSheetModal';

// Puts the real BackHandler back, so that no test meets the listeners of another.
afterEach(() => vi.restoreAllMocks());

/**
 * Replaces the system's back button by a set that the test can look into. Removing a subscription
 * takes its listener out, so the set's size shows whether any was left behind.
 */
function listenForBack() {
  const listeners = new Set<() => boolean | null | undefined>();
  vi.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    listeners.add(listener as () => boolean);
    return { remove: () => void listeners.delete(listener as () => boolean) };
  });
  // Only the listener added last is called, as the newest comes first on a phone, too.
  return { listeners, pressBack: () => [...listeners].at(-1)?.() };
}

/**
 * Insets of a phone with a status bar of 40 and a system bar of 24, on which the numbers expected
 * below rest.
 */
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 40, right: 0, bottom: 24, left: 0 }}>{children}</SafeAreaInsetsContext>
);

test('a sheet opens again after its owner has dismissed it twice; back closes it; the screen behind is out of reach', async () => {
  const { listeners, pressBack } = listenForBack();
  const handle = createRef<BottomSheetHandle>();
  // Dismisses again from within the callback, as owners do. The hook has marked the sheet as gone
  // by then, so this doesn't reach the library.
  const onDismiss = vi.fn(() => handle.current?.dismiss());
  const screen = await render(
    <QVBottomSheetModalProvider>
      <Text>Behind</Text>
      <QVBottomSheetModal bottomSheetModalRef={handle} backdropComponent={SheetBackdrop} onDismiss={onDismiss}>
        <Text>Balance</Text>
      </QVBottomSheetModal>
    </QVBottomSheetModalProvider>,
  );
  // Dismissed before it was ever opened: the first present() in the loop must still work.
  handle.current?.dismiss();
  const isBehindOutOfReach = () => Boolean(screen.getByText('Behind').element().closest('[inert]'));
  // The same sheet is opened three times and left another way each time, so a dismissal that
  // lingered would spoil the next round.
  for (const leave of [() => handle.current?.dismiss(), () => handle.current?.close(), pressBack]) {
    onDismiss.mockClear();
    handle.current?.present();
    await expect.element(screen.getByText('Balance')).toBeInTheDocument();
    await expect.poll(isBehindOutOfReach).toBe(true);
    // Longer than the opening animation of 250 ms, so that the sheet is left once it has come to
    // rest.
    await new Promise((resolve) => setTimeout(resolve, 600));
    leave();
    await expect.poll(() => screen.getByText('Balance').elements(), { timeout: 3000 }).toHaveLength(0);
    expect(onDismiss).toHaveBeenCalledTimes(1);
    await expect.poll(isBehindOutOfReach).toBe(false);
  }
  // Each round must have taken its back listener away.
  expect(listeners.size).toBe(0);
});

// The host stands outside the WindowPart, yet the sheet must take its place from the part around
// its owner.
test('in a window that has parts, a sheet rises in the middle of the part that it was opened in', async () => {
  listenForBack();
  const handle = createRef<BottomSheetHandle>();
  const screen = await render(
    <QVBottomSheetModalProvider>
      <WindowPart value={{ left: 90, width: 200 }}>
        <QVBottomSheetModal bottomSheetModalRef={handle}>
          <Text testID="body">Players</Text>
        </QVBottomSheetModal>
      </WindowPart>
    </QVBottomSheetModalProvider>,
  );
  handle.current?.present();
  await expect.poll(() => screen.getByTestId('body').elements()).toHaveLength(1);
  expect(screen.getByTestId('body').element().getBoundingClientRect()).toMatchObject({ left: 90, width: 200 });
});

test('a long body scrolls inside the maximum height', async () => {
  listenForBack();
  const handle = createRef<BottomSheetHandle>();
  const screen = await render(
    <QVBottomSheetModalProvider>
      <QVMaxHeightBottomSheetModal bottomSheetModalRef={handle} maxHeight={300}>
        <Text style={{ height: 1000 }}>Players</Text>
      </QVMaxHeightBottomSheetModal>
    </QVBottomSheetModalProvider>,
  );
  handle.current?.present();
  await expect.poll(() => screen.getByText('Players').elements()).toHaveLength(1);
  // Polled until the sheet has risen. The body of 1000 is far higher than the limit, so the
  // sheet's edge must stop 300 above the bottom of the window.
  await expect
    .poll(() => Math.round(screen.getByText('Players').element().getBoundingClientRect().top), { timeout: 3000 })
    .toBe(844 - 300 + 2); // Below the line at its upper edge.
});

test.each<[SheetMaxHeight | undefined, number | undefined]>([
  ['50%', 402],
  ['50', 402],
  [1000, 804],
  [500, 500],
  ['', undefined],
  [undefined, undefined],
])('on a screen 844 high with a status bar of 40, a maximum of %s is %s', async (maxHeight, expected) => {
  const seen = vi.fn();
  const Probe = () => {
    seen(useBottomSheetMaxHeight(maxHeight));
    return null;
  };
  await render(<Probe />, { wrapper: Phone });
  expect(seen).toHaveBeenLastCalledWith(expected);
});

// The keyboard of 300 less the system bar of 24 and the offset of 20 leaves 256. One of 30 would
// give -14, which is held at 0.
test('the end of the body grows by what the keyboard covers of it, and not where the window ends above it', async () => {
  const show = playKeyboard();
  const draw = (windowHeight: number) => (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width: innerWidth, height: windowHeight }}>
      <KeyboardAvoidingSpacer extraOffset={20} />
    </SafeAreaFrameContext>
  );
  const { container, rerender } = await render(draw(innerHeight), { wrapper: Phone });
  const height = () => (container.firstElementChild as HTMLElement).offsetHeight;
  await show(300);
  await expect.poll(height).toBe(256);
  // The window now ends where the keyboard begins, so nothing of the body is covered.
  await rerender(draw(innerHeight - 300));
  expect(height()).toBe(0);
  await rerender(draw(innerHeight));
  await show(30);
  await expect.poll(height).toBe(0);
});
