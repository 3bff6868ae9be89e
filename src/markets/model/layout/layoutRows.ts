import { Flag } from '#/config/flags/flag';
import { isMobileDevice, isWeb } from '#/config/platform/platformChecks';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { MarketRecord } from '#/store/content/contentRecords';
import {
  alternateTotalPointsLayoutType,
  externalDoubleMarketLayoutType,
  externalDoubleMarketListLayoutType,
  gamelinesMarketLayoutType,
  headToHeadMarketLayoutType,
  internalDoublesLayoutType,
  internalTriplesLayoutType,
  mapRunnerData,
  oddsBoostRunnerMarketLayoutType,
  OVER_UNDER,
  sbcDoublesMarketLayoutPropTypes,
  sbcGridLayoutRecord,
  scorerMarketLayoutType,
  singleSelectionLayoutType,
  VerticalMarketLayoutType,
  winTieWinMarketLayoutType,
} from './layoutBuilders';
import {
  MarketHeaderTitleType,
  MarketLayoutTypes,
  PartialMarketLayoutTypes,
  SINGLE_SELECTION_MARKET_LAYOUT_CHUNK_SIZE,
} from './layoutKinds';
import type {
  MarketHeaderLayout,
  MarketLayout,
  MarketLayoutListItem,
  MarketLayoutRequest,
  SingleSelectionLayout,
} from './layoutRecords';
import {
  marketToggleAllForExternalDoubleMarketList,
  marketToggleAllForScorer,
  marketToggleAllObject,
} from './toggleAllRows';

type Rows = MarketLayoutListItem[];
type Group = Pick<MarketLayoutRequest, 'id' | 'parentItemId'>;

const headerRow = ({ id, parentItemId }: Group, layoutProps: MarketHeaderLayout): MarketLayoutListItem => ({
  id: `${id}-header`,
  parentItemId,
  type: EventContentDisplayTypes.MarketHeader,
  layoutProps,
});

const marketRow = ({ id, parentItemId }: Group, layoutProps: MarketLayout): MarketLayoutListItem => ({
  id,
  parentItemId,
  type: EventContentDisplayTypes.Market,
  layoutProps,
});

/** A row that may not be there. */
const optional = (row: MarketLayoutListItem | undefined): Rows => (row ? [row] : []);

/** These may draw their runners in several columns where there is room. */
const multiColumnTemplates: readonly MarketLayoutTemplate[] = [MarketLayoutTemplate.MultiColumnEventName];

/** On the web a long market comes in several cells; each keeps the whole list and knows its place. */
function toCells(layout: SingleSelectionLayout): SingleSelectionLayout[] {
  const count = isWeb ? Math.ceil(layout.runners.length / SINGLE_SELECTION_MARKET_LAYOUT_CHUNK_SIZE) : 1;
  return Array.from({ length: count }, (_, cellIndex) => ({
    ...layout,
    id: `${layout.parentItemId}-${layout.marketId}-cell-${cellIndex}`,
    cellIndex,
  }));
}

/** Each market by itself: its header, its runners in a list, and "show all" where there are more. */
export function defaultCase(request: MarketLayoutRequest): Rows {
  const { display, id, parentItemId, marketDetails, entitiesLimit } = request;
  const headerTitleType =
    display === MarketLayoutTemplate.MultiColumnEventName
      ? MarketHeaderTitleType.EVENT_NAME
      : MarketHeaderTitleType.MARKET_NAME;
  const canBeMultiColumn = display !== undefined && multiColumnTemplates.includes(display);
  return marketDetails.flatMap((market) => {
    const { marketId, competitionId, eventId, marketName, eventTypeId } = market;
    const group = { id: `${id}-${marketId}`, parentItemId };
    const layout = singleSelectionLayoutType({ ...group, market, entitiesLimit, canBeMultiColumn });
    return [
      headerRow(group, {
        type: PartialMarketLayoutTypes.SingleSelection,
        id: group.id,
        headerTitleType,
        competitionId,
        eventId,
        marketName,
        marketIds: [marketId],
        eventTypeId,
      }),
      ...toCells(layout).map((cell) => marketRow({ id: cell.id, parentItemId }, cell)),
      ...optional(marketToggleAllObject(market, layout)),
    ];
  });
}

/** A handicap market in two columns. */
export function alternativeSpreadsLayoutType(group: Group, market: MarketRecord, entitiesLimit?: number): Rows {
  const { marketId, eventId, marketName, eventTypeId } = market;
  // Without labels of its own the header names the two competitors.
  const header = headerRow(group, {
    id: group.id,
    type: MarketLayoutTypes.InternalDoubles,
    eventId,
    marketIds: [marketId],
    marketName,
    eventTypeId,
  });
  const layout = internalDoublesLayoutType(group.id, market, entitiesLimit);
  return [header, marketRow(group, { ...layout, headerDisplayProps: header })];
}

