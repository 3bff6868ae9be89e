/*
 * Turns the selections that a page document places in a grid into button records, and gives the
 * keys by which their prices are looked up. There are two ways to price: the local formatter
 * merges live prices over the document's and works out text and lock itself, while the native one
 * passes on ids and a hint for writing the line. Both hand back the same blank button for a cell
 * that names no selection, and both leave the choice of variant to getVariant. The functions hold
 * no state, so the caller supplies live prices and highlights.
 */
import { HandicapVariant } from '#/content-components/oddsButton/marketRecord';
import { OddsButtonVariant, OddsMovement } from '#/content-components/oddsButton/oddsButtonSchema';
import type { GridButton } from '#/content-components/oddsGrid/oddsButtonGridSchema';
import type { CachedMarket } from '#/store/content/contentRecords';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import { OddsChange } from '#/store/prices/movement';
import type { RunnerInfo } from '#/store/prices/runnerInfo';
import { RunnerStatus } from '#/services/documents/betting';
import { formatHandicap, getVariant } from './oddsButtonTexts';

/** A selection as a page document places it. An empty record is a blank cell. */
export interface MarketGridItem {
  marketId?: string;
  selectionId?: number | string;
  label?: string;
  handicap?: number;
  /** The line is a spread: it shows its sign. */
  movingHandicap?: boolean;
  handicapPrefix?: string;
  decimalDisplayOdds?: { decimalOdds?: number };
  americanDisplayOdds?: { americanOddsInt?: number };
}
export type MarketGrid = readonly (readonly MarketGridItem[] | undefined)[];

/**
 * A change that isn't listed here gives undefined, and the button then shows no movement.
 */
const movements: Readonly<Partial<Record<OddsChange, OddsMovement>>> = {
  [OddsChange.DECREASE]: OddsMovement.DECREASE,
  [OddsChange.INCREASE]: OddsMovement.INCREASE,
  [OddsChange.NONE]: OddsMovement.NONE,
};

/**
 * One object serves every blank cell, so copy it before adding anything to it.
 */
const blank: GridButton = { variant: OddsButtonVariant.DEFAULT };

type Reference = MarketGridItem & { marketId: string; selectionId: number | string };
/**
 * Only undefined makes a cell blank: a selection id of 0 still counts. Passing this test also lets
 * the compiler treat both ids as present.
 */
export const isSelection = (item: MarketGridItem): item is Reference =>
  item.marketId !== undefined && item.selectionId !== undefined;

/**
 * Keys come row by row with blanks left out, so a key's position doesn't tell its column. Repeated
 * selections are kept.
 */
export const getRunnerIds = (marketGrid: MarketGrid): string[] =>
  marketGrid.flatMap((row = []) => row.filter(isSelection).map(getRunnerId));

/** "Badgers, Moneyline" */
export function describeSelection(markets: readonly (CachedMarket | undefined)[], cell: MarketGridItem) {
  const market = markets.find((known) => known?.marketId === cell.marketId);
  // Ids are compared as text, because a document may write "8" where the cached runner has 8. An
  // unknown market or runner leaves the description undefined.
  const runner = market?.runners?.find(({ selectionId }) => String(selectionId) === String(cell.selectionId));
  return runner && `${runner.runnerName}, ${market?.marketName}`;
}

interface LocalPricing {
  market: MarketGridItem;
  columnIndex: number;
  /** Nothing until the price service has answered for the runner. */
  runnerInfo: RunnerInfo | undefined;
  isHighlighted: boolean;
  currentOddsDisplayType: OddsDisplayType | undefined;
  excludeSuperText?: boolean;
  marketLayoutType?: string;
  useNativeRendering?: boolean;
}

/** The price service's word goes before the document's; without it the button is locked. */
export function localPricingRowFormatter({
  market,
  columnIndex,
  runnerInfo,
  isHighlighted,
  currentOddsDisplayType,
  excludeSuperText = false,
  marketLayoutType,
  useNativeRendering = false,
}: LocalPricing): GridButton {
  if (!isSelection(market)) return blank;
  const { marketId, selectionId, label, movingHandicap, handicapPrefix } = market;
  // Each format falls back to the document separately, so a live record that has only decimal odds
  // can still be joined by the document's American ones.
  const odds =
    getRunnerDisplayOdds(
      currentOddsDisplayType,
      runnerInfo?.decimalDisplayOdds?.decimalOdds ?? market.decimalDisplayOdds?.decimalOdds,
      runnerInfo?.americanDisplayOdds?.americanOddsInt ?? market.americanDisplayOdds?.americanOddsInt,
    ) ?? '';
  // A live line of 0 is an answer, not a gap: it replaces a document's 1.5, and formatHandicap
  // then gives no text for it.
  const handicap = runnerInfo?.handicap ?? market.handicap;
  const superText = excludeSuperText
    ? undefined
    : (formatHandicap(marketLayoutType, columnIndex, label, handicap, movingHandicap, handicapPrefix) ?? undefined);
  // An unknown runner isn't ACTIVE, so a document's +150 can be shown on a locked button. An
  // active runner without odds is locked too.
  const isPadlocked = odds === '' || runnerInfo?.runnerStatus !== RunnerStatus.ACTIVE;
  // A known runner without a recorded change reports NONE; an unknown one leaves the movement
  // undefined.
  return {
    odds,
    variant: getVariant(isHighlighted, isPadlocked),
    superText,
    marketId,
    selectionId,
    oddsChange: runnerInfo && movements[runnerInfo.oddsChange ?? OddsChange.NONE],
    useNativeRendering,
    useNativePricing: false,
  };
}

/**
 * The order decides: a label beats a prefix, and a prefix beats the sign. "Under" and "u" give
 * UNDER, and any other prefix gives OVER.
 */
function getHandicapVariant({ label, handicapPrefix, movingHandicap }: MarketGridItem): HandicapVariant {
  if (label) return HandicapVariant.CUSTOM;
  if (handicapPrefix) return /^u/i.test(handicapPrefix) ? HandicapVariant.UNDER : HandicapVariant.OVER;
  return movingHandicap ? HandicapVariant.SIGNED : HandicapVariant.HIDDEN;
}

/** The shell finds price, line and lock by itself. */
export function nativePricingRowFormatter({
  market,
  isHighlighted,
}: Pick<LocalPricing, 'market' | 'isHighlighted'>): GridButton {
  if (!isSelection(market)) return blank;
  // No price is read here, so the padlock is passed as false and the highlight alone chooses the
  // variant. The text is the document's label; a line without one is left to handicapVariant.
  return {
    variant: getVariant(isHighlighted, false),
    superText: market.label,
    handicapVariant: getHandicapVariant(market),
    marketId: market.marketId,
    selectionId: market.selectionId,
    useNativeRendering: true,
    useNativePricing: true,
  };
}
