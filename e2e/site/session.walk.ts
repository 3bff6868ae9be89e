import { afterAll, beforeAll, test } from 'vitest';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeAll(async () => void (site = await openSite()));
afterAll(() => site.close());

test('a log-in reaches a site that has another origin than the account’s pages', async () => {
  const elsewhere = await site.openTab('/live', 'http://localhost:8080');
  await elsewhere.logIn();
});
