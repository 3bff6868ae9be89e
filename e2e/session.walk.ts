import { afterEach, beforeEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
beforeEach(async () => {
  phone = await openPhone('/?region=NJ');
});
afterEach(() => phone.close());

/** On the panel beside the phone. */
const press = (name: string) => phone.page.getByText(name, { exact: true }).click();
const balance = () => phone.screen.getByText('$1,000.00').filter({ visible: true }).first();

test('a customer who can not be located learns how to mend it; once mended the app says so', async () => {
  await press('Refused');
  await logIn(phone.screen);
  await phone.screen.getByText('Let the app use your location').waitFor();
  await phone.screen.getByText('Go to settings').click();
  const warning = phone.screen.getByText(/verify your location/);
  await warning.filter({ visible: true }).first().waitFor();

  await press('Background');
  await press('Allowed');
  await press('Foreground');
  await expect.poll(() => warning.count()).toBe(0);
  await balance().waitFor();
});

test('a refused request logs nobody out; a session that has ended says why and offers the way back', async () => {
  await phone.standIn.post('/stand-in/faults', { role: 'PAPI', kind: 'status', status: 401, times: 3 });
  await logIn(phone.screen);
  await balance().waitFor();
  await expect
    .poll(async () => {
      const requests = await phone.standIn.get<{ status: number }[]>('/stand-in/requests?role=PAPI');
      return requests.filter(({ status }) => status === 401).length;
    })
    .toBe(3);
  expect(await balance().isVisible()).toBe(true);

  await press('End the session');
  await phone.screen.getByText('Log back in?').waitFor();
  await expect.poll(() => balance().count()).toBe(0);
  await phone.screen.getByText('Log back in', { exact: true }).click();
  await phone.screen.getByRole('dialog', { name: 'Log in' }).waitFor();
});
