import { MarketStatus, RunnerFailureCode, RunnerStatus } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';
import type { ContentRunner } from '../content/contentRecords';
import { OddsChange } from './movement';

/** What the app knows of a runner's price. An entry made from a refusal may hold the status alone. */
export interface RunnerInfo extends OddsRecord {
  /**
   * Those of the odds on show, where these are the pricing service's. `trueOdds` stay the market's: whether it has moved,
   * and a new price is due, shows in them alone.
   */
  pricedTrueOdds?: OddsRecord['trueOdds'];
  marketSelectionId?: string;
  runnerStatus?: RunnerStatus;
  /** The customer's country may not bet on it, whatever its status. */
  isBlockedHere?: boolean;
  /** 0 when the runner has no line. */
  handicap?: number;
  handicapChange?: OddsChange;
  oddsChange?: OddsChange;
}

/** By runner key. */
export type RunnerInfos = Readonly<{ [runnerKey: string]: RunnerInfo | undefined }>;

/** What a bet at the odds on show wins is reckoned with these. */
export const getTrueOddsOnShow = ({ trueOdds, pricedTrueOdds = trueOdds }: RunnerInfo) => pricedTrueOdds;

export function buildRunnerInfo(marketSelectionId: string, runner: ContentRunner): RunnerInfo {
  const { americanDisplayOdds, decimalDisplayOdds, trueOdds } = runner.winRunnerOdds ?? {};
  return {
    marketSelectionId,
    runnerStatus: runner.runnerStatus,
    handicap: runner.handicap || 0,
    handicapChange: OddsChange.NONE,
    oddsChange: OddsChange.NONE,
    americanDisplayOdds,
    decimalDisplayOdds,
    trueOdds,
  };
}

/** The status that a runner shows: a suspended market suspends it. Nothing for a closed market. */
export function getStatus(
  marketStatus: MarketStatus | undefined,
  runnerStatus: RunnerStatus | undefined,
): RunnerStatus | undefined {
  if (marketStatus === MarketStatus.OPEN) return runnerStatus;
  return marketStatus === MarketStatus.SUSPENDED ? RunnerStatus.SUSPENDED : undefined;
}

/** Of a runner that pricing refused. */
export function getRunnerStatus({ isClosed, suspended }: { isClosed?: boolean; suspended?: boolean }): RunnerStatus {
  if (isClosed) return RunnerStatus.REMOVED;
  return suspended ? RunnerStatus.SUSPENDED : RunnerStatus.ACTIVE;
}

const suspensions: (string | undefined)[] = [RunnerFailureCode.MARKET_SUSPENDED, RunnerFailureCode.RUNNER_SUSPENDED];

/** Of a runner that placement refused. */
export function getFailureStatus(failureCode: string | undefined): RunnerStatus {
  if (suspensions.includes(failureCode)) return RunnerStatus.SUSPENDED;
  return failureCode === RunnerFailureCode.MARKET_NOT_FOUND ? RunnerStatus.REMOVED : RunnerStatus.ACTIVE;
}
