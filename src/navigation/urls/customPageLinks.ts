import { RouteNames } from '#/config/routes/routeNames';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import { NextScreenTitleKey, NULL_ROUTE, type RouteLink } from './routeLink';

/** Competitions that have a page of their own, by their title exactly as the services write it. */
export const customPageTitleToPageIdMapper: Readonly<Record<string, string>> = {
  NBA: 'nba',
  NFL: 'nfl',
  MLB: 'mlb',
  NHL: 'nhl',
  'NCAA Football': 'ncaaf',
  'NCAA Football Games': 'ncaaf',
  'NCAA Football Division 1': 'ncaaf',
  NCAAF: 'ncaaf',
  'NCAA Basketball': 'ncaab',
  'NCAA Basketball Mens Games': 'ncaab',
  'NCAA Basketball Mens Matches': 'ncaab',
  'College Basketball Matches': 'ncaab',
  "NCAA Basketball Women's Games": 'ncaab',
  NCAAB: 'ncaab',
  'FIFA World Cup': 'fifa-world-cup',
};

export function getCustomPageURLParams(title: string): LinkDetails | undefined {
  if (!Object.hasOwn(customPageTitleToPageIdMapper, title)) return undefined;
  const customPageId = customPageTitleToPageIdMapper[title];
  return {
    id: 0,
    linkType: SupportedLinkTypes.IN_APP,
    linkIdentifier: { customPageId, options: { customPageId, title } },
  };
}

export function customPageURLCreator({ linkIdentifier }: Pick<LinkDetails, 'linkIdentifier'>): RouteLink {
  const { customPageId, options: { title = '' } = {} } = linkIdentifier ?? {};
  if (!customPageId) return NULL_ROUTE;
  return { route: RouteNames.CUSTOM_CMS_PAGE, title, parameters: { customPageId, [NextScreenTitleKey]: title } };
}
