import { appendQuery } from '#/config/urls/appendQuery';

/** The address of a page with one of its tabs open: for links to come that are given out as addresses. */
export const addTabToPath = (path: string, tab: string | undefined): string =>
  tab ? appendQuery(path, { tab }) : path;
