import { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import type { DisplayRow } from '#/services/documents/records/cardRecords';
import type { ById, MarketRecord } from '#/store/content/contentRecords';
import { getMarketLayoutSeparator } from '../layout/eventNames';
import { type AnyMarketLayoutType, MarketLayoutTypes } from '../layout/layoutKinds';
import type { MarketHeaderLayout, MarketLayoutListItem } from '../layout/layoutRecords';
import { marketLayoutTypeForMarket } from '../layout/layoutRows';
import type { ContentRow, MarketBlurbRow, MarketNameRow } from './contentRows';

const Kinds = EventContentDisplayTypes;

/** The same markets give the same text, in whatever order. */
export const generateMarketsGroupId = (marketIds: readonly string[]) => [...marketIds].sort().join('_');

export const getMarketNameDisplayObject = (
  title: string,
  id: string,
  marketIds: readonly string[],
  childMarketLayoutTypes: readonly AnyMarketLayoutType[],
): MarketNameRow => ({ type: Kinds.MarketName, id, title, marketIds, childMarketLayoutTypes });

export const spacerWithID = (id: string): ContentRow => ({ type: Kinds.Spacer, id });

interface BlurbRequest {
  market: MarketRecord;
  marketBlurbs: MarketBlurbs;
  marketNameId: string;
}

/** A row only for a market that the document says something about. */
export function getMarketBlurbDisplayObject({
  market,
  marketBlurbs: { markets, competitions },
  marketNameId,
}: BlurbRequest): MarketBlurbRow | undefined {
  const { marketId, eventId = 0, marketName = '', competitionId = 0, marketType = '' } = market;
  const texts = markets[marketId] ?? competitions[competitionId]?.[marketType];
  if (!texts?.length) return undefined;
  return {
    type: Kinds.MarketBlurb,
    id: `${marketNameId}-blurb`,
    parentItemId: marketNameId,
    marketId,
    eventId,
    marketName,
    competitionId,
    marketTypes: [marketType],
  };
}

/** Below the names of the columns, above the prices. */
export function getMarketLayoutsWithBlurb(
  rows: readonly ContentRow[],
  blurb: MarketBlurbRow | undefined,
): readonly ContentRow[] {
  const header = rows.findIndex(({ type }) => type === Kinds.MarketHeader);
  return blurb && header >= 0 ? [...rows.slice(0, header + 1), blurb, ...rows.slice(header + 1)] : rows;
}

/** What a header says, with the remark under it. Markets below each other share one for as long as it says the same. */
export function describeHeader(header: MarketHeaderLayout, eventName?: string, remark?: readonly string[]) {
  const { type, marketName, columns, columnLabels, eventId } = header;
  // That of a handicap market names the game's sides, that of a result has them in the order of the game's name.
  const game = type === MarketLayoutTypes.InternalDoubles && eventId;
  const firstSide = type === MarketLayoutTypes.WinTieWin && getMarketLayoutSeparator(eventName);
  return JSON.stringify([type, marketName, columns, columnLabels, game, firstSide, remark]);
}

export interface MarketGroupRequest {
  marketLayoutTemplate?: MarketLayoutTemplate;
  marketRow: DisplayRow;
  markets: ById<MarketRecord>;
  pillId: string;
  eventName: string;
  marketBlurbs: MarketBlurbs;
}

export interface RowsOfMarkets {
  listData: ContentRow[];
  allMarketIds: string[];
  marketsMissingPrices: string[];
}

/** Several markets in one table have a name of their own. */
function titleOf(template: MarketLayoutTemplate | undefined, row: DisplayRow, { marketName = '' }: MarketRecord) {
  if (template === MarketLayoutTemplate.Gamelines) return QVLocalisedString('markets.marketTitles.gamelines');
  return row.scorerDisplay?.title ?? marketName;
}

/** "Rafe Corvane - Total Points" */
const nameOfPlayer = (marketName: string) => marketName.split(' - ')[0] ?? marketName;

const typesOf = (rows: readonly MarketLayoutListItem[]) => [
  ...new Set(rows.flatMap((row) => (row.type === Kinds.Market ? [row.layoutProps.type] : []))),
];

/** A market's name and the rows under it; nothing where the document has none of the markets. */
export function generateLayoutDataForMarketsWithPrices({
  marketLayoutTemplate,
  marketRow,
  markets,
  pillId,
  eventName,
  marketBlurbs,
}: MarketGroupRequest): RowsOfMarkets | undefined {
  const { marketIds = [], scorerDisplay } = marketRow;
  const marketDetails = marketIds.flatMap((id) => markets[id] ?? []);
  const [first] = marketDetails;
  if (!first) return undefined;
  const id = `${pillId}-${generateMarketsGroupId(marketIds)}`;
  const rows = marketLayoutTypeForMarket({
    display: marketLayoutTemplate,
    id: `${id}-layout`,
    parentItemId: id,
    marketDetails,
    eventName,
    orderedMarketIds: marketIds,
    scorerDisplay,
    ...(first.runners?.[0]?.isPlayerSelection && { lineTitleOf: nameOfPlayer }),
  });
  if (rows.length === 0) return undefined;
  const allMarketIds = marketDetails.map(({ marketId }) => marketId);
  const name = getMarketNameDisplayObject(
    titleOf(marketLayoutTemplate, marketRow, first),
    id,
    allMarketIds,
    typesOf(rows),
  );
  const blurb = getMarketBlurbDisplayObject({ market: first, marketBlurbs, marketNameId: id });
  return { listData: [name, ...getMarketLayoutsWithBlurb(rows, blurb)], allMarketIds, marketsMissingPrices: [] };
}
