import type { FooterLinkGroup, FooterLinkRef } from '#/config/staticConfig/siteDataTypes';
import type { LinkTable, LinkType } from '#/store/static/linkTypes';
import { getQuickLinkDetails } from '../quickLinks/getQuickLinkDetails';
import type { QuickLinkRecord } from '../quickLinks/quickLinkRecord';

export interface FooterLinkSection {
  name: string;
  links: readonly QuickLinkRecord[];
}

/** By column number, so that they stand in the order of their numbers. */
export type FooterColumns = Readonly<Record<string, { sections: readonly FooterLinkSection[] }>>;

/** Operations may write them as a list or as a record, whose keys say nothing. */
export type FooterLinkGroups = readonly FooterLinkGroup[] | Readonly<Record<string, FooterLinkGroup>>;

/** A type that isn't in the table, or has no default there, would lead to the support page. */
export const hasDefaultInState = (links: LinkTable, linkType: string): linkType is LinkType =>
  Object.hasOwn(links, linkType) && Boolean(links[linkType as LinkType]?.some((entry) => entry.default));

export const routeOf = (link: QuickLinkRecord) => ('route' in link.details ? link.details.route : undefined);

function quickLinkOf(links: LinkTable, { linkType, title, url }: FooterLinkRef) {
  return hasDefaultInState(links, linkType) ? getQuickLinkDetails({ linkType, title, url }) : undefined;
}

/** The sections of links by the column that each stands in. One whose links all lead nowhere keeps its place. */
export function footerLinkGroupsSelector(
  links: LinkTable,
  groups: FooterLinkGroups = [],
  excludedRoutes: readonly string[] = [],
): FooterColumns {
  const isLinkSupported = (link: QuickLinkRecord) => !excludedRoutes.includes(routeOf(link) ?? '');
  const columns: Record<string, { sections: FooterLinkSection[] }> = {};
  Object.values(groups).forEach(({ title, column, links: references = [] }, position) => {
    const quickLinks = references.flatMap((reference) => quickLinkOf(links, reference) ?? []);
    (columns[column || position] ??= { sections: [] }).sections.push({
      name: title,
      links: quickLinks.filter(isLinkSupported),
    });
  });
  return columns;
}
