import { expect, onTestFinished, test } from 'vitest';
import { startServer } from '../../backend/server.ts';
import { Shell } from '../modules/shell.ts';
import { HeadlessPhone } from './headlessPhone.ts';

async function startPhone(launchProperties: Record<string, string>) {
  const server = await startServer({ seed: 1, port: 0 });
  const shell = new Shell({ serverOrigin: server.url, launchProperties });
  const phone = new HeadlessPhone({
    bundlePath: 'dist/headless/index.bundle',
    serverOrigin: server.url,
    launchProperties: { ...shell.launchProperties },
    modules: shell.modules,
  });
  shell.events.subscribe(({ name, payload }) => phone.emit(name, payload));
  onTestFinished(async () => {
    phone.close();
    await server.close();
  });
  phone.start();
  return { phone, shell, server };
}

test('the Android bundle starts to its tabs, asks the services, and back leaves the app', async () => {
  const { phone, shell, server } = await startPhone({ region: 'NJ' });
  await phone.waitForText('My Bets');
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
