/*
 * Holds small builders for the pieces pages are put together from: icons, routes, link rows and
 * closable sections. They keep no state and return plain objects. Layouts from the market code go
 * into section, which wraps them and passes their market ids upwards.
 */
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { DataDrivenUiItem } from '#/pages/dataDriven/screenState/screenStateTypes';
import type { Competition } from '../../world/worldTypes.ts';
import { pageIdOf } from '../content/pageIds.ts';
import { sportName } from '../wire/attachments.ts';
import type { Content } from './marketItems.ts';

// What several pages are made of.

export const POLLING_IN_SECONDS = 60;
/** Every page ends with the regulator's words. */
export const footer = { component: 'AppFooter', id: 'footer' };

/**
 * A sport without an entry gets 'genericSport' from iconOf.
 */
const sportIcons: Readonly<Partial<Record<number, string>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: 'americanFootball',
  [EventTypeId.BASEBALL]: 'baseball',
  [EventTypeId.BASKETBALL]: 'basketball',
  [EventTypeId.FOOTBALL]: 'soccer',
  [EventTypeId.ICE_HOCKEY]: 'iceHockey',
  [EventTypeId.TENNIS]: 'tennis',
};

export const componentIcon = (src: string) => ({ src, srcType: 'component' });
export const iconOf = (eventTypeId: number) => componentIcon(sportIcons[eventTypeId] ?? 'genericSport');

export const routeToSport = (eventTypeId: number) => ({
  name: RouteNames.SPORT,
  routeParams: { eventTypeName: formatStringToSafePathComponent(sportName(eventTypeId)) },
});
export const routeToCompetition = (competition: Competition) => ({
  name: RouteNames.CUSTOM_CMS_PAGE,
  routeParams: { customPageId: pageIdOf(competition) },
});

export const link = (label: string, route: object): DataDrivenUiItem => ({ component: 'LinkRow', label, route });
/**
 * One object shared by whoever returns it, so it must not be changed in place.
 */
export const noContent: Content = { items: [], marketIds: [] };

/** A section that can be closed; nothing where it would be empty. */
export function section(
  id: string,
  title: string,
  icons: readonly object[],
  content: Content,
  isClosed = false,
): Content {
  // Emptiness is judged by the items, and the market ids go with them. A caller must therefore
  // leave out a "see all" link when there is nothing above it, or the section would stay.
  if (content.items.length === 0) return noContent;
  const item = { component: 'Collapsible', id, title, icons, isCollapsedByDefault: isClosed, content: content.items };
  // The ids are handed on beside the wrapped item, since a reader of the outer content would not
  // find them within it.
  return { items: [item], marketIds: content.marketIds };
}