/** A handicap market as the service has grouped it; it has its heading inside. */
export function sbcGridMarketLayoutType(request: MarketLayoutRequest): Rows {
  const { id, parentItemId, marketDetails, entitiesLimit } = request;
  const [first] = marketDetails;
  if (!isMobileDevice) return first ? alternativeSpreadsLayoutType(request, first, entitiesLimit) : [];
  return marketDetails.map((market) => {
    const layout = sbcGridLayoutRecord({ id: `${id}-${market.marketId}`, parentItemId, market });
    return marketRow({ id: `${layout.id}-header`, parentItemId }, layout);
  });
}

function overUnderHeader(group: Group, { competitionId, marketName, eventTypeId }: MarketRecord) {
  return headerRow(group, {
    id: group.id,
    columnLabels: [QVLocalisedString('markets.marketLayout.over'), QVLocalisedString('markets.marketLayout.under')],
    type: MarketLayoutTypes.ExternalDoubles,
    competitionId,
    headerTitleType: MarketHeaderTitleType.COMPETITION_NAME,
    marketName,
    eventTypeId,
  });
}

type OverUnderGroup = Group & Pick<MarketLayoutRequest, 'lineTitleOf'>;

export function overUnderLayoutType(group: OverUnderGroup, market: MarketRecord): Rows {
  const header = overUnderHeader(group, market);
  const layout = externalDoubleMarketLayoutType({
    id: group.id,
    market,
    runnerNames: OVER_UNDER,
    marketTitleOverride: group.lineTitleOf?.(market.marketName ?? ''),
    headerDisplayProps: header,
  });
  return [header, marketRow(group, layout)];
}

export function sbcDoublesMarketLayoutType(group: OverUnderGroup, market: MarketRecord): Rows {
  if (!isMobileDevice || !QVFeatureFlags.get(Flag.TOSCO_BRINDY_NEW_TENNIS_MARKET_LAYOUTS_TMG)) {
    return overUnderLayoutType(group, market);
  }
  return [marketRow(group, sbcDoublesMarketLayoutPropTypes({ id: group.id, market, runnerNames: OVER_UNDER }))];
}

function scorerRows(
  { parentItemId, scorerDisplay = {} }: MarketLayoutRequest,
  markets: readonly [MarketRecord, ...MarketRecord[]],
): Rows {
  const layout = scorerMarketLayoutType(parentItemId, markets, scorerDisplay);
  return [
    marketRow({ id: layout.id, parentItemId }, layout),
    ...optional(marketToggleAllForScorer(layout.rows.length, layout)),
  ];
}

function gamelinesRows(request: MarketLayoutRequest, market: MarketRecord): Rows {
  const { id, marketDetails, orderedMarketIds = marketDetails.map(({ marketId }) => marketId) } = request;
  const { eventId, competitionId, eventTypeId } = market;
  const nameOf = (marketId: string) => marketDetails.find((details) => details.marketId === marketId)?.marketName ?? '';
  const header = headerRow(request, {
    id,
    type: MarketLayoutTypes.Gamelines,
    eventId,
    competitionId,
    eventTypeId,
    headerTitleType: MarketHeaderTitleType.COMPETITION_NAME,
    marketIds: orderedMarketIds,
    columns: orderedMarketIds.map(nameOf),
  });
  return [header, marketRow(request, gamelinesMarketLayoutType(id, market, orderedMarketIds))];
}

function correctScoreRows(request: MarketLayoutRequest, market: MarketRecord): Rows {
  const layout = internalTriplesLayoutType(request.id, market, request.entitiesLimit);
  const labels = layout.layoutData.hasDrawColumn ? (['home', 'draw', 'away'] as const) : (['home', 'away'] as const);
  const header = headerRow(request, {
    id: request.id,
    type: MarketLayoutTypes.InternalTriples,
    eventId: market.eventId,
    eventTypeId: market.eventTypeId,
    marketIds: [market.marketId],
    columnLabels: labels.map((label) => QVLocalisedString(`markets.marketLayout.${label}`)),
  });
  return [header, marketRow(request, layout)];
}

function alternateTotalsRows(request: MarketLayoutRequest, market: MarketRecord): Rows {
  const layout = alternateTotalPointsLayoutType({
    parentItemId: request.parentItemId,
    market,
    marketName: market.marketName,
    entitiesLimit: request.entitiesLimit,
    headerDisplayProps: overUnderHeader(request, market),
  });
  return [
    marketRow(request, layout),
    ...optional(marketToggleAllForExternalDoubleMarketList(layout.externalDoubleRows.length, layout)),
  ];
}

