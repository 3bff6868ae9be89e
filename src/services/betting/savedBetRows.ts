import {
  formatHandicap,
  prefixNumberWithSign,
  runnerNameContainsOverUnderKeyword,
  runnerNameHasHandicap,
} from '#/config/text/handicaps';
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import { EventContentDisplayTypes } from '../documents/content';
import type { OddsRecord } from '../documents/odds';
import type { BetRunner } from './betDefinitions';
import type { ImplyBetLeg } from './sibMethods';

type Runner = BetRunner['runner'];

interface PricedCombination {
  legCombinations?: { runners?: Runner[] }[];
  winAvgOdds?: OddsRecord;
}

/** What a pricing answer says of one saved bet. */
export interface SavedBetPricing {
  betslipDocument: {
    sameGameMultiples?: {
      betCombination?: PricedCombination;
      sameGameParlays?: number;
      selections?: number;
    };
    sameGameParlay?: { betCombinations?: PricedCombination[] };
    parlay?: PricedCombination;
    singles?: { key: string; bet?: { legs: Runner[] }; winAvgOdds?: OddsRecord }[];
    markets?: ById<CachedMarket>;
  };
  runnersWithHandicaps: Runner[];
  /** By market id. */
  marketEventNames: Readonly<Record<string, string | undefined>>;
}

export interface BetHeader {
  kind: 'SGPMulti' | 'SGP' | 'Parlay' | 'SavedStraight';
  title: string;
  price: string;
  concatenatedName?: string;
  /** What the selections are on, each game once: "Bears @ Lions, Jets @ Bills". */
  games?: string;
  sgpLegCount?: number;
  straightLegCount?: number;
}

type HeaderRowKind = 'SavedSGPMultiBetRow' | 'SavedSGPBetRow' | 'SavedParlayBetRow' | 'SavedStraightBetRow';

export type SavedBetRow = { type: typeof EventContentDisplayTypes.BetType; key: string } & (
  | { kind: HeaderRowKind; betHeader: BetHeader }
  | { kind: 'SavedBetDetailsRow'; savedBetKey: string; runners: Runner[] }
  | { kind: 'SpaceRow' }
);

const type = EventContentDisplayTypes.BetType;

const toPrice = (odds: OddsRecord | undefined) => prefixNumberWithSign(odds?.americanDisplayOdds?.americanOddsInt ?? 0);

const createHeader = (kind: HeaderRowKind, key: string, betHeader: BetHeader): SavedBetRow => ({
  type,
  kind,
  key,
  betHeader,
});

const sameSelection = (first: unknown, second: unknown) => String(first) === String(second);

/** "Bears, Moneyline, Over, Total Points" */
function concatenateNames({ legCombinations = [] }: PricedCombination, markets: ById<CachedMarket> = {}): string {
  return legCombinations
    .flatMap(({ runners }) => {
      const runner = runners?.[0];
      const market = runner && markets[runner.marketId];
      if (!market) return [];
      const named = market.runners?.find(({ selectionId }) => sameSelection(selectionId, runner.selectionId));
      return [named?.runnerName ?? '', market.marketName ?? ''];
    })
    .join(', ');
}

const nameGames = ({ legCombinations = [] }: PricedCombination, names: SavedBetPricing['marketEventNames']): string => {
  const games = legCombinations.flatMap(({ runners }) => (runners ?? []).map(({ marketId }) => names[marketId]));
  return [...new Set(games)].filter(Boolean).join(', ');
};

export function formatRunnerName(name: string, handicap: number | undefined): string {
  if (!handicap || runnerNameHasHandicap(name)) return name;
  return `${name} ${formatHandicap(handicap, runnerNameContainsOverUnderKeyword(name))}`;
}

