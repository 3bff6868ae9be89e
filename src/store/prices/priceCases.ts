import { dequal } from 'dequal';
import { MarketStatus, RunnerFailureCode, RunnerStatus } from '#/services/documents/betting';
import { getTrueDecimalOddsOf, type OddsRecord } from '#/services/documents/odds';
import type { ReceivedMarkets } from '../content/contentActions';
import type { ById, ContentRunner, MarketRecord } from '../content/contentRecords';
import { getRunnerId } from '../core/getRunnerId';
import { calcHandicapChange, calcOddsChange, OddsChange } from './movement';
import {
  buildRunnerInfo,
  getFailureStatus,
  getRunnerStatus,
  getStatus,
  type RunnerInfo,
  type RunnerInfos,
} from './runnerInfo';

// Each case gives back the very map when nothing changed, else a new one in which only changed runners are new.

function layOver(infos: RunnerInfos, changes: Record<string, RunnerInfo>): RunnerInfos {
  return Object.keys(changes).length > 0 ? { ...infos, ...changes } : infos;
}

/** Content never overwrites a runner that has a price: the page may be older than the last price. */
export function receiveCMPContentReducer(infos: RunnerInfos, content: { markets?: ById<MarketRecord> }): RunnerInfos {
  const changes: Record<string, RunnerInfo> = {};
  for (const market of Object.values(content.markets ?? {})) {
    if (!market) continue;
    for (const runner of market.runners ?? []) {
      const key = getRunnerId({ marketId: market.marketId, selectionId: runner.selectionId });
      const isPriced = infos[key]?.americanDisplayOdds !== undefined;
      if (!isPriced && runner.winRunnerOdds?.americanDisplayOdds) changes[key] = buildRunnerInfo(key, runner);
    }
  }
  return layOver(infos, changes);
}

const takeOdds = ({ trueOdds, decimalDisplayOdds, americanDisplayOdds }: OddsRecord = {}): OddsRecord => ({
  trueOdds,
  decimalDisplayOdds,
  americanDisplayOdds,
});

const sameOdds = (first: OddsRecord, second: OddsRecord) =>
  first.trueOdds?.decimalOdds?.decimalOdds === second.trueOdds?.decimalOdds?.decimalOdds &&
  first.decimalDisplayOdds?.decimalOdds === second.decimalDisplayOdds?.decimalOdds &&
  first.americanDisplayOdds?.americanOddsInt === second.americanDisplayOdds?.americanOddsInt;

function reprice(
  key: string,
  known: RunnerInfo | undefined,
  market: MarketRecord,
  runner: ContentRunner,
): RunnerInfo | undefined {
  // A status that the answer leaves out says nothing: only a market that is known to be closed takes runners away.
  const ownStatus = runner.runnerStatus ?? known?.runnerStatus ?? RunnerStatus.SUSPENDED;
  const statusForAll = getStatus(market.marketStatus ?? MarketStatus.OPEN, ownStatus) ?? RunnerStatus.REMOVED;
  // The price service doesn't know where the customer is: only pricing opens such a runner again.
  const isBlocked = known?.isBlockedHere === true && statusForAll === RunnerStatus.ACTIVE;
  const runnerStatus = isBlocked ? RunnerStatus.SUSPENDED : statusForAll;
  const odds = runner.winRunnerOdds;
  if (!known) return odds ? { ...buildRunnerInfo(key, runner), runnerStatus } : undefined;
  const handicap = runner.handicap ?? known.handicap ?? 0;
  const isUnchanged =
    known.runnerStatus === runnerStatus && known.handicap === handicap && (!odds || sameOdds(known, odds));
  if (isUnchanged) return undefined;
  const { pricedTrueOdds: _formerlyOnShow, ...others } = known;
  return {
    ...(odds ? others : known),
    marketSelectionId: key,
    runnerStatus,
    handicap,
    handicapChange: calcHandicapChange({
      newHandicap: handicap,
      oldHandicap: known.handicap,
      previousMovement: known.handicapChange,
    }),
    ...(odds && {
      oddsChange: calcOddsChange({
        prevOdds: known.trueOdds?.decimalOdds,
        nextOdds: odds.trueOdds?.decimalOdds,
        lastMovement: known.oddsChange,
      }),
      ...takeOdds(odds),
    }),
  };
}

