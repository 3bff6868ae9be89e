import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import type { CardLinkFooterRow, QuickLinkRow, UpcomingRacesCardRow } from '#/markets/model/rows/contentRows';
import { CardType, EventContentDisplayTypes } from '#/services/documents/content';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import { SupportedLinkTypes } from '#/store/static/linkTypes';
import { getIdsFromCardGroupId } from './cardIds';
import { type CardRequest, type CardRows, createCardHeader, noRows, onlyRows } from './cardRows';
import { buildCardCoupon } from './couponCard';

const Kinds = EventContentDisplayTypes;

const supportedLinkTypes: readonly string[] = Object.values(SupportedLinkTypes);

function buildQuickLinkCard(request: CardRequest): CardRows {
  const { groupId, card, document } = request;
  const containingSectionTitle = card.title ?? '';
  const linkOf = (id: number | string) => {
    const link = document.links[id];
    return link && supportedLinkTypes.includes(link.linkType) ? link : undefined;
  };
  const links = card.links.flatMap(({ id }) => linkOf(id) ?? []);
  const cells: QuickLinkRow[] = [
    ...links.map(({ id }) => ({ id, linkId: id })),
    ...card.competitionIds.map((id) => ({ id, competitionId: id })),
  ].map(({ id, ...target }, index) => ({
    type: Kinds.QuickLink,
    id: `${groupId}-${id}-quicklink`,
    ...target,
    containingSectionTitle,
    isFirstQuickLinkInCard: index === 0 && ('linkId' in target || card.links.length === 0),
  }));
  if (cells.length === 0) return noRows;
  return {
    ...onlyRows([createCardHeader(request), ...cells]),
    allMarketIds: links.flatMap(({ linkIdentifier }) => linkIdentifier?.marketId ?? []),
  };
}

const toRaceRow = (race: UpcomingRaceRecord): UpcomingRacesCardRow => ({
  type: Kinds.UpcomingRacesCard,
  id: String(race.id),
  upcomingRaceCard: QVFeatureFlags.get(Flag.SOLVA_FEATURED_DERBY_RACES) ? race : { ...race, highlighted: undefined },
});

function buildUpcomingRacesCard(request: CardRequest): CardRows {
  const races = Object.values(request.document.upcomingRaces ?? {}).flatMap((race) => (race ? [toRaceRow(race)] : []));
  if (races.length === 0 || !QVFeatureFlags.get(Flag.ZEP_ENABLE_UPCOMING_RACES_1_80)) return noRows;
  return onlyRows([
    createCardHeader(request),
    { type: Kinds.UpcomingRacesContainer, id: request.groupId, eventDisplayObjects: races },
  ]);
}

function buildPulseCard(request: CardRequest): CardRows {
  const { groupId, tabName } = request;
  if (!QVFeatureFlags.get(Flag.VORN_CONTEXTUAL_PULSE_HOME_PAGE_1_86)) return noRows;
  const { cardIndex } = getIdsFromCardGroupId(groupId);
  const footer: CardLinkFooterRow = {
    type: Kinds.CardLinkFooter,
    id: `pulse.card.footer.quicklink-${cardIndex}-${groupId}`,
    quickLink: {
      title: QVLocalisedString('pulse.quickLink.title'),
      routeName: RouteNames.LIVE,
      tab: QVLocalisedString('app.tabs.pulse'),
    },
  };
  return onlyRows([
    createCardHeader(request, { expansionId: groupId }),
    { type: Kinds.HomePulse, id: `home-pulse-${groupId}`, parentItemId: groupId, tabName },
    ...(QVFeatureFlags.get(Flag.QYT_PULSE_LIVE_NOW) ? [footer] : []),
  ]);
}

/** The rows of one card, by its type. */
export function buildCardLayoutCells(request: CardRequest): CardRows {
  const { groupId, card } = request;
  const { pillId, cardId } = getIdsFromCardGroupId(groupId);
  switch (card.type) {
    case CardType.PULSE:
      return buildPulseCard(request);
    case CardType.COUPON:
      return buildCardCoupon(request);
    case CardType.QUICKLINK:
      return buildQuickLinkCard(request);
    case CardType.PROMOTION:
      return card.promotions.length > 0 ? onlyRows([{ type: Kinds.Promotion, id: groupId, pillId, cardId }]) : noRows;
    case CardType.FUTURE_RACING:
      return buildUpcomingRacesCard(request);
    default:
      return noRows;
  }
}