function overUnderListRows(request: MarketLayoutRequest): Rows {
  const { parentItemId, marketDetails, marketName, entitiesLimit, lineTitleOf = (name) => name } = request;
  const layout = externalDoubleMarketListLayoutType({
    parentItemId,
    markets: marketDetails,
    marketName: marketName ?? marketDetails[0]?.marketName,
    entitiesLimit,
    lineTitleOf,
  });
  return [
    marketRow(request, layout),
    ...optional(marketToggleAllForExternalDoubleMarketList(marketDetails.length, layout)),
  ];
}

function verticalRows({ id, parentItemId, marketDetails, entitiesLimit }: MarketLayoutRequest): Rows {
  return marketDetails.flatMap((market) => {
    const group = { id: `${id}-${market.marketId}`, parentItemId };
    const layout = VerticalMarketLayoutType({ ...group, market, entitiesLimit });
    return [marketRow(group, layout), ...optional(marketToggleAllObject(market, layout))];
  });
}

function oddsBoostRows({ id, parentItemId, marketDetails, entitiesLimit }: MarketLayoutRequest): Rows {
  return marketDetails.flatMap((market) => {
    const { marketId, runners = [] } = market;
    const cells = runners.map((runner, cellIndex) => {
      const group = { id: `${id}-${marketId}-${cellIndex}`, parentItemId };
      return oddsBoostRunnerMarketLayoutType({ ...group, market, cellIndex, runners: [runner], entitiesLimit });
    });
    const [first] = cells;
    if (!first) return [];
    const whole = { ...first, runners: mapRunnerData(runners) };
    return [...cells.map((cell) => marketRow(cell, cell)), ...optional(marketToggleAllObject(market, whole))];
  });
}

function winTieWinRows(request: MarketLayoutRequest, market: MarketRecord): Rows {
  const { marketId, eventId, competitionId, eventTypeId } = market;
  const header = headerRow(request, {
    id: request.id,
    eventId,
    type: MarketLayoutTypes.WinTieWin,
    marketIds: [marketId],
    // The header has labels of its own for each sport.
    columns: [],
    headerTitleType: MarketHeaderTitleType.COMPETITION_NAME,
    competitionId,
    eventTypeId,
  });
  const { id, eventName } = request;
  const layout = winTieWinMarketLayoutType({ id, market, eventName, headerDisplayProps: header });
  return [header, marketRow(request, layout)];
}

function headToHeadRows(request: MarketLayoutRequest, market: MarketRecord): Rows {
  const { marketId, eventId, competitionId, eventTypeId, marketName } = market;
  const header = headerRow(request, {
    id: request.id,
    eventId,
    type: MarketLayoutTypes.HeadToHead,
    marketIds: [marketId],
    headerTitleType: MarketHeaderTitleType.MARKET_NAME,
    marketName,
    competitionId,
    eventTypeId,
  });
  const { id, eventName } = request;
  const layout = headToHeadMarketLayoutType({ id, market, eventName, headerDisplayProps: header });
  return [header, marketRow(request, layout)];
}

/** Turns a group of markets into the rows that draw it. The same request gives equal rows. */
export function marketLayoutTypeForMarket(request: MarketLayoutRequest): Rows {
  const [market, ...others] = request.marketDetails;
  if (!market) return [];
  const isGroupedByService = market.eventTypeId === EventTypeId.TENNIS && market.sbcLayoutData !== undefined;
  switch (request.display) {
    case MarketLayoutTemplate.Gamelines:
      return gamelinesRows(request, market);
    case MarketLayoutTemplate.WinTieWin:
      return winTieWinRows(request, market);
    case MarketLayoutTemplate.HeadToHead:
      return headToHeadRows(request, market);
    case MarketLayoutTemplate.OverUnder:
      if (others.length > 0) return overUnderListRows(request);
      return isGroupedByService ? sbcDoublesMarketLayoutType(request, market) : overUnderLayoutType(request, market);
    case MarketLayoutTemplate.AlternativeSpreads:
      return isGroupedByService
        ? sbcGridMarketLayoutType(request)
        : alternativeSpreadsLayoutType(request, market, request.entitiesLimit);
    case MarketLayoutTemplate.AlternateTotalPoints:
      return alternateTotalsRows(request, market);
    case MarketLayoutTemplate.InternalTriples:
      return correctScoreRows(request, market);
    case MarketLayoutTemplate.VerticalSelection:
      return verticalRows(request);
    case MarketLayoutTemplate.Scorer:
      return scorerRows(request, [market, ...others]);
    case MarketLayoutTemplate.OddsBoostRunner:
      return oddsBoostRows(request);
    default:
      return defaultCase(request);
  }
}
