/*
 * Turns market records into the plain objects that market rows draw, tagged with the `type` of
 * their layout. Shared helpers copy the common fields, and a builder spreads them first and then
 * adds its own, so a later key replaces an earlier one. The order of runners comes from the
 * runnerOrder helpers and the grids from runnerGrids; the cricket turn and the sorting of totals
 * are done here. Nothing is kept between calls.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { ScorerDisplay } from '#/services/documents/records/cardRecords';
import type { ContentRunner, MarketRecord, SbcLayoutData } from '#/store/content/contentRecords';
import { MarketLayoutTypes, PartialMarketLayoutTypes } from './layoutKinds';
import type {
  ExternalDoublesLayout,
  ExternalDoublesListLayout,
  GamelinesLayout,
  HeadToHeadLayout,
  InternalDoublesLayout,
  InternalTriplesLayout,
  MarketLayoutListItem,
  OddsBoostRunnerLayout,
  OrderedRunner,
  RunnerEntry,
  SBCDoublesLayout,
  SBCGridLayout,
  ScorerLayout,
  ScorerRow,
  SingleSelectionLayout,
  SomeMarketDetails,
  VerticalLayout,
  WinTieWinLayout,
} from './layoutRecords';
import { getInternalDoublesMarketLayoutData, getInternalTriplesMarketLayoutData } from './runnerGrids';
import {
  getOrderedRunnersForAlternateTotalPoints,
  getOrderedRunnersForExternalDouble,
  getOrderedRunnersForHomeAndAwayMarket,
} from './runnerOrder';

// One builder for each layout: what a market row keeps of its markets. Prices are not in it, the odds buttons read them.

export const OVER_UNDER = ['over', 'under'] as const satisfies readonly [string, string];
/** The rows of a scorer table that show at first. */
const SCORER_LIMIT = 5;

/**
 * Used for a market without SBC data. Every such grid gets this same object, so changing it in one
 * layout would change it in all.
 */
const noSbcLayoutData: SbcLayoutData = {
  transformedRunners: [],
  marketLabels: { firstRunnerName: '', secondRunnerName: '' },
};

/**
 * An optional field that is empty, zero or false leaves its key out, so a player number of 0 is
 * dropped like a missing one. The id and name stand in each entry, the name even when undefined.
 */
export const mapRunnerData = (runners: readonly ContentRunner[] = []): RunnerEntry[] =>
  runners.map(({ runnerName, selectionId, logo, nameAbbr, secondaryLogo, playerNumber, isPlayerSelection }) => ({
    runnerName,
    selectionId,
    ...(logo && { logo }),
    ...(nameAbbr && { nameAbbr }),
    ...(secondaryLogo && { secondaryLogo }),
    ...(playerNumber && { playerNumber }),
    ...(isPlayerSelection && { isPlayerSelection }),
  }));

export const marketDetailsToSomeMarketDetails = ({
  marketId,
  marketName,
  eventId,
  inPlay,
  marketStatus,
}: MarketRecord): SomeMarketDetails => ({ marketId, marketName, eventId, inPlay, marketStatus });

/** The event that all of the markets belong to, if it is one. */
export function getSharedEventId(markets: readonly Pick<MarketRecord, 'eventId'>[]): number | undefined {
  const eventId = markets[0]?.eventId;
  // An empty list passes `every` and still gives undefined, since there is no first market. Events
  // 9 and 9 give 9; 9 and 8 give undefined.
  return markets.every((market) => market.eventId === eventId) ? eventId : undefined;
}

const describe = ({ eventId, marketName, eventTypeId, competitionId }: MarketRecord) => ({
  eventId,
  marketName,
  eventTypeId,
  competitionId,
});

/**
 * A limit of 0 counts as none: the key is left out for it as for undefined.
 */
const limitOf = (entitiesLimit: number | undefined) => (entitiesLimit ? { entitiesLimit } : {});

interface RunnerListInput {
  id: string;
  parentItemId: string;
  market: MarketRecord;
  entitiesLimit?: number;
  canBeMultiColumn?: boolean;
}

/**
 * Takes neither the limit nor the column flag from the input, so each builder adds what its layout
 * has. oddsBoostRunnerMarketLayoutType spreads this first and then puts the runners of its own
 * cell over those of the whole market.
 */
const listRunners = ({ id, parentItemId, market }: RunnerListInput) => ({
  ...describe(market),
  id,
  parentItemId,
  marketId: market.marketId,
  runners: mapRunnerData(market.runners),
});

export const singleSelectionLayoutType = (input: RunnerListInput): SingleSelectionLayout => ({
  ...listRunners(input),
  type: PartialMarketLayoutTypes.SingleSelection,
  canBeMultiColumn: input.canBeMultiColumn ?? false,
  cellIndex: 0,
  shouldDisplayStatsInRunner: input.market.shouldDisplayStatsInRunner,
  ...limitOf(input.entitiesLimit),
});

export const VerticalMarketLayoutType = (input: RunnerListInput): VerticalLayout => ({
  ...listRunners(input),
  type: PartialMarketLayoutTypes.VerticalMarket,
  canBeMultiColumn: input.canBeMultiColumn ?? false,
  cellIndex: 0,
  ...limitOf(input.entitiesLimit),
});

