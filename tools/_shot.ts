/*
 * Takes a screenshot of one path after a wait; the reload follows the listeners, so that messages
 * and errors from loading are printed too.
 */
import { openPhone } from '../phone/browser/openPhone.ts';
const [path = '/?region=NJ', name = 'a', wait = '4000'] = process.argv.slice(2);
const phone = await openPhone(path);
phone.page.on('console', (m) => console.log('[' + m.type() + ']', m.text().slice(0, 400)));
phone.page.on('pageerror', (e) => console.log('[pageerror]', String(e).slice(0, 600)));
await phone.page.reload();
await phone.page.waitForTimeout(Number(wait));
await phone.page.screenshot({ path: `/tmp/shots/${name}.png` });
await phone.close();