function buildStraight(pricing: SavedBetPricing, key: string): SavedBetRow | undefined {
  const { singles = [], markets = {} } = pricing.betslipDocument;
  const [single] = singles;
  const leg = single?.bet?.legs[0];
  if (singles.length !== 1 || single?.key !== 'NormalStraightBet' || !leg) return undefined;

  const { marketId, selectionId } = leg;
  const market = markets[marketId];
  const runner = market?.runners?.find((candidate) => sameSelection(candidate.selectionId, selectionId));
  const priced = pricing.runnersWithHandicaps.find(
    (candidate) => sameSelection(candidate.selectionId, selectionId) && candidate.marketId === marketId,
  );
  return createHeader('SavedStraightBetRow', `${key}-straight-bet`, {
    kind: 'SavedStraight',
    title: formatRunnerName(runner?.runnerName ?? '', priced?.handicap),
    concatenatedName: [market?.marketName ?? '', pricing.marketEventNames[marketId] ?? ''].join('\n'),
    price: toPrice(single.winAvgOdds),
  });
}

function buildSGPM({ betslipDocument: { sameGameMultiples = {} } }: SavedBetPricing, key: string): SavedBetRow {
  const { betCombination, sameGameParlays, selections } = sameGameMultiples;
  return createHeader('SavedSGPMultiBetRow', `${key}-sgp-multi-bet`, {
    kind: 'SGPMulti',
    title: QVLocalisedString('myBets.sgpMulti.title', { count: betCombination?.legCombinations?.length ?? 0 }),
    sgpLegCount: sameGameParlays,
    straightLegCount: selections,
    price: toPrice(betCombination?.winAvgOdds),
  });
}

const describe = (bet: PricedCombination, { betslipDocument, marketEventNames }: SavedBetPricing) => ({
  concatenatedName: concatenateNames(bet, betslipDocument.markets),
  games: nameGames(bet, marketEventNames),
  price: toPrice(bet.winAvgOdds),
});

const buildSGP = (bet: PricedCombination, pricing: SavedBetPricing, key: string): SavedBetRow =>
  createHeader('SavedSGPBetRow', `${key}-sgp-bet`, {
    kind: 'SGP',
    title: QVLocalisedString('myBets.sgp.title'),
    ...describe(bet, pricing),
  });

const buildParlay = (bet: PricedCombination, pricing: SavedBetPricing, key: string): SavedBetRow =>
  createHeader('SavedParlayBetRow', `${key}-parlay-bet`, {
    kind: 'Parlay',
    title: QVLocalisedString('myBets.parlay.title', { count: bet.legCombinations?.length ?? 0 }),
    ...describe(bet, pricing),
  });

/** Nothing for a bet that can't be placed any more. */
function getStructureOfSavedBetBody(pricing: SavedBetPricing, key: string): SavedBetRow | undefined {
  const { sameGameMultiples, sameGameParlay, parlay } = pricing.betslipDocument;
  if (sameGameMultiples?.betCombination?.legCombinations) return buildSGPM(pricing, key);
  const sgp = sameGameParlay?.betCombinations?.[0];
  if (sgp) return sgp.legCombinations && buildSGP(sgp, pricing, key);
  if (parlay?.legCombinations?.length) return buildParlay(parlay, pricing, key);
  return buildStraight(pricing, key);
}

const buildExpiredBet = (key: string): SavedBetRow =>
  createHeader('SavedStraightBetRow', `${key}-expired-bet`, {
    kind: 'SavedStraight',
    title: 'Bet Unavailable',
    concatenatedName: 'Saved bet contains at least one leg that is no longer available',
    price: '',
  });

function getSavedBetActions(key: string, betLegs: readonly ImplyBetLeg[]): SavedBetRow | undefined {
  if (!key || betLegs.length === 0) return undefined;
  const runners = betLegs.flatMap((leg) =>
    leg.betRunners.map(({ runner: { marketId, selectionId } }) => ({ marketId, selectionId })),
  );
  return { type, kind: 'SavedBetDetailsRow', key: `${key}-bet-details`, savedBetKey: key, runners };
}

/** The rows of one saved bet, under its key. */
export function transformResponseForSavedBets(
  pricing: SavedBetPricing,
  key: string,
  betLegs: readonly ImplyBetLeg[],
): Record<string, SavedBetRow[]> {
  const details = getSavedBetActions(key, betLegs);
  const header = getStructureOfSavedBetBody(pricing, key) ?? (details && buildExpiredBet(key));
  const rows = [header, details].filter((row) => row !== undefined);
  const last = rows.at(-1);
  return { [key]: last ? [...rows, { type, kind: 'SpaceRow', key: `space-${last.key}` }] : [] };
}