/** One cell of several, with the runners that it shows. */
export const oddsBoostRunnerMarketLayoutType = (
  input: RunnerListInput & { cellIndex: number; runners: readonly ContentRunner[] },
): OddsBoostRunnerLayout => ({
  ...listRunners(input),
  type: PartialMarketLayoutTypes.OddsBoostRunner,
  runners: mapRunnerData(input.runners),
  cellIndex: input.cellIndex,
  ...limitOf(input.entitiesLimit),
});

export const sbcGridLayoutRecord = (input: RunnerListInput): SBCGridLayout => ({
  ...listRunners(input),
  type: PartialMarketLayoutTypes.SBCGridMarket,
  canBeMultiColumn: false,
  cellIndex: 0,
  shouldDisplayStatsInRunner: input.market.shouldDisplayStatsInRunner,
  sbcLayoutData: input.market.sbcLayoutData ?? noSbcLayoutData,
});

/**
 * The grid is computed here, so the row holds cells rather than runners. SBC runners are passed
 * beside the market's own, and are undefined where the market has no SBC data.
 */
export const internalDoublesLayoutType = (
  id: string,
  market: MarketRecord,
  entitiesLimit?: number,
): InternalDoublesLayout => ({
  ...describe(market),
  id,
  marketId: market.marketId,
  type: MarketLayoutTypes.InternalDoubles,
  layoutData: getInternalDoublesMarketLayoutData({
    runners: market.runners ?? [],
    transformedRunners: market.sbcLayoutData?.transformedRunners,
    eventTypeId: market.eventTypeId,
  }),
  ...limitOf(entitiesLimit),
});

export const internalTriplesLayoutType = (
  id: string,
  market: MarketRecord,
  entitiesLimit?: number,
): InternalTriplesLayout => ({
  ...describe(market),
  id,
  marketId: market.marketId,
  type: MarketLayoutTypes.InternalTriples,
  layoutData: getInternalTriplesMarketLayoutData(market.runners ?? []),
  ...limitOf(entitiesLimit),
});

interface HomeAndAwayInput {
  id: string;
  market: MarketRecord;
  eventName: string | undefined;
  headerDisplayProps?: MarketLayoutListItem;
}

const describeSides = ({ id, market, headerDisplayProps }: HomeAndAwayInput) => ({
  ...describe(market),
  id,
  market: marketDetailsToSomeMarketDetails(market),
  headerDisplayProps,
});

/**
 * The draw, where asked for, stands between the sides: "Lions at Bears" gives Lions, draw, Bears.
 */
const orderSides = ({ market, eventName }: HomeAndAwayInput, withDraw: boolean) =>
  getOrderedRunnersForHomeAndAwayMarket(market.runners ?? [], eventName, withDraw);

/** The labels above a cricket match always begin with the home side, whatever the event's name says. */
function startWithHome(runners: OrderedRunner[], { runners: all = [], eventTypeId }: MarketRecord): OrderedRunner[] {
  const away = all.find(({ result }) => result?.type === 'AWAY');
  // With the away side first, as in "Lions at Bears", ids 12, 13, 11 become 11, 13, 12, and the
  // draw stays in the middle. If no runner has an AWAY result there is nothing to compare with,
  // and the order is kept.
  const isTurned = eventTypeId === EventTypeId.CRICKET && away && runners[0]?.selectionId === away.selectionId;
  // `reverse` works in place, hence the copy: the list passed in stays as it was.
  return isTurned ? [...runners].reverse() : runners;
}

export const winTieWinMarketLayoutType = (input: HomeAndAwayInput): WinTieWinLayout => ({
  ...describeSides(input),
  type: MarketLayoutTypes.WinTieWin,
  orderedRunners: startWithHome(orderSides(input, true), input.market),
});

export const headToHeadMarketLayoutType = (input: HomeAndAwayInput): HeadToHeadLayout => ({
  ...describeSides(input),
  type: MarketLayoutTypes.HeadToHead,
  orderedRunners: orderSides(input, false),
});

/** The first market of the group speaks for all; the order of the columns is given. */
export const gamelinesMarketLayoutType = (
  id: string,
  defaultMarket: MarketRecord,
  orderedMarketIds: readonly string[],
): GamelinesLayout => ({
  ...describe(defaultMarket),
  id,
  type: MarketLayoutTypes.Gamelines,
  defaultMarket: marketDetailsToSomeMarketDetails(defaultMarket),
  orderedMarketIds,
});

interface ExternalDoubleInput {
  id: string;
  market: MarketRecord;
  runnerNames: readonly [string, string];
  marketTitleOverride?: string;
  headerDisplayProps?: MarketLayoutListItem;
}

/**
 * An empty title counts as none, since a falsy value leaves the key out. The runners are kept as
 * selection ids alone, put in order by `runnerNames`.
 */
