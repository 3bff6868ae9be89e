import { useEffect, useEffectEvent } from 'react';
import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useTransfer } from './useTransfer';

const start = rootReducer(undefined, { type: 'start' });

/** A customer who wants to leave as soon as they arrive, and presses twice. */
async function comeAndGo(msInto: number, msOutOf: number) {
  const steps: string[] = [];
  function Place() {
    const { banner, leave } = useTransfer({
      onLeave: () => steps.push('leaves'),
      onBannerComplete: () => steps.push('complete'),
    });
    const text = banner?.footerBody;
    useEffect(() => void (text && steps.push(text)), [text]);
    const press = useEffectEvent(leave);
    useEffect(() => {
      press();
      const timer = setTimeout(() => press());
      return () => clearTimeout(timer);
    }, []);
    return null;
  }
  const transfer = {
    into: { holdForMs: msInto, footerBody: 'to the casino' },
    outOf: { holdForMs: msOutOf, footerBody: 'to the sportsbook' },
  };
  const states = { PA: { code: 'PA', name: 'Pennsylvania', version: '2', crossSell: { casino: { transfer } } } };
  const closeScreen = vi.fn();
  const { screen } = await renderInApp(
    <OnlyScreen>
      <Place />
    </OnlyScreen>,
    {
      state: { static: { ...start.static, states }, session: { ...start.session, sportsbookRegion: 'PA' } },
      dependencies: { router: { closeScreen } },
    },
  );
  return { steps, closeScreen, screen };
}

test.each([
  [20, 20, ['to the casino', 'leaves', 'to the sportsbook', 'complete']],
  [0, 20, ['leaves', 'to the sportsbook', 'complete']],
])('after %i ms on the way in and %i on the way out the screen closes once', async (msInto, msOutOf, expected) => {
  const { steps, closeScreen } = await comeAndGo(msInto, msOutOf);
  await vi.waitFor(() => expect(closeScreen).toHaveBeenCalled());
  expect(steps).toEqual(expected);
  expect(closeScreen).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/^screen-/));
});

test('without a banner on the way out the screen closes at once', async () => {
  const { steps, closeScreen } = await comeAndGo(60_000, 0);
  expect(steps.slice(0, 2)).toEqual(['to the casino', 'leaves']);
  expect(closeScreen).toHaveBeenCalledWith(expect.stringMatching(/^screen-/));
});

test('who has left by another way isn’t taken back once more', async () => {
  const { closeScreen, screen } = await comeAndGo(0, 400);
  await screen.unmount();
  await new Promise((resolve) => setTimeout(resolve, 450));
  expect(closeScreen).not.toHaveBeenCalled();
});
