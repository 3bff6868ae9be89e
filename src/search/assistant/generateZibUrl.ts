import { generateExploreUrl } from '#/casino/explore/generateExploreUrl';
import type { SportsbookThemeMode } from '#/config/theme/sportsbook';
import { ZIB_WEB_BASE_PATH } from '../model/assistantConstants';

/** The assistant's page, or another one of its site. */
export const generateZibUrl = (host: string, theme: SportsbookThemeMode, pathExtension?: string) =>
  generateExploreUrl(host + ZIB_WEB_BASE_PATH, theme, pathExtension);
