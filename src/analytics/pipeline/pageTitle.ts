import { toCapitalCase } from './text';

/** The title, in reports, of a page that has only an address: "/nfl" reads "NFL", "/sports-page?tab=odds" "Sports Page - Odds". */
export function getPageTitle(url = ''): string {
  const [path = '', query] = url
    .slice(url.lastIndexOf('/') + 1)
    .replace(/#.*/, '')
    .split('?');
  const title = path.length === 3 ? path.toUpperCase() : toCapitalCase(path.toLowerCase());
  const values = [...new URLSearchParams(query).values()].join(' ');
  return values ? `${title} - ${toCapitalCase(values.toLowerCase())}` : title;
}
