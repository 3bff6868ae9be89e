import { readFileSync } from 'node:fs';
import { expect, onTestFinished } from 'vitest';
import { type RunningServer, startServer } from '../../backend/server.ts';
import { lastStartOfGames } from '../../backend/world/world.ts';
import type { DeviceState } from '../modules/device.ts';
import { Shell } from '../modules/shell.ts';
import type { ShellMemory } from '../modules/shellContext.ts';
import { tellOfKeyboard } from '../modules/keyboard.ts';
import { screenBox } from './fabricHost.ts';
import { HeadlessPhone } from './headlessPhone.ts';

/** Services for one walk. Time stands still there: no price moves, no game ends. */
export async function startServices() {
  const server = await startServer({ seed: 1, port: 0, startAt: lastStartOfGames(Date.now()), isClockRunning: false });
  onTestFinished(server.close);
  return server;
}

interface PhoneSettings {
  server?: RunningServer;
  /** What an earlier phone has left. */
  memory?: ShellMemory;
  device?: Partial<DeviceState>;
}

/** A phone that has just been switched on. */
export async function startPhone({ server: given, memory, device }: PhoneSettings = {}) {
  const server = given ?? (await startServices());
  const shell = new Shell({ serverOrigin: server.url, memory, device, guide: readFileSync('docs/SHELL.md', 'utf8') });
  const phone = new HeadlessPhone({
    bundlePath: 'dist/headless/index.bundle',
    serverOrigin: server.url,
    launchProperties: { ...shell.launchProperties },
    modules: shell.modules,
    onKeyboard: (isKeyboardOpen) => shell.device.change({ isKeyboardOpen }),
  });
  tellOfKeyboard(shell.device, shell.emit, () => screenBox);
  shell.events.subscribe(({ name, payload }) =>
    name === 'hardwareBackPress' ? phone.goBack() : phone.emit(name, payload),
  );
  shell.openedLinks.subscribe((link) => phone.openLink(link));
  shell.newWindows.subscribe(() => phone.reopenWindow());
  // The shell sees to it: the script reckons with one size for as long as it runs.
  shell.device.changesOf((state) => state.textScale).subscribe(() => phone.restart());
  onTestFinished(() => phone.close());
  phone.start();

  async function logIn() {
    await phone.waitForText('My Bets');
    await shell.account.logIn({ email: 'ann@example.com', password: 'correct horse' });
    await phone.waitForText('$1,000.00');
  }
  /** In the platform's own window, which stands over the app. */
  async function pressInWindow(label: RegExp) {
    const findButton = () => shell.alertWindows.value.at(-1)?.buttons.find(({ text }) => label.test(text));
    await expect.poll(findButton).toBeDefined();
    findButton()?.press();
  }
  return { phone, shell, server, logIn, pressInWindow };
}
