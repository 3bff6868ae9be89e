/*
 * Checks where the quick-action panel comes to rest and how much room it leaves the content,
 * mostly by measuring laid-out boxes. The panels are 80 high and the frames, where there is one,
 * 300, so the expected edges follow by subtraction. Whether a panel shows depends on the betslip
 * state that a test sets up or dispatches. Heights are measured and slides take time, so the tests
 * wait for the final position. The table at the end calls `getBottomPadding` without rendering.
 */
import { Text, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { SecondPressGuard } from '#/design-system/layers/SecondPressGuard';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer } from '#/app/store/rootReducer';
import { playKeyboard } from '#/testing/playKeyboard';
import { BodyInset } from '../frame/BodyInset';
import { QVScreenBase, QVScreenBaseBody } from '../frame/QVScreenBase';
import { getBottomPadding, QuickActionWrapper } from './QuickActionWrapper';

const { appState, betslip } = rootReducer(undefined, { type: 'start' });

test('a screen ends above the panel, and at its edge without one', async () => {
  const wrapper = (hidden: boolean) => (
    <View style={{ height: 300 }}>
      <QuickActionWrapper
        variant="screen"
        hidden={hidden}
        mainContent={<Text style={{ flex: 1 }}>content</Text>}
        bottomContent={<Text style={{ height: 80 }}>panel</Text>}
      />
    </View>
  );
  // With the panel shown the content keeps 300 - 80 = 220. Full-screen video or `hidden` takes the
  // panel away and gives back all 300. In the third row one selection is enough to show it,
  // whatever the mode.
  for (const [hidden, quickActionMode, height, eventPageFullscreenVideoVisible] of [
    [false, 'FAST_BET', 220],
    [false, 'FAST_BET', 300, true],
    // Nothing is built there yet: the panel is still the betslip's.
    [false, 'OBP_FAST_BET', 220],
    [true, 'FAST_BET', 300],
  ] as const) {
    const { screen } = await renderInApp(wrapper(hidden), {
      state: {
        appState: { ...appState, uiConfig: { hideTabBar: false, eventPageFullscreenVideoVisible } },
        betslip: { ...betslip, selectionCount: 1, quickActionMode },
      },
    });
    // The first render has no panel height yet and so no padding; the content shrinks once the
    // panel has reported its layout.
    await vi.waitFor(() => expect(screen.getByText('content').element().getBoundingClientRect().height).toBe(height));
    await screen.unmount();
  }
});

test('a panel that slides in takes no press meant for what it covers, and then the next one', async () => {
  // Only time-outs stand still, among them the one that ends the panel's guard against early
  // presses. The slide itself goes on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const onPress = vi.fn();
  const { screen, store } = await renderInApp(
    <SecondPressGuard>
      <QuickActionWrapper
        variant="screen"
        mainContent={<Text>content</Text>}
        bottomContent={
          <Touchable accessibilityRole="button" height={80} onInteraction={onPress}>
            <Text>Betslip</Text>
          </Touchable>
        }
      />
    </SecondPressGuard>,
  );
  const runner = { marketId: '1.1', selectionId: 7 };
  // The selection has to come after the first render: a panel that is shown from the start is
  // ready at once and would take the first press.
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  const button = screen.getByText('Betslip');
  await expect.element(button).toBeInViewport({ ratio: 1 });
  // Without `force` the click would wait until nothing lies over the button, and the guard would
  // never be put to the test.
  const press = () => button.click({ force: true });
  await press();
  expect(onPress).not.toHaveBeenCalled();
  // Has to outlast the slide's duration plus the 300 ms of `REACTION` in `SlidingPanel`.
  await vi.advanceTimersByTimeAsync(400);
  await press();
  expect(onPress).toHaveBeenCalledOnce();
});

test('what the frame says of the location stands above the panel', async () => {
  const { screen, store } = await renderInApp(
    <View style={{ height: 300 }}>
      <QVScreenBase>
        <QVScreenBaseBody>
          <QuickActionWrapper
            variant="screen"
            mainContent={<Text>content</Text>}
            bottomContent={<Text style={{ height: 80 }}>panel</Text>}
          />
        </QVScreenBaseBody>
      </QVScreenBase>
    </View>,
    { state: { betslip: { ...betslip, selectionCount: 1 } } },
  );
  store.dispatch(geolocationActions.locationInProgress({ product: 'SB', renewal: false }));
  const badge = screen.getByText('Verifying location…').element();
  // The wrapper reports the 80 it covers to the frame, whose free part then ends at 300 - 80 =
  // 220.
  await expect.poll(() => badge.getBoundingClientRect().bottom).toBeLessThan(220);
});

test('the betslip’s panel stands above the keyboard that writes in it, and not above another’s', async () => {
  const openKeyboard = playKeyboard();
  // At rest the panel ends at 300 - 50 = 250. While its wager has the focus it is lifted by the
  // keyboard less inset and bar, 200 - 20 - 50 = 130, and ends at 120.
  for (const [isFocused, bottom] of [
    [true, 120],
    [false, 250],
  ] as const) {
    const id = '1-2';
    const selection = { id, legs: [], entryValue: { WAGER: { isFocused }, TO_WIN: {} } };
    const selections = { [id]: selection } as unknown as typeof betslip.selections;
    const { screen } = await renderInApp(
      <View style={{ height: 300 }}>
        <BodyInset value={20}>
          <QuickActionWrapper
            variant="screen"
            bottom={50}
            mainContent={<Text>content</Text>}
            bottomContent={<Text style={{ height: 80 }}>panel</Text>}
          />
        </BodyInset>
      </View>,
      { state: { betslip: { ...betslip, selectionCount: 1, selections } } },
    );
    await openKeyboard(200);
    const edge = () => Math.round(screen.getByText('panel').element().getBoundingClientRect().bottom);
    await expect.poll(edge).toBe(bottom);
    await screen.unmount();
  }
});

// With the keyboard open the padding is 80 + 300 - 20 = 360: the inset comes off because the
// keyboard's height already spans it. A missing inset counts as 0, which gives 380. With no
// keyboard, or one that is not to be counted, the base of 80 stays and the inset plays no part.
test.each([
  [true, true, 300, 80, 20, 0],
  [false, true, 300, 80, 20, 360],
  [false, true, 300, 80, undefined, 380],
  [false, true, 0, 80, 20, 80],
  [false, false, 300, 80, 20, 80],
] as const)('off %s, keyboard %s of %s, base %s, inset %s: %s', (off, withKeyboard, keyboard, base, inset, padding) => {
  expect(getBottomPadding(off, withKeyboard, keyboard, base, inset)).toBe(padding);
});
