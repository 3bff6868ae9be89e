/*
 * Checks what a casino zone does on a sportsbook page: a press navigates and then logs, a game
 * with a modal body opens the modal first, and a zone without playable games draws nothing. The
 * tests share one set of dependencies and read the results from the navigate and log mocks or from
 * the store.
 */
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { getDataDrivenUiStoredState } from '../../../model/dataDrivenUiControllerSlice';
import { CasinoZoneGamesSportsbookWrapper } from './CasinoZoneGamesSportsbookWrapper';

/**
 * The flag has to be on: the wrapper draws nothing without it, and the last test would then pass
 * without testing the items.
 */
const dependencies = {
  region: 'PA',
  runtimeEnv: { target: 'PROD' },
  featureFlags: createTestFlags({ PLIM_ENABLE_CASINO_UM: true }),
};

test('a press on a game opens it, then is reported', async () => {
  const items = [
    { id: 'sevens', ganId: 77, name: 'Sevens', label: 'Hot' },
    { id: 'gem stairs', name: 'Gem Stairs', label: 'NEW' },
  ];
  const { screen, navigate, log } = await renderInApp(
    <CasinoZoneGamesSportsbookWrapper zoneData={{ title: 'Slots', layout: '2_row', items }} />,
    { dependencies },
  );
  // The label NEW is part of the button's accessible name, as "New".
  await screen.getByRole('button', { name: 'Gem Stairs, New' }).click();
  // The id becomes the last part of the path and is encoded, so "gem stairs" turns into
  // gem%20stairs.
  const quicklaunch = 'https://launcher.casino.quorvel.example/gem%20stairs';
  expect(navigate.mock.calls[0]?.slice(0, 2)).toEqual([RouteNames.CASINO_QL_GAME, { quicklaunch }]);
  const place = { module: 'casino_game_zone', zoneLayout: '2_row', zoneName: 'Slots' };
  expect(log.mock.calls).toEqual([
    ['CAS SBK Game Selected', { ...place, gameName: 'Gem Stairs', gameId: '', position: 2 }],
  ]);
  // Vitest numbers calls across all mocks, so the two orders can be compared. If nothing was
  // logged, the fallback 0 makes the check fail.
  expect(navigate.mock.invocationCallOrder[0]).toBeLessThan(log.mock.invocationCallOrder[0] ?? 0);
  // The exact match shows that the label Hot, unlike New, is not part of the name. The reported
  // gameId is the ganId 77 as text, and positions count from 1.
  await screen.getByRole('button', { name: 'Sevens', exact: true }).click();
  expect(log.mock.lastCall?.[1]).toMatchObject({ gameId: '77', position: 1 });
});

test('a game that needs words tells them first, and starts from there', async () => {
  const modalBody = [{ _type: 'block', _key: 'a', children: [] }];
  const zoneData = { layout: '2_row', items: [{ id: 'wheel', name: 'Wheel', modalBody }] } as const;
  const { screen, store, navigate } = await renderInApp(<CasinoZoneGamesSportsbookWrapper zoneData={zoneData} />, {
    dependencies,
  });
  await screen.getByRole('button', { name: 'Wheel' }).click();
  expect(navigate.mock.calls.map(([name]) => name)).toEqual([RouteNames.DDUI_MODAL]);
  const { gridModal } = getDataDrivenUiStoredState(RouteNames.DDUI_MODAL, 'dduiModal')(store.getState()) as {
    gridModal: { modalContent: { title: string; onClick(): void } };
  };
  expect(gridModal.modalContent).toMatchObject({ title: 'Wheel', modalBody });
  // Up to here only the modal has been navigated to. Calling the stored function is what starts
  // the game.
  gridModal.modalContent.onClick();
  expect(navigate.mock.lastCall?.[0]).toBe(RouteNames.CASINO_QL_GAME);
});

// Each inner array is spread into the arguments of the test, hence the extra brackets. The second
// case has a name but no id to launch it by.
test.each([[[]], [[{ name: 'Nowhere to be played' }]]])('a zone with %o shows not even its title', async (items) => {
  const { screen } = await renderInApp(
    <CasinoZoneGamesSportsbookWrapper zoneData={{ title: 'Slots', layout: 'tall', items: items as never }} />,
    { dependencies },
  );
  expect(screen.getByText('Slots').query()).toBeNull();
});
