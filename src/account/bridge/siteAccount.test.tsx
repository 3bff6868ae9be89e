import { expect, test } from 'vitest';
import { WVMessageType } from '../webViews/messages/webViewMessages';
import { Account } from './account';
import { connectAccountSite } from './siteAccount';

/** As a page in a frame says it to the app; one in a sandbox is no page of the account site. */
function say(payload: object, isStranger = false) {
  const frame = document.createElement('iframe');
  const message = JSON.stringify({ type: WVMessageType.SESSION_CHANGED, payload });
  if (isStranger) frame.sandbox.add('allow-scripts');
  frame.srcdoc = `<script>parent.postMessage(${message}, '*')</script>`;
  document.body.append(frame);
}

test('in a browser the customer’s session is what the pages of the account site say, and no others', async () => {
  connectAccountSite(location.origin);
  const tokens: (string | undefined)[] = [];
  const stop = await Account.subscribeSession((session) => tokens.push(session?.token));

  say({ session: { token: 'stranger' } }, true);
  say({ session: { token: 'ann', expires: '2026-12-24T00:00:00Z' }, user: { userId: '7' } });
  await expect.poll(() => tokens).toEqual(['ann']);
  expect(await Account.getSessionAsync('Silent')).toMatchObject({ expires: new Date('2026-12-24T00:00:00Z') });
  expect(await Account.getUserAsync()).toEqual({ userId: '7' });

  say({});
  await expect.poll(() => tokens).toEqual(['ann', undefined]);
  expect(await Account.getSessionAsync('Silent')).toBeUndefined();
  stop?.();
});