export const externalDoubleMarketLayoutType = ({
  id,
  market,
  runnerNames,
  marketTitleOverride,
  headerDisplayProps,
}: ExternalDoubleInput): ExternalDoublesLayout => ({
  ...describe(market),
  id,
  marketId: market.marketId,
  type: MarketLayoutTypes.ExternalDoubles,
  orderedRunners: getOrderedRunnersForExternalDouble(runnerNames, market.runners ?? []),
  inPlay: market.inPlay,
  ...(marketTitleOverride && { marketTitleOverride }),
  ...(headerDisplayProps && { headerDisplayProps }),
});

export const sbcDoublesMarketLayoutPropTypes = ({
  id,
  market,
  runnerNames,
}: ExternalDoubleInput): SBCDoublesLayout => ({
  ...describe(market),
  id,
  marketId: market.marketId,
  type: MarketLayoutTypes.SBCDoublesMarket,
  orderedRunners: getOrderedRunnersForExternalDouble(runnerNames, market.runners ?? []),
  inPlay: market.inPlay,
  sbcLayoutData: market.sbcLayoutData ?? { ...noSbcLayoutData, transformedMarketName: '' },
});

interface ExternalDoublesListInput {
  parentItemId: string;
  marketName: string | undefined;
  entitiesLimit: number | undefined;
}

/** Each total of one market as a line of its own, the lowest first. */
export function alternateTotalPointsLayoutType({
  market,
  headerDisplayProps,
  ...list
}: ExternalDoublesListInput & {
  market: MarketRecord;
  headerDisplayProps: MarketLayoutListItem | undefined;
}): ExternalDoublesListLayout {
  const { marketId, eventId, eventTypeId, competitionId, inPlay } = market;
  // Compared as numbers, because as text "47.5" would stand before "5.5". The spread gives a new
  // array of pairs, so the sort leaves its source alone.
  const lines = [...getOrderedRunnersForAlternateTotalPoints(market)].sort(
    ([first], [second]) => Number(first) - Number(second),
  );
  // `list` brings the parent id, the list's name and the limit, here passed on as given, even 0 or
  // undefined. The rows come from one market and so share its id; the total in `marketName` tells
  // them apart.
  return {
    ...list,
    type: MarketLayoutTypes.ExternalDoublesList,
    externalDoubleRows: lines.map(([line, orderedRunners]) => ({
      id: marketId,
      eventId,
      marketName: line,
      type: MarketLayoutTypes.ExternalDoubles,
      marketId,
      marketTitleOverride: line,
      orderedRunners,
      eventTypeId,
      competitionId,
      inPlay,
    })),
    ...(eventId && { eventId }),
    headerDisplayProps,
  };
}

/** A line for each market. */
export function externalDoubleMarketListLayoutType({
  markets,
  lineTitleOf,
  ...list
}: ExternalDoublesListInput & {
  markets: readonly MarketRecord[];
  /**
   * Gets an empty string for a market without a name. If it returns one, the line has no title
   * override.
   */
  lineTitleOf(marketName: string): string;
}): ExternalDoublesListLayout {
  // Undefined when the markets belong to several events, and then the list carries no event id at
  // all, while each row keeps its own.
  const eventId = getSharedEventId(markets);
  return {
    ...list,
    type: MarketLayoutTypes.ExternalDoublesList,
    externalDoubleRows: markets.map((market) =>
      externalDoubleMarketLayoutType({
        id: market.marketId,
        market,
        runnerNames: OVER_UNDER,
        marketTitleOverride: lineTitleOf(market.marketName ?? ''),
      }),
    ),
    ...(eventId && { eventId }),
  };
}

export function mapScorerSelectionRows(
  { selectionRows = [] }: ScorerDisplay,
  markets: readonly MarketRecord[],
): ScorerRow[] {
  // Runners of all the markets by selection id. For an id in several markets the last one wins:
  // with logos "old" and then "shirt" the row shows "shirt".
  const runners = new Map(
    markets.flatMap((market) => market.runners ?? []).map((runner) => [runner.selectionId, runner]),
  );
  // The document decides which rows there are and their order. A selection that no market holds
  // keeps its row, without pictures or number.
  return selectionRows.map(({ selectionId, runnerName = '' }) => {
    const { logo, secondaryLogo, playerNumber } = runners.get(selectionId) ?? {};
    return { selectionId, runnerName, logo, secondaryLogo, playerNumber };
  });
}

export function scorerMarketLayoutType(
  parentItemId: string,
  markets: readonly [MarketRecord, ...MarketRecord[]],
  scorerDisplay: ScorerDisplay,
): ScorerLayout {
  // The first market gives the ids for the whole table, so a different first market also changes
  // the row id, as in "parent-scorer-1". The tuple type rules out an empty list, which would fail
  // here.
  const [{ marketId, eventId, competitionId, eventTypeId }] = markets;
  return {
    id: `${parentItemId}-scorer-${marketId}`,
    type: MarketLayoutTypes.ScorerMarketLayout,
    parentItemId,
    eventId,
    marketName: scorerDisplay.title ?? '',
    competitionId,
    entitiesLimit: SCORER_LIMIT,
    rows: mapScorerSelectionRows(scorerDisplay, markets),
    columns: scorerDisplay.columns ?? [],
    eventTypeId,
  };
}
