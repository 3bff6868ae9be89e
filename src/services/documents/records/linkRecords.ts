import { findRouteNameFrom } from '#/config/routes/routeNames';
import type { ById } from '#/store/content/contentRecords';
import type { LinkDetails } from '#/store/static/linkTypes';

/** A link of a content page; every member may be missing. */
export type WireLink = Pick<LinkDetails, 'id' | 'linkType'> & Partial<LinkDetails>;

/** What a link does instead of opening a page. */
const SupportedActionIds = { BETSLIP: 'BETSLIP' } as const;

export interface ContentPromotion {
  title?: string;
  backgroundImageURL?: string;
  /** The link that the promotion opens. */
  contentLink?: number | string;
}

/** A page's lists arrive as a list or by id. */
type Several<Item> = readonly Item[] | ById<Item>;
const listOf = <Item>(items: Several<Item>): Item[] =>
  Object.values(items as ById<Item>).filter((item): item is Item => item != null);

function toLinkDetails({ id, linkType, target, iconId, linkIdentifier = {} }: WireLink): LinkDetails {
  const { actionId, appPageId, competitionId, customPageId, eventId, eventTypeId } = linkIdentifier;
  const { externalMarketId, marketId, options, selectionId, tab, url } = linkIdentifier;
  return {
    id,
    linkType,
    target,
    iconId,
    linkIdentifier: {
      actionId,
      appPageId,
      competitionId,
      customPageId,
      eventId,
      eventTypeId,
      externalMarketId,
      marketId,
      options: { title: options?.title ?? '' },
      selectionId,
      tab,
      url,
    },
  };
}

/** By link id. */
export const toLinkRecords = (links: Several<WireLink>): ById<LinkDetails> =>
  Object.fromEntries(listOf(links).map((link) => [link.id, toLinkDetails(link)]));

/** Whether the place that the link leads to is known: a page of the app, or content of the same document. */
function isLinkSafe(
  { linkIdentifier = {} }: Pick<LinkDetails, 'linkIdentifier'>,
  competitionIds: readonly string[],
  eventIds: readonly string[],
): boolean {
  const { actionId, appPageId, competitionId, eventId } = linkIdentifier;
  if (competitionId && actionId !== SupportedActionIds.BETSLIP) return competitionIds.includes(String(competitionId));
  if (eventId) return eventIds.includes(String(eventId));
  return !appPageId || findRouteNameFrom(appPageId) !== undefined;
}

export function keepSafeLinks(
  links: ById<LinkDetails>,
  competitionIds: readonly string[],
  eventIds: readonly string[],
): ById<LinkDetails> {
  return Object.fromEntries(
    Object.entries(links).filter(([, link]) => link && isLinkSafe(link, competitionIds, eventIds)),
  );
}

/** By promotion id. */
export function toPromotionsRecords(
  promotions: Several<ContentPromotion & { id?: number | string }>,
): ById<ContentPromotion> {
  return Object.fromEntries(
    Object.entries(promotions).flatMap(([key, promotion]) =>
      promotion ? [[promotion.id ?? key, { ...promotion }] as const] : [],
    ),
  );
}
