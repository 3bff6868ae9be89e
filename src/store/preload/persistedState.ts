import type { AppStorage } from '#/config/storage/storageTypes';
import { MarketStatus } from '#/services/documents/betting';
import type { RootState } from '../storeTypes';

const STORE_KEY = 'persistedState';

/** What an earlier run left, as far as it is there. */
export interface PersistedState {
  static?: Partial<Pick<RootState['static'], 'teaserCompetitions' | 'states'>>;
  account?: { session?: { created?: string | null } };
  cache?: {
    cmsContent?: Partial<Pick<RootState['cache']['cmsContent'], 'events' | 'markets'>>;
    runnerInfos?: RootState['cache']['runnerInfos'];
  };
  betslip?: Partial<RootState['betslip']>;
  savedBets?: RootState['savedBets'];
  obp?: Partial<RootState['obp']>;
}

export function getPersistedState(storage: AppStorage): PersistedState {
  try {
    const stored: unknown = JSON.parse(storage.getItem(STORE_KEY) || '{}');
    return stored && typeof stored === 'object' && !Array.isArray(stored) ? stored : {};
  } catch {
    return {};
  }
}

const keepBy = <Value>(record: Readonly<Record<string, Value>>, isKept: (value: Value, key: string) => boolean) =>
  Object.fromEntries(Object.entries(record).filter(([key, value]) => isKept(value, key)));

/** Past events and closed markets go, or the storage would grow with every run; what the betslip names stays. */
function selectCache({ cache, betslip }: RootState): PersistedState['cache'] {
  const selected = new Set(
    Object.values(betslip.selections).flatMap(({ legs }) => legs.map(({ marketId }) => marketId)),
  );
  const markets = keepBy(
    cache.cmsContent.markets,
    (market, marketId) =>
      selected.has(marketId) || (market !== undefined && market.marketStatus !== MarketStatus.CLOSED),
  );
  const needed = new Set(Object.keys(markets));
  const selectedEvents = new Set([...selected].map((marketId) => markets[marketId]?.eventId));
  const isUpcoming = (openDate: string | undefined) => openDate !== undefined && Date.parse(openDate) > Date.now();
  return {
    cmsContent: {
      markets,
      events: keepBy(
        cache.cmsContent.events,
        (event) => event !== undefined && (isUpcoming(event.openDate) || selectedEvents.has(event.eventId)),
      ),
    },
    runnerInfos: keepBy(cache.runnerInfos, (_info, key) => needed.has(key.slice(0, key.lastIndexOf('-')))),
  };
}

function selectBetslip({ betslip }: RootState): PersistedState['betslip'] {
  const {
    isBetNowButtonDisabled: _disabled,
    requestingBetslipBets: _requesting,
    checkingOdds: _checking,
    placingBetStatus: _placing,
    betslipMode: _mode,
    quickActionMode: _quickAction,
    previousQuickActionMode: _previous,
    retainedSelections: _retained,
    isOverlayVisible: _overlay,
    teaserRoundRobinTabs: _tabs,
    ...kept
  } = betslip;
  const { requestingBets: _pricing, ...roundRobin } = betslip.roundRobin;
  return { ...kept, roundRobin };
}

/** Members that the bet builder starts without: its betslip and its placement. */
const transientObpKeys = ['betPlacementStatus', 'betslip', 'betslipMode', 'currentPageSource', 'quotedSelections'];

/** Never a token, a location, bot-defence headers or a placing status: only what the next start reads. */
export function selectPersistedState(state: RootState): PersistedState {
  return {
    static: { teaserCompetitions: state.static.teaserCompetitions, states: state.static.states },
    account: { session: { created: state.account.session.created?.toISOString() } },
    cache: selectCache(state),
    betslip: selectBetslip(state),
    savedBets: { ...state.savedBets, placedBetSavedId: undefined },
    obp: keepBy(state.obp as never, (_value, key) => !transientObpKeys.includes(key)),
  };
}

export function setPersistedState(storage: AppStorage, state: RootState) {
  storage.setItem(STORE_KEY, JSON.stringify(selectPersistedState(state)));
}
