import { openPhone } from '../phone/browser/openPhone.ts';

/** The phone of somebody who follows a link: to a page of the site by its path, or to any address. */
export function openLink(link: string, isClockRunning = true) {
  const { href } = new URL(link, 'https://sportsbook.quorvel.example');
  return openPhone(`/?region=NJ&launchUrl=${encodeURIComponent(href)}`, isClockRunning);
}
