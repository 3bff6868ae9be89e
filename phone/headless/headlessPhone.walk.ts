import { expect, onTestFinished, test } from 'vitest';
import { startServer } from '../../backend/server.ts';
import { Shell } from '../modules/shell.ts';
import { HeadlessPhone } from './headlessPhone.ts';

test('the Android bundle draws its first screen with the shell’s modules; back leaves the app', async () => {
  const server = await startServer({ seed: 1, port: 0 });
  const shell = new Shell({ serverOrigin: server.url, launchProperties: { region: 'NJ' } });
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
  await expect.poll(() => phone.texts()).not.toEqual([]);
  shell.goBack();
  expect(shell.device.value.isInForeground).toBe(false);
  expect(phone.consoleErrors).toEqual([]);
});
