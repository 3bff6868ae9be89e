import { toCapitalCase } from './text';

/** A readable title from the last part of an address and its query values: "Sports Page - Nfl". */
export function getPageTitle(url: string | undefined): string {
  const lastPart = url?.split('/').at(-1);
  if (!lastPart) return '';
  const { pathname, searchParams } = new URL(lastPart, 'https://page.invalid');
  const path = decodeURIComponent(pathname.slice(1));
  const title = path.length === 3 ? path.toUpperCase() : toCapitalCase(path.toLowerCase());
  const values = [...searchParams.values()].join(' ');
  return values ? `${title} - ${toCapitalCase(values.toLowerCase())}` : title;
}
