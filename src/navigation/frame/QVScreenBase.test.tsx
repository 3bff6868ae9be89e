import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { Product } from '#/config/environment/product';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer } from '#/app/store/rootReducer';
import { useCoveredEnd } from './coveredEnd';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from './QVScreenBase';

const start = rootReducer(undefined, { type: 'start' });
const withSelection = { ...start, betslip: { ...start.betslip, selectionCount: 1 } };
const check = geolocationActions.locationInProgress({ product: Product.SB, renewal: false });
const pass = geolocationActions.locationPassed({ product: Product.SB, jwt: 'token' });

afterEach(() => void vi.useRealTimers());

test('a screen is its header above its body, on the ground that the frame says', async () => {
  const { screen } = await renderInApp(
    <QVScreenBase isTransparent backgroundColor="content" containerStyle={{ backgroundColor: 'error' }} testID="frame">
      <QVScreenBaseBody>
        <Text>body</Text>
      </QVScreenBaseBody>
      <Text>stray</Text>
      <QVScreenBaseBody>
        <Text>second body</Text>
      </QVScreenBaseBody>
      <QVScreenBaseHeader>
        <Text>header</Text>
      </QVScreenBaseHeader>
    </QVScreenBase>,
    { state: start },
  );
  const frame = screen.getByTestId('frame').element();
  expect(frame.textContent).toBe('headerbody');
  expect(getComputedStyle(frame).backgroundColor).toBe('rgba(255, 255, 255, 0)');
});

test('a ground that the app shines through lies there once', async () => {
  const { screen } = await renderInApp(
    <QVScreenBase backgroundColor="textHighlightOverlay" testID="frame">
      <QVScreenBaseBody>
        <Text>body</Text>
      </QVScreenBaseBody>
    </QVScreenBase>,
  );
  const frame = screen.getByTestId('frame').element();
  const { backgroundColor } = getComputedStyle(frame);
  const parts = [...frame.querySelectorAll('*')];
  expect(parts.filter((part) => getComputedStyle(part).backgroundColor === backgroundColor)).toEqual([]);
});

test('with a bet in the making, the badge tells of a location check and for a moment of its success', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { screen, store } = await renderInApp(<QVScreenBase />, { state: withSelection });
  const isShown = (text: string) => screen.getByText(text).element().closest('[aria-hidden="true"]') === null;

  store.dispatch(check);
  await vi.waitFor(() => expect(isShown('Verifying location…')).toBe(true));
  store.dispatch(pass);
  await vi.waitFor(() => expect(isShown('Location verified')).toBe(true));
  vi.advanceTimersByTime(2900);
  store.dispatch(check);
  await vi.waitFor(() => expect(isShown('Verifying location…')).toBe(true));
  vi.advanceTimersByTime(2900);
  expect(isShown('Verifying location…')).toBe(true);

  store.dispatch(pass);
  await vi.waitFor(() => expect(isShown('Location verified')).toBe(true));
  vi.advanceTimersByTime(3000);
  await vi.waitFor(() => expect(isShown('Location verified')).toBe(false));
});

test('the badge stands above what lies over the end of the screen', async () => {
  function Footer() {
    useCoveredEnd(120);
    return null;
  }
  const draw = async (body: ReactNode) => {
    const { screen } = await renderInApp(
      <QVScreenBase testID="frame">
        <QVScreenBaseBody>{body}</QVScreenBaseBody>
      </QVScreenBase>,
      { state: withSelection },
    );
    const bottomOf = (element: Element) => element.getBoundingClientRect().bottom;
    const distance =
      bottomOf(screen.getByTestId('frame').element()) - bottomOf(screen.getByText('Verifying location…').element());
    await screen.unmount();
    return distance;
  };
  expect((await draw(<Footer />)) - (await draw(null))).toBe(120);
});

test.each([
  ['the sportsbook without a bet in the making', start, false],
  [
    'the sportsbook with a choice in the bet builder',
    {
      ...start,
      obp: { ...start.obp, storeKey: 'global', selectedChoices: { global: ['1'] } },
    },
    true,
  ],
  ['the casino', { ...start, appState: { ...start.appState, currentProduct: Product.CASINO } }, true],
])('%s: location checks are shown: %s', async (_place, state, isShown) => {
  const { screen } = await renderInApp(<QVScreenBase />, { state });
  expect(screen.getByText('Verifying location…').query() !== null).toBe(isShown);
});
