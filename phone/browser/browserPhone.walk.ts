/*
 * Tries the phone itself rather than the app: its buttons, keyboard, panel, network switch and the
 * wall around this machine. All walks share one phone, opened on the gallery, so each must leave
 * it usable for the next. The hosts of finished requests are gathered along the way, and the last
 * walk judges them all.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openPhone } from './openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
/**
 * Filled by finished requests only: one that was refused leaves no host here.
 */
const requestedHosts = new Set<string>();

beforeAll(async () => {
  phone = await openPhone('/gallery?region=NJ');
  phone.page.on('requestfinished', (request) => void requestedHosts.add(new URL(request.url()).hostname));
});
afterAll(() => phone.close());

/**
 * Without the exact match, "On" would also fit "Phone controls", since names are otherwise
 * compared by part and regardless of case.
 */
const turn = (label: string) => phone.page.getByRole('button', { name: label, exact: true }).click();

test('back closes the window over the app, then leaves the app, which comes back from the home screen', async () => {
  const { screen } = phone;
  // The void drops the promise of an answer. Otherwise evaluate would wait for a choice that
  // nobody makes, and Back would never be pressed.
  await screen.evaluate(() => void window.phone?.shell.alertWindows.ask('Leave?', '', ['Stay'], true));
  await screen.getByRole('alertdialog', { name: 'Leave?' }).waitFor();
  await turn('Back');
  expect(await screen.getByRole('alertdialog').count()).toBe(0);

  // With the window gone, the same button now reaches the app and sends it to the background.
  await turn('Back');
  expect(await screen.evaluate(() => document.visibilityState)).toBe('hidden');
  await screen.getByRole('button', { name: 'Sportsbook', exact: true }).click();
  expect(await screen.evaluate(() => document.visibilityState)).toBe('visible');
});

test('the keyboard writes into the field; back, and the first press on a list that hands none on, only close it', async () => {
  const { screen } = phone;
  const notifications = screen.getByRole('switch', { name: 'Notifications' });
  const field = screen.getByRole('textbox', { name: 'First name' });
  const isOpen = () => screen.evaluate(() => window.phone?.shell.device.value.isKeyboardOpen);
  await screen.getByRole('tab', { name: 'Talvora controls' }).click();
  await field.click();
  await screen.locator('[data-key=a]').click();
  expect(await field.inputValue()).toBe('a');
  await turn('Back');
  expect(await isOpen()).toBe(false);

  await field.click();
  await expect.poll(isOpen).toBe(true);
  await notifications.click();
  await expect.poll(isOpen).toBe(false);
  // Still on: the first press closed the keyboard and didn't reach the switch. The second press,
  // with the keyboard closed, turns it off.
  expect(await notifications.isChecked()).toBe(true);
  await notifications.click();
  expect(await notifications.isChecked()).toBe(false);
});

test('on a narrow window the controls unfold below the app', async () => {
  const { page } = phone;
  await page.setViewportSize({ width: 390, height: 844 });
  await turn('Phone controls');
  const app = await page.locator('iframe').boundingBox();
  const panel = await page.getByRole('complementary', { name: 'Phone controls' }).boundingBox();
  // The panel's top edge must not lie above the app's bottom edge, which is its y plus its height.
  expect(panel?.y).toBeGreaterThanOrEqual((app?.y ?? 0) + (app?.height ?? 0));
  expect(app?.width).toBe(390);
  // The wide window is put back for the walks that follow on the same page.
  await page.setViewportSize({ width: 1280, height: 900 });
});

/** Asks the mock server, both ways, at the address that is written into the app. */
const ask = () =>
  phone.screen.evaluate(async () => {
    // Any response counts as answered, even one with an error status: both ways of asking fail
    // only where no response comes.
    const outcome = (answer: Promise<unknown>) =>
      answer.then(
        () => 'answered',
        () => 'failed',
      );
    const byXhr = new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('GET', 'http://127.0.0.1:8080/stand-in/events');
      request.onload = resolve;
      request.onerror = reject;
      request.send();
    });
    const byFetch = fetch(new Request('http://127.0.0.1:8080/stand-in/events'));
    return Promise.all([outcome(byXhr), outcome(byFetch)]);
  });

test('without a network every request fails, open sockets break off, and the app is told', async () => {
  expect(await ask()).toEqual(['answered', 'answered']);
  // The handle keeps the array in the page, where the listeners go on filling it after this call
  // has returned. It is read once, at the end.
  const heard = await phone.screen.evaluateHandle(async () => {
    const events: unknown[] = [];
    window.phone?.shell.events.subscribe(({ payload }) => events.push(payload));
    const socket = new WebSocket('ws://127.0.0.1:8080/MARKET_PRICES/graphql/realtime', 'graphql-ws');
    socket.addEventListener('close', ({ code }) => events.push(code));
    // The socket must be open before the network goes, or its closing wouldn't show that an open
    // one breaks off.
    await new Promise((resolve) => socket.addEventListener('open', resolve));
    return events;
  });
  await turn('Off');
  expect(await ask()).toEqual(['failed', 'failed']);
  await turn('On');
  expect(await ask()).toEqual(['answered', 'answered']);
  // The order matters too: the app is told first, then the socket closes. 1006 is the code for a
  // connection that ended without a closing handshake.
  expect(await heard.jsonValue()).toEqual([{ isConnected: false }, 1006, { isConnected: true }]);
});

test('nothing leaves this machine', async () => {
  const outcomes = await phone.screen.evaluate(async () => {
    // Resolves in both cases, so that a refused picture becomes a result instead of an error that
    // ends the script.
    const load = (address: string) =>
      new Promise((resolve) => {
        const picture = new Image();
        picture.onload = () => resolve('drawn');
        picture.onerror = () => resolve('refused');
        picture.src = address;
      });
    const answer = fetch('https://services.example.com/').then(
      () => 'answered',
      () => 'refused',
    );
    // The entries are worked out from top to bottom, so the refused addresses are read after the
    // picture and the fetch have been turned away.
    return {
      ownPicture: await load('http://127.0.0.1:8080/images/badge/NYK-1d4ed8.svg'),
      foreignPicture: await load('https://pictures.example.com/a.png'),
      answer: await answer,
      newWindow: window.open('https://shop.example.com/'),
      refused: window.phone?.refusedAddresses,
    };
  });
  expect(outcomes).toEqual({
    ownPicture: 'drawn',
    foreignPicture: 'refused',
    answer: 'refused',
    newWindow: null,
    refused: expect.arrayContaining(['https://services.example.com/', 'https://pictures.example.com/a.png']),
  });
  // Covers the earlier walks as well, so this one belongs at the end of the file.
  expect([...requestedHosts]).toEqual(['127.0.0.1']);
});
