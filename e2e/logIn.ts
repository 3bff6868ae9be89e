import type { FrameLocator } from 'playwright';

type Screen = Pick<FrameLocator, 'getByRole' | 'getByText'>;

/** As a customer does it, from the account tab and on the shell's page. */
export async function logIn(screen: Screen) {
  await screen.getByRole('tab', { name: 'Account' }).click();
  await screen.getByText('Log in to view account').waitFor();
  await screen.getByRole('button', { name: /Log in/ }).click();
  await fillLogIn(screen, 'ann@example.com');
}

/** On the shell's page, from wherever it was opened. */
export async function fillLogIn(screen: Screen, email: string) {
  const page = screen.getByRole('dialog', { name: 'Log in' });
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password').fill('correct horse');
  await page.getByRole('button', { name: 'Log in' }).click();
}
