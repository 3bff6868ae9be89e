import type { Frame } from 'playwright';
import { openPhone } from '../phone/browser/openPhone.ts';

/** A page of the site by its path, or any address. */
const addressOf = (link: string) => new URL(link, 'https://sportsbook.quorvel.example').href;

/** Where the phone starts the app by a link. */
export const startBy = (link: string, region = 'NJ') =>
  `/?region=${region}&launchUrl=${encodeURIComponent(addressOf(link))}`;

/** The phone of somebody who starts the app by a link. */
export const openLink = (link: string, isClockRunning = true) => openPhone(startBy(link), isClockRunning);

/** Opens a link while the app runs. */
export async function followLink({ screen }: { screen: Frame }, link: string) {
  // Until its tabs are there, the app hears of no link.
  await screen.getByTestId('accountTab').waitFor({ state: 'attached' });
  await screen.evaluate((address) => window.phone?.shell.openLink(address), addressOf(link));
}
