import type { Locator } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeAll(async () => void (site = await openSite()));
afterAll(() => site.close());

test('"back" leads through the pages of the menu in the order in which they were open', async () => {
  const menu = site.page.getByRole('banner').getByRole('link');
  const pages = { Home: '/', 'Live Now': '/live', 'All Sports': '/all-sports' };
  const visits = ['Live Now', 'All Sports', 'Home', 'Live Now', 'Home'] as const;
  for (const name of visits) {
    await menu.filter({ hasText: name }).click();
    await site.page.waitForURL(`**${pages[name]}`);
  }
  for (const name of visits.toReversed().slice(1)) {
    await site.page.goBack();
    await site.page.waitForURL(`**${pages[name]}`);
  }
});

test('a game that the menu leads away from is there again with "back", also from another tab', async () => {
  const { page } = site;
  const open = async (name: string, address: string) => {
    await page.getByRole('banner').getByRole('link').filter({ hasText: name }).click();
    await page.waitForURL(address);
  };
  await page.goto('http://127.0.0.1:8080/');
  await site.text(/ @ /).click();
  const game = '**/sports/**';
  await page.waitForURL(game);
  await open('Home', '**/');
  await page.goBack();
  await page.waitForURL(game);
  await site.text(/Games Available/).waitFor();
  await open('Live Now', '**/live');
  await open('Home', '**/');
  for (const address of ['**/live', game, '**/']) {
    await page.goBack();
    await page.waitForURL(address);
  }
  await page.goForward();
  await site.text(/Games Available/).waitFor();
});

test('a page that lay over the tabs is a step of the way, unless the customer has closed it', async () => {
  const { page } = site;
  const menu = page.getByRole('banner').getByRole('link');
  const go = async (link: Locator, address: string) => {
    await link.filter({ visible: true }).first().click();
    await page.waitForURL(`**${address}`);
  };
  await page.goto('http://127.0.0.1:8080/');
  await go(menu.filter({ hasText: 'Live Now' }), '/live');
  await go(page.getByRole('link', { name: 'Search' }), '/search');
  await go(page.getByRole('button', { name: 'Close modal window' }), '/live');
  await go(page.getByRole('link', { name: 'Search' }), '/search');
  await go(menu.filter({ hasText: 'All Sports' }), '/all-sports');
  for (const address of ['/search', '/live', '/']) {
    await page.goBack();
    await page.waitForURL(`**${address}`);
  }
});

test('in a tab with nothing before the site, "back" on the first page costs the way no step', async () => {
  const context = site.page.context();
  const [tab] = await Promise.all([
    context.waitForEvent('page'),
    site.page.evaluate(() => void window.open('/', '_blank', 'noopener')),
  ]);
  const liveNow = tab.getByRole('banner').getByRole('link').filter({ hasText: 'Live Now' });
  const entry = () => tab.evaluate(() => history.state as unknown);
  await liveNow.waitFor();
  await tab.mouse.click(5, 5);
  await tab.evaluate(() => history.back());
  await expect.poll(entry).toEqual({ place: 0, isThreshold: true });
  await liveNow.click();
  await tab.waitForURL('**/live');
  await tab.goBack();
  await expect.poll(entry).toEqual({ place: 0 });
});

test('a web page in which the customer has gone on closes to the page before it', async () => {
  const { page } = site;
  const menu = page.getByRole('banner').getByRole('link');
  await page.goto('http://127.0.0.1:8080/');
  await menu.filter({ hasText: 'Live Now' }).click();
  await site.text('Log in').click();
  const webPage = page.frameLocator('iframe[title="Web page"]');
  await webPage.getByLabel('Email').evaluate(() => location.assign('forgotten-password'));
  await webPage.getByRole('heading', { name: 'Forgotten password' }).waitFor();
  await site.text('Done').click();
  await page.waitForURL('**/live');
  await menu.filter({ hasText: 'All Sports' }).click();
  await page.waitForURL('**/all-sports');
  await page.goBack();
  await page.waitForURL('**/live');
});
