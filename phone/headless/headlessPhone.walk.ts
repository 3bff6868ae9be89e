import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { DOUBLE_PRESS_IN_MS } from '#/design-system/layers/doublePress';
import { createForgetfulMemory } from '../modules/shell.ts';
import { StandInServer } from '../modules/standInServer.ts';
import { startPhone, startServices } from './startPhone.ts';

test('the Android bundle starts to its tabs, asks the services, and back leaves the app', async () => {
  const { phone, shell, server } = await startPhone();
  await phone.press('All Sports');
  const listRoles = async () => {
    const requests = (await (await fetch(`${server.url}/stand-in/requests`)).json()) as { role: string }[];
    return requests.map(({ role }) => role);
  };
  await expect
    .poll(listRoles)
    .toEqual(expect.arrayContaining(['REGION_SERVICE', 'EXPERIMENTS', 'CONFIG', 'MAINTENANCE', 'SB_API']));

  shell.goBack();
  shell.goBack();
  expect(shell.device.value.isInForeground).toBe(false);
  expect(phone.refusedAddresses).toEqual([]);
  expect(phone.consoleErrors).toEqual([]);
});

test('a bet is placed on a phone, has its receipt, and is cashed out', async () => {
  const { phone, logIn, pressInWindow } = await startPhone();
  await logIn();
  await phone.press(/^[+-]\d{3}$/);
  await phone.type('0.00', '10');
  await phone.press(/^Place \$10/);
  await phone.waitForText('BET ID');
  await phone.press('Done');
  await phone.waitForText('$990.00');
  // While the receipt closes, the tabs below it hear nothing.
  const openMyBets = async () => {
    await phone.press('My Bets');
    return phone.isOpen(RouteNames.MY_BETS);
  };
  await expect.poll(openMyBets, { interval: 500, timeout: 15_000 }).toBe(true);
  await phone.press(/^Cash out \$/);
  await pressInWindow(/^Cashout \$/);
  await phone.waitForText('CASHED OUT');
  expect(phone.consoleErrors).toEqual([]);
});

test('who presses twice on an amount places no bet with the button that the keyboard brings there', async () => {
  const { phone, logIn } = await startPhone();
  await logIn();
  await phone.press(/^[+-]\d{3}$/);
  await phone.type('0.00', '10');
  await phone.waitForText('Place $10');
  for (const label of ['0.00', /^Place \$10/]) await phone.press(label, 500);
  await new Promise((resolve) => setTimeout(resolve, DOUBLE_PRESS_IN_MS));
  expect(phone.isOpen(RouteNames.BET_PLACEMENT)).toBe(false);
  await phone.press(/^Place \$10/, 500);
  await phone.waitForText('BET ID');
});

test('the app starts without the region service where it ran last; who is new is told, and can try again', async () => {
  const server = await startServices();
  const standIn = new StandInServer(server.url);
  const memory = createForgetfulMemory();
  const first = await startPhone({ server, memory });
  await first.phone.waitForText('My Bets');
  first.phone.close();

  await standIn.post('/stand-in/faults', { role: 'REGION_SERVICE', kind: 'status', status: 503 });
  const second = await startPhone({ server, memory });
  await second.phone.waitForText('My Bets');

  const { phone } = await startPhone({ server });
  await phone.waitForText('Check your internet connection');
  await standIn.delete('/stand-in/faults');
  await phone.press('Try again');
  await phone.waitForText('My Bets');
});

test('who refuses their location at the start is asked again when they want to bet, and for nothing else', async () => {
  const server = await startServices();
  await new StandInServer(server.url).post('/stand-in/faults', {
    role: 'REGION_SERVICE',
    kind: 'status',
    status: 503,
    times: 2,
  });
  const { phone, shell, logIn, pressInWindow } = await startPhone({ server, device: { locationPermission: 'denied' } });
  await pressInWindow(/Don’t allow/);
  await logIn();
  await phone.waitForText('Let the app use your location');
  expect(shell.alertWindows.value).toEqual([]);
  await phone.press('Go to settings');
  await pressInWindow(/While using the app/);
  await phone.press(/^[+-]\d{3}$/);
  await phone.type('0.00', '10');
  await phone.press(/^Place \$10/);
  await phone.waitForText('BET ID');
  expect(shell.openedElsewhere.value).toEqual([]);
});

test('a new text size has the app begin anew, with texts that have grown once, in the header of the phone, too', async () => {
  const { phone, shell, logIn } = await startPhone();
  await logIn();
  async function readSizes() {
    // The name of each sport stands above its games, too, and is larger there.
    await expect.poll(() => phone.texts().filter((text) => text === 'Tennis').length).toBeGreaterThan(1);
    shell.openLink('https://sportsbook.quorvel.example/preferences');
    await phone.waitForText('Odds format');
    return phone.textSizes(shell.device.value.textScale);
  }
  const sizes = await readSizes();
  shell.device.change({ textScale: 1.3 });
  const largeSizes = await readSizes();
  const growthOf = (text: string) => (largeSizes.get(text) ?? 0) / (sizes.get(text) ?? 0);
  expect(growthOf('Odds format')).toBeCloseTo(1.3);
  const grownTwice = [...sizes.keys()].filter((text) => growthOf(text) > 1.31);
  expect(grownTwice).toEqual([]);
});

test('who finds a new window of the running app has their session and their bet there', async () => {
  const { phone, shell, logIn } = await startPhone();
  await logIn();
  await phone.press(/^[+-]\d{3}$/);
  await phone.type('0.00', '10');
  await phone.waitForText('Place $10');
  shell.newWindows.next();
  await phone.press(/^Place \$10/);
  await phone.waitForText('BET ID');
  await phone.press('Done');
  await phone.waitForText('$990.00');
  expect(phone.consoleErrors).toEqual([]);
});
