import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { CasinoGate } from './CasinoGate';

const start = rootReducer(undefined, { type: 'start' });
const lobby = 'https://casino.quorvel.example/';
const game = 'https://launcher.casino.quorvel.example/dice';

test.each([
  [lobby, {}, [lobby]],
  [lobby, { quicklaunch: game }, [game]],
  [undefined, {}, []],
])('from the casino at %s, a browser with %o goes to %o', async (webLink, params, expected) => {
  const states = { PA: { code: 'PA', name: 'Pennsylvania', version: '2', crossSell: { casino: { webLink } } } };
  const closeScreen = vi.fn();
  const { store, screen } = await renderInApp(
    <OnlyScreen params={params}>
      <CasinoGate>The shell’s own view</CasinoGate>
    </OnlyScreen>,
    {
      state: {
        static: { ...start.static, dataLoading: false, states },
        session: { ...start.session, sportsbookRegion: 'PA' },
      },
      dependencies: { router: { closeScreen } },
    },
  );
  await expect.element(screen.getByText('Page not found')).toBeVisible();
  const links = store.getState().alert.dialogQueue.map(({ dialogData }) => dialogData);
  expect(links).toMatchObject(expected.map((address) => ({ casinoSettings: { webLink: address } })));
  // The way back leads past it.
  expect(closeScreen).toHaveBeenCalledTimes(expected.length);
});
