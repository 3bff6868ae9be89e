import { afterAll, beforeAll, test } from 'vitest';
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
