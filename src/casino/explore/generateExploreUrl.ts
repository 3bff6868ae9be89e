import type { SportsbookThemeMode } from '#/config/theme/sportsbook';
import { appendQuery } from '#/config/urls/appendQuery';

/** The slash keeps the page on the site, whatever a link from outside has for its path. */
export const generateExploreUrl = (site: string, theme: SportsbookThemeMode, pathExtension = '') =>
  appendQuery(`${site}/${pathExtension}`, { theme: theme.toLowerCase() });
