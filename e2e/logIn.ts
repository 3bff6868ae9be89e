import type { FrameLocator } from 'playwright';

/** As a customer does it, from the account tab and on the shell's page. */
export async function logIn(screen: Pick<FrameLocator, 'getByRole' | 'getByText'>) {
  await screen.getByRole('tab', { name: 'Account' }).click();
  await screen.getByText('Log in to view account').waitFor();
  await screen.getByRole('button', { name: /Log in/ }).click();
  const page = screen.getByRole('dialog', { name: 'Log in' });
  await page.getByLabel('Email').fill('ann@example.com');
  await page.getByLabel('Password').fill('correct horse');
  await page.getByRole('button', { name: 'Log in' }).click();
}
