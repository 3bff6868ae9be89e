// For tests.
import type { RunnerInfo } from '#/store/prices/runnerInfo';
import type { RootState } from '#/store/storeTypes';
import { INITIAL_BETSLIP_STATE } from '../betslipSlice';
import { getDefaultRunnerDetails } from '../bets/singles';
import type { Bet, BetslipState, BetWithOdds, Selection } from '../betslipTypes';

const entry = (decimal: number) => ({ decimal, stringFormattedValue: String(decimal) });
/**
 * Both amounts are equal unless `toWin` is given: `wagered(5)` has decimal 5 and text '5' under
 * WAGER and TO_WIN alike.
 */
export const wagered = (wager: number, toWin = wager) => ({ WAGER: entry(wager), TO_WIN: entry(toWin) });

/** By "market-selection" key. */
export function singleOf(id: string, details: Partial<Selection> = {}): Selection {
  // 'A-1' gives market 'A' and selection '1', turned into the number 1 below. A key without a dash
  // would give NaN as its selection, and anything after a second dash is dropped.
  const [marketId = '', selectionId] = id.split('-');
  return { ...getDefaultRunnerDetails({ id, runner: { marketId, selectionId: Number(selectionId) } }), ...details };
}

/**
 * The legs are those of the singles with the same keys, in the order of `ids`. `details` comes
 * last in the bet and so replaces any default.
 */
export const multipleOf = (ids: readonly string[], details: Partial<Bet> = {}, decimalOdds?: number): BetWithOdds => ({
  bet: {
    legs: ids.flatMap((id) => singleOf(id).legs),
    numLines: 1,
    entryValue: {},
    rewardData: { rewards: {} },
    ...details,
  },
  oddsChange: 'NONE',
  winAvgOdds: decimalOdds === undefined ? undefined : { trueOdds: { decimalOdds: { decimalOdds } } },
});

export const openRunner: RunnerInfo = { runnerStatus: 'ACTIVE', oddsChange: 'NONE', handicapChange: 'NONE' };

interface Situation extends Partial<Omit<BetslipState, 'selections'>> {
  singles?: readonly Selection[];
  /** Every runner is open unless told otherwise; `undefined` for one without a price. */
  runners?: Record<string, RunnerInfo | undefined>;
  balance?: number;
  markets?: RootState['cache']['cmsContent']['markets'];
  events?: Record<string, { name: string }>;
}

/** What the betslip's selectors read of the store. */
export function stateOf({
  singles = [],
  runners = {},
  balance,
  markets = {},
  events = {},
  ...betslip
}: Situation): RootState {
  // Keyed by id, so of two singles with the same id the later one stays, while `selectionCount`
  // still counts both.
  const selections = Object.fromEntries(singles.map((single) => [single.id, single]));
  // `runners` must come last: an explicit `undefined` then overrides the open runner.
  const runnerInfos = { ...Object.fromEntries(singles.map(({ id }) => [id, openRunner])), ...runners };
  // A balance of 0 still makes a wallet; only a balance left out gives none.
  const coreAccountWallets = balance === undefined ? {} : { SPORTSBOOK_PLAYABLE: { balance } };
  const state = {
    account: {},
    appState: {},
    betslip: { ...INITIAL_BETSLIP_STATE, selections, selectionCount: singles.length, ...betslip },
    cache: { runnerInfos, cmsContent: { markets, events } },
    session: {},
    static: {},
    wallets: { collection: { coreAccountWallets } },
  };
  // Only some slices are filled, hence the cast. A selector that reads another one finds
  // `undefined`.
  return state as unknown as RootState;
}
