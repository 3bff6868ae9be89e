import { expect, test } from 'vitest';
import { startPhone } from './startPhone.ts';

test('the Android bundle starts to its tabs, asks the services, and back leaves the app', async () => {
  const { phone, shell, server } = await startPhone();
  await phone.press('All Sports');
  await expect
    .poll(async () => {
      const requests = (await (await fetch(`${server.url}/stand-in/requests`)).json()) as { role: string }[];
      return requests.map(({ role }) => role);
    })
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

  await phone.press('My Bets');
  await phone.press(/^Cash out \$/);
  await pressInWindow(/^Cashout \$/);
  await phone.waitForText('CASHED OUT');
  expect(phone.consoleErrors).toEqual([]);
});
