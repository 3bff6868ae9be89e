import { expect, test } from 'vitest';
import { parseHtmlRuns } from './htmlRuns';

/** Each run as its text between the signs of its style. */
const shown = (html: string) =>
  parseHtmlRuns(html)
    .map(({ text, isBold, isItalic, href }) => {
      const styled = `${isBold ? '*' : ''}${isItalic ? '_' : ''}${text}`;
      return href ? `${styled}(${href})` : styled;
    })
    .join('|');

test.each([
  ['Turn on <b>Wi-Fi &amp; <i>location</i></b>', 'Turn on |*Wi-Fi & |*_location'],
  ['<p>One</p>\n <p>Two<br/>Three</p>', 'One\nTwo\nThree'],
  ['See <a href="https://help.example/a">our help</a>.', 'See |our help(https://help.example/a)|.'],
  ['<a href="javascript:alert(1)">a</a><a href="http://x.example">b</a>', 'ab'],
  ['a<script>alert(1)</script><img src=x onerror=alert(1)><div>b</div>', 'ab'],
  ['1 < 2 <b>unclosed', '1 < 2 |*unclosed'],
  ['', ''],
])('%s', (html, text) => {
  expect(shown(html)).toBe(text);
});
