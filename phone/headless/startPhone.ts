import { expect, onTestFinished } from 'vitest';
import { startServer } from '../../backend/server.ts';
import { Shell } from '../modules/shell.ts';
import { HeadlessPhone } from './headlessPhone.ts';

/** A phone over services of its own, for one walk. Time stands still there: no price moves, no game ends. */
export async function startPhone(launchProperties: Record<string, string> = { region: 'NJ' }) {
  const server = await startServer({ seed: 1, port: 0, startAt: Date.now(), isClockRunning: false });
  const shell = new Shell({ serverOrigin: server.url, launchProperties });
  const phone = new HeadlessPhone({
    bundlePath: 'dist/headless/index.bundle',
    serverOrigin: server.url,
    launchProperties: { ...shell.launchProperties },
    modules: shell.modules,
  });
  shell.events.subscribe(({ name, payload }) => phone.emit(name, payload));
  shell.openedLinks.subscribe((link) => phone.openLink(link));
  onTestFinished(async () => {
    phone.close();
    await server.close();
  });
  phone.start();
  await phone.waitForText('My Bets');

  async function logIn() {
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
