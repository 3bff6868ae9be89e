/*
 * Checks how an address is filled in and which targets a desktop browser gets.
 */
import { expect, test } from 'vitest';
import { buildShareAddress, shareTargets } from './shareTargets';

test('link and message reach another app whole; a link that looks like a template stays as it is', () => {
  // The "<message>" inside the link has to arrive as "%3Cmessage%3E", not as the customer's text.
  const link = 'https://sportsbook.example/a?b=1&c=<message>';
  const encoded = 'https%3A%2F%2Fsportsbook.example%2Fa%3Fb%3D1%26c%3D%3Cmessage%3E';
  // The template's own "%0A" isn't escaped a second time.
  expect(buildShareAddress('sms:?body=<message>%0A<url>', link, 'My bet!')).toBe(`sms:?body=My%20bet!%0A${encoded}`);
  expect(buildShareAddress('https://x.example/?u=<url>', link, 'My bet!')).toBe(`https://x.example/?u=${encoded}`);
});

test('a desktop browser, which opens no apps, is sent to web sites only', () => {
  expect(shareTargets.map(({ url }) => new URL(url).protocol)).toEqual(['https:', 'https:', 'https:']);
});
