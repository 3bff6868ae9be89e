import { Linking } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { openExternalUrl } from './openExternalUrl';

const openURL = vi.spyOn(Linking, 'openURL');
afterEach(() => openURL.mockReset());

test.each([
  ['https://help.quorvel.example/a?b=1#c', true],
  ['HTTP://help.quorvel.example/', true],
  ['mailto:help@quorvel.example', true],
  ['tel:+18005550100', true],
  ['itms-apps://apps.quorvel.example/us/app/sportsbook', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['file:///data/data/example.quorvel/session', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['sms:+18005550100', false],
  ['/terms', false],
  ['', false],
])('%s opens: %s', async (url, isOpened) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  openURL.mockResolvedValue(undefined);
  await openExternalUrl(url);
  expect(openURL).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  warn.mockRestore();
});

test('a refused open is logged without what the address may hold of the customer', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  openURL.mockRejectedValue(new Error('No activity for https://x.example/a?token=secret'));
  await openExternalUrl('https://user:secret@x.example/a?token=secret#secret');
  await openExternalUrl('mailto:secret@x.example');
  expect(log.mock.calls.flat().join()).toContain('https://x.example/a');
  expect(log.mock.calls.flat().join()).not.toContain('secret');
  log.mockRestore();
});
