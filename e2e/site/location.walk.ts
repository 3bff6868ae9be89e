import { afterEach, beforeEach, expect, test } from 'vitest';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => void (site = await openSite()));
afterEach(() => site.close());

const setVerdict = (verdict: string) => site.standIn.post('/stand-in/location', { verdict });

test('who lacks the location plugin gets it, and may bet once it is there', async () => {
  await setVerdict('plugin missing');
  await site.logIn();
  const download = site.page.getByRole('link', { name: 'Download the location plugin' });
  await download.waitFor();
  expect(await download.getAttribute('href')).toBe('https://location-plugin.example/download?system=desktop');

  // A press beside the dialog closes it; the page that is loaded anew doesn't repeat what it said.
  await site.page.mouse.click(10, 400);
  await download.waitFor({ state: 'hidden' });
  await site.page.reload();
  await site.text(/We couldn’t verify your location/).waitFor();
  expect(await download.count()).toBe(0);

  await setVerdict('accepted');
  // The customer was in another window to install it.
  await site.page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await site.text(/We couldn’t verify your location/).waitFor({ state: 'hidden' });
});

test('who leaves the state hears why they can’t bet', async () => {
  await site.logIn();
  await setVerdict('refused');
  await site.text('You are outside the state').waitFor();
  await setVerdict('accepted');
  await site.button('Check your location again').click();
  await site.text(/We couldn’t verify your location/).waitFor({ state: 'hidden' });
});
