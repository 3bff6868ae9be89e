import { createSelector } from '@reduxjs/toolkit';
import { Flag, Multivariant } from '#/config/flags';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { ZIB_MODULE, ZIB_POP_NAV_KEY } from '#/search/model/assistantConstants';
import type { RootState } from '../storeTypes';
import { type LinkDetails, SupportedLinkTypes } from './linkTypes';
import { mapIdToIcon } from '#/config/sports/sportsIcons';

/** "12", and "99+" from a hundred on; nothing while the number is not known. */
export function getInPlayCount(state: RootState): string | undefined {
  const { count } = state.cache.inPlayCount;
  if (count === undefined || count < 0) return undefined;
  return count > 99 ? '99+' : String(count);
}
export const createGetInPlayCount = () => getInPlayCount;

const titleOf = ({ linkIdentifier }: LinkDetails) => linkIdentifier?.options?.title ?? '';

/** All sports as links, in the order of their names. */
export const createGetAllSportsLinkDetails = () =>
  createSelector(
    (state: RootState) => state.static.AZ_BETTING,
    (state: RootState) => state.static.eventTypes,
    (ids, eventTypes) =>
      ids
        .flatMap((id): LinkDetails[] => {
          const eventType = eventTypes[id];
          if (!eventType) return [];
          const { eventTypeId, mappedName, name } = eventType;
          return [
            {
              id: Number(id),
              linkType: SupportedLinkTypes.IN_APP,
              linkIdentifier: { eventTypeId, options: { title: mappedName || name } },
              iconId: mapIdToIcon(id),
            },
          ];
        })
        .sort((first, second) => (titleOf(first) < titleOf(second) ? -1 : 1)),
  );

/** The betting assistant's place among the popular links. */
export function getAdditionalPopularBettingLinks(): LinkDetails[] {
  if (!isNative || !QVFeatureFlags.get(Flag.SOLVA_WENNA_ALPHA)) return [];
  return [
    {
      displayOrder: 3,
      iconId: 'wennaIcon',
      id: 101,
      linkType: SupportedLinkTypes.EXTERNAL,
      linkIdentifier: { url: `/${RouteNames.ZIB_AI}`, options: { title: 'ZibAI' } },
      key: ZIB_POP_NAV_KEY,
    },
  ];
}

/** What analytics learn when it is opened from there. */
export const getZibOpenedPopNavAnalyticParams = () => ({ Module: 'popular', 'Event Label': ZIB_MODULE });

/** The experiment service may send anything. */
const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** An experiment may give a link another icon or title. */
export function getExperimentalSidebarLinks(links: readonly LinkDetails[]): readonly LinkDetails[] {
  const overrides = QVFeatureFlags.get(Multivariant.FEZZA_MENU_ICONS_OVERWRITE);
  if (!overrides) return links;
  return links.map((link) => {
    const override = overrides[link.id];
    if (!override) return link;
    const { linkIdentifier } = link;
    const title = isText(override.title) ? override.title : titleOf(link);
    return {
      ...link,
      iconId: isText(override.iconId) ? override.iconId : link.iconId,
      linkIdentifier: { ...linkIdentifier, options: { ...linkIdentifier?.options, title } },
    };
  });
}

const isLiveLink = ({ linkIdentifier }: LinkDetails) => linkIdentifier?.appPageId?.toLowerCase() === RouteNames.LIVE;
const orderOf = ({ displayOrder }: LinkDetails) => Number(displayOrder ?? 0);

export const createGetPopularBetting = () =>
  createSelector(
    (state: RootState) => state.static.POPULAR_BETTING,
    getInPlayCount,
    (popular, liveScoreCounter) => {
      const links = popular.map((link) => (isLiveLink(link) ? { ...link, liveScoreCounter } : link));
      const additional = getAdditionalPopularBettingLinks();
      const inOrder = [...links, ...additional].sort((first, second) => orderOf(first) - orderOf(second));
      return getExperimentalSidebarLinks(additional.length > 0 ? inOrder : links);
    },
  );
