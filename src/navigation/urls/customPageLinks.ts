import { customPageTitleToPageIdMapper } from '#/config/routes/customPageTitles';
import { RouteNames } from '#/config/routes/routeNames';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import { NextScreenTitleKey, NULL_ROUTE, type RouteLink } from './routeLink';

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
