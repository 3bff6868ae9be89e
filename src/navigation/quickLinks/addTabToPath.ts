import { appendQuery } from '#/config/urls/appendQuery';

/** The address of a page with one of its tabs open. */
export const addTabToPath = (path: string, tab: string | undefined): string =>
  tab ? appendQuery(path, { tab }) : path;
