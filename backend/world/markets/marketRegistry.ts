import type { Ids } from '../league.ts';
import type { Market, Runner } from '../worldTypes.ts';
import type { MarketDraft, RunnerDraft } from './marketDrafts.ts';

type Draft = Omit<MarketDraft, 'runners'> & { runners: (Omit<RunnerDraft, 'claim'> & Partial<RunnerDraft>)[] };

/** All markets, and which of them have changed since somebody last asked. */
export interface MarketRegistry {
  readonly markets: ReadonlyMap<string, Market>;
  /** The new market has no prices yet. */
  open(eventId: number, draft: Draft): Market;
  forget(marketIds: readonly string[]): void;
  noteChanges(markets: readonly Market[], now: number): void;
  takeChanges(): string[];
}

export function createMarketRegistry(ids: Ids): MarketRegistry {
  const markets = new Map<string, Market>();
  const changed = new Set<string>();
  return {
    markets,
    open(eventId, { runners, ...draft }) {
      const market: Market = {
        ...draft,
        marketId: `734.${ids.next('market')}`,
        eventId,
        status: 'OPEN',
        changedAt: 0,
        runners: runners.map((runner): Runner => ({
          ...runner,
          selectionId: runner.selectionId ?? ids.next('selection'),
          status: 'ACTIVE',
          probability: 0,
          decimalOdds: 0,
          previousDecimalOdds: [],
        })),
      };
      markets.set(market.marketId, market);
      return market;
    },
    forget(marketIds) {
      for (const marketId of marketIds) markets.delete(marketId);
    },
    noteChanges(changedMarkets, now) {
      for (const market of changedMarkets) {
        market.changedAt = now;
        changed.add(market.marketId);
      }
    },
    takeChanges() {
      const marketIds = [...changed].filter((marketId) => markets.has(marketId));
      changed.clear();
      return marketIds;
    },
  };
}
