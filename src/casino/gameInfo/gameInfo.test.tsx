import '#/shell/testAndroidShell';
import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { goTo } from '#/testing/goTo';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import type { CasinoGameInfoEvent } from '../bridge/bridgeTypes';
import type { BridgeContainerProps } from '../bridge/createNativeBridgeContainer';
import CasinoGameInfoScreen from './CasinoGameInfoScreen';

const view = vi.fn<(props: BridgeContainerProps<CasinoGameInfoEvent>) => null>(() => null);
const dispatchToNative = vi.fn();
Object.assign(NativeModules, {
  NativeViews: { CasinoGameInfoViewModule: view },
  CasinoGameInfoViewModule: { dispatchToNative },
});
const start = rootReducer(undefined, { type: 'start' });
const states = { PA: { code: 'PA', name: 'Pennsylvania', version: '2', crossSell: { casino: {} } } };
const params = { game: { name: 'Dice Parade', gameIdentifier: 'dice' }, zoneName: 'Table Games' };
const launcher = 'https://launcher.casino.quorvel.example';

async function openGameInfo(from: string, session?: object) {
  goTo('casino-game-info', params, { from });
  const app = await renderInApp(
    <OnlyScreen params={params}>
      <CasinoGameInfoScreen />
    </OnlyScreen>,
    {
      state: {
        static: { ...start.static, dataLoading: false, states },
        session: { ...start.session, sportsbookRegion: 'PA' },
      },
      dependencies: {
        region: 'PA',
        featureFlags: createTestFlags(),
        accountManager: { getSession: async () => session },
      },
    },
  );
  await vi.waitFor(() => expect(view).toHaveBeenCalled());
  const play = (prismicID: string) =>
    view.mock.lastCall?.[0].onDispatchToApp({
      nativeEvent: { type: 'CasinoGameInfo/onLaunchGameWindow', payload: { prismicID } },
    });
  return { ...app, play };
}

test.each([
  ['home', 'dice', undefined, ['casino-ql-game', `${launcher}/dice`], 1],
  ['live', '/dice?gameName=Dice%20Parade', undefined, ['casino-ql-game', `${launcher}/dice?gameName=Dice%20Parade`], 0],
  ['live', 'https://other.example/x', undefined, ['casino-ql-game', 'https://other.example/x'], 0],
  ['casino', 'dice', { token: 'token' }, ['casino-game', `${launcher}/dice`], 0],
  ['casino', 'dice', undefined, undefined, 0],
  ['home', '', undefined, undefined, 0],
])('opened from %s, the game "%s" starts for the session %o: %o', async (from, id, session, expected, reports) => {
  const { play, navigate, log } = await openGameInfo(from, session);
  expect(dispatchToNative).toHaveBeenLastCalledWith({ type: 'CASINO_OPEN_GAME_INFO_VIEW', payload: params });
  play(id);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual(expected && [expected[0], { quicklaunch: expected[1] }]);
  expect(log).toHaveBeenCalledTimes(reports);
});