/** New prices from the price service. A market that comes without its runners, or has closed, speaks for all of them. */
export function receivePricesReducer(
  infos: RunnerInfos,
  { markets, marketsIdsToRemove }: Pick<ReceivedMarkets, 'markets' | 'marketsIdsToRemove'>,
): RunnerInfos {
  const changes: Record<string, RunnerInfo> = {};
  const statuses = new Map<string, MarketStatus>(marketsIdsToRemove.map((id) => [id, MarketStatus.CLOSED]));
  for (const market of Object.values(markets)) {
    if (!market) continue;
    if (market.marketStatus && !market.runners) statuses.set(market.marketId, market.marketStatus);
    for (const runner of market.runners ?? []) {
      const key = getRunnerId({ marketId: market.marketId, selectionId: runner.selectionId });
      const next = reprice(key, infos[key], market, runner);
      if (next) changes[key] = next;
    }
  }
  if (statuses.size === 0) return layOver(infos, changes);
  for (const key in infos) {
    const info = infos[key];
    const marketStatus = statuses.get(key.slice(0, key.lastIndexOf('-')));
    if (!info || !marketStatus || info.runnerStatus === RunnerStatus.REMOVED) continue;
    const runnerStatus = getStatus(marketStatus, info.runnerStatus) ?? RunnerStatus.REMOVED;
    if (runnerStatus !== info.runnerStatus) changes[key] = { ...info, runnerStatus };
  }
  return layOver(infos, changes);
}

interface RunnerOfLeg {
  marketId: string;
  selectionId: number;
  handicap?: number;
}

/** What a pricing answer says of one selection on the betslip. */
export type PricedSingle =
  | { key: typeof SingleBetslipDataType.NormalStraightBet; bet: { legs: RunnerOfLeg[] }; winAvgOdds?: OddsRecord }
  | {
      key: typeof SingleBetslipDataType.FailedRunnerStatusUpdate;
      marketId: string;
      selectionId: number;
      failureCode?: string;
      isClosed?: boolean;
      suspended?: boolean;
    };

export const SingleBetslipDataType = {
  NormalStraightBet: 'NormalStraightBet',
  FailedRunnerStatusUpdate: 'FailedRunnerStatusUpdate',
} as const;

type PricedStraight = Extract<PricedSingle, { winAvgOdds?: OddsRecord }>;
type RefusedSingle = Extract<PricedSingle, { failureCode?: string }>;

export function generateRunnerInfo({ bet, winAvgOdds }: PricedStraight, known: RunnerInfo): RunnerInfo {
  const { isBlockedHere: _wasBlocked, pricedTrueOdds: _formerlyOnShow, ...previous } = known;
  const isMarketPrice = getTrueDecimalOddsOf(winAvgOdds) === getTrueDecimalOddsOf(previous);
  const leg = bet.legs[0];
  return {
    ...previous,
    decimalDisplayOdds: winAvgOdds?.decimalDisplayOdds,
    americanDisplayOdds: winAvgOdds?.americanDisplayOdds,
    ...(!isMarketPrice && { pricedTrueOdds: winAvgOdds?.trueOdds }),
    marketSelectionId: previous.marketSelectionId ?? (leg && getRunnerId(leg)),
    runnerStatus: RunnerStatus.ACTIVE,
    oddsChange: calcOddsChange({
      nextOdds: winAvgOdds?.trueOdds?.decimalOdds,
      lastMovement: previous.oddsChange,
      prevOdds: previous.trueOdds?.decimalOdds,
    }),
    handicapChange: calcHandicapChange({
      newHandicap: leg?.handicap,
      oldHandicap: previous.handicap,
      previousMovement: previous.handicapChange,
    }),
    handicap: leg?.handicap ?? previous.handicap ?? 0,
  };
}

