/*
 * Checks the reports of a quick-launched game through a component that does nothing but call the
 * hook. The route before the screen, its parameters and the location errors are set from outside,
 * and the logged events are compared in full.
 */
import { expect, test } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { goTo } from '#/testing/goTo';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useQuickLaunchLog } from './useQuickLaunchLog';

function Game() {
  useQuickLaunchLog();
  return null;
}

/**
 * The log has to carry the decoded name 'Dice Parade' and the `ganId` 7 as `gameId`; the missing
 * provider becomes empty text.
 */
const quicklaunch = 'https://launcher.casino.quorvel.example/dice?gameName=Dice%20Parade&ganId=7';
const game = { component: 'sportsbook', gameName: 'Dice Parade', gameId: '7', providerName: '' };
const flow = { eventCategory: 'casino_game_flow', ...game };

// Coming from the bet placement overrules the 'live_now' of the route; from elsewhere that module
// stays.
test.each([
  ['bet-placement', { module: 'ql_bet_receipt', eventLabel: 'quick_launch_module' }],
  ['live', { module: 'live_now', eventLabel: '' }],
])('a game that is started from %s is reported, and why it can’t be played', async (from, source) => {
  goTo('casino-ql-game', {}, { from });
  const { log, store } = await renderInApp(
    <OnlyScreen params={{ quicklaunch, analyticsModule: 'live_now' }}>
      <Game />
    </OnlyScreen>,
  );
  expect(log.mock.calls).toEqual([['Casino Ql Entry Point Selected', { ...flow, isDataDog: true, ...source }]]);
  store.dispatch(
    geolocationActions.locationErrored({
      product: 'CASINO',
      errors: [
        { type: 'rejection', retry: true, title: 'Outside' },
        { type: 'failure', retry: true, failure: { type: 'GENERIC' } },
      ],
    }),
  );
  await expect.poll(() => log.mock.calls.length).toBe(2);
  // The first error has a title and gives 'Outside', the second has none and gives its type, hence
  // 'Outside|failure'. The module is 'live_now' again, as the receipt counts for the first event
  // alone.
  expect(log.mock.lastCall).toEqual([
    'Casino Ql Transfer Geo Failed',
    { ...flow, isDataDog: true, errorReason: 'Outside|failure', module: 'live_now', eventLabel: '' },
  ]);
});
