import type { Frame } from 'playwright';
import { openPhone } from '../phone/browser/openPhone.ts';

/** A page of the site by its path, or any address. */
const addressOf = (link: string) => new URL(link, 'https://sportsbook.quorvel.example').href;

/** The phone of somebody who starts the app by a link. */
export function openLink(link: string, isClockRunning = true) {
  return openPhone(`/?region=NJ&launchUrl=${encodeURIComponent(addressOf(link))}`, isClockRunning);
}

/** Opens a link while the app runs. */
export async function followLink({ screen }: { screen: Frame }, link: string) {
  // Until its tabs are there, the app hears of no link.
  await screen.getByTestId('accountTab').waitFor({ state: 'attached' });
  await screen.evaluate((address) => window.phone?.shell.openLink(address), addressOf(link));
}