function refuseRunner(refusal: RefusedSingle, { isBlockedHere: _wasBlocked, ...known }: RunnerInfo): RunnerInfo {
  const next = { ...known, runnerStatus: getRunnerStatus(refusal) };
  const isBlocked = refusal.failureCode === RunnerFailureCode.SELECTION_BLOCKED_FOR_USER_COUNTRY;
  return isBlocked ? { ...next, isBlockedHere: true } : next;
}

export function implyBetsRunnerInfosReducer(
  infos: RunnerInfos,
  { singles = [] }: { singles?: PricedSingle[] },
): RunnerInfos {
  const changes: Record<string, RunnerInfo> = {};
  for (const single of singles) {
    if (single.key === SingleBetslipDataType.NormalStraightBet) {
      const leg = single.bet.legs[0];
      if (!leg) continue;
      const key = getRunnerId(leg);
      const next = generateRunnerInfo(single, infos[key] ?? {});
      if (!dequal(next, infos[key])) changes[key] = next;
    } else if (single.key === SingleBetslipDataType.FailedRunnerStatusUpdate) {
      const key = getRunnerId(single);
      const known = infos[key];
      const next = known && refuseRunner(single, known);
      if (next && !dequal(next, known)) changes[key] = next;
    }
  }
  return layOver(infos, changes);
}

/** A runner that was just added starts without a change to accept. */
export function addToBetslip(
  infos: RunnerInfos,
  { newSelections }: { newSelections: readonly RunnerOfLeg[] },
): RunnerInfos {
  const changes: Record<string, RunnerInfo> = {};
  for (const selection of newSelections) {
    const key = getRunnerId(selection);
    const known = infos[key];
    const isSettled = (change: OddsChange = OddsChange.NONE) => change === OddsChange.NONE;
    if (!known || (isSettled(known.handicapChange) && isSettled(known.oddsChange))) continue;
    changes[key] = { ...known, handicapChange: OddsChange.NONE, oddsChange: OddsChange.NONE };
  }
  return layOver(infos, changes);
}

/** What a refused placement says of the runners that it names. */
export interface PlacementFailure {
  doc?: {
    results?: {
      /** The reason of a refusal may name no runner. */
      runners?: { runner?: RunnerOfLeg; failureCode?: string }[];
      legs?: { leg?: { betRunners?: { runner: RunnerOfLeg }[] }; winOdds?: OddsRecord }[];
    }[];
  };
}

export function onFailureUpdateOddsReducer(infos: RunnerInfos, { doc }: PlacementFailure): RunnerInfos {
  const changes: Record<string, RunnerInfo> = {};
  for (const { runners = [], legs = [] } of doc?.results ?? []) {
    for (const { runner, failureCode } of runners) {
      if (!runner) continue;
      const key = getRunnerId(runner);
      const previous = infos[key] ?? {};
      const leg = legs.find(({ leg: placed }) =>
        placed?.betRunners?.some((entry) => getRunnerId(entry.runner) === key),
      );
      const next: RunnerInfo = { ...previous, runnerStatus: getFailureStatus(failureCode) };
      if (leg) {
        Object.assign(next, takeOdds(leg.winOdds));
        delete next.pricedTrueOdds;
        next.oddsChange = calcOddsChange({
          prevOdds: previous.trueOdds?.decimalOdds,
          nextOdds: leg.winOdds?.trueOdds?.decimalOdds,
          lastMovement: previous.oddsChange,
        });
        next.handicapChange = calcHandicapChange({
          newHandicap: runner.handicap,
          oldHandicap: previous.handicap,
          previousMovement: previous.handicapChange,
        });
        next.handicap = runner.handicap ?? previous.handicap ?? 0;
      }
      if (!dequal(next, infos[key])) changes[key] = next;
    }
  }
  return layOver(infos, changes);
}
