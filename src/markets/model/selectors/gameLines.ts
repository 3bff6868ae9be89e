import { createSelector } from '@reduxjs/toolkit';
import { runnerNameContainsOverUnderKeyword } from '#/config/text/handicaps';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { type CachedMarket, type CachedRunner, RunnerResultType } from '#/store/content/contentRecords';
import { getMarkets } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { type Competitor, EventSeparatorType, getCompetitorsByEventName } from '../layout/eventNames';
import { getMarketLayoutSeparatorType } from './eventTitles';

export interface GameLine {
  name: string;
  logo?: string;
  nameAbbr?: string;
  /** The team's own, by which its place in the rankings is known. */
  selectionId?: number;
  /** The team's pitcher, in baseball. */
  pitcherName?: string;
  /** One for each market, in the order of the columns. */
  selections: readonly {
    marketId: string;
    selectionId: number | undefined;
    /** Only of its total, which is no team's. */
    gameMarketName?: string;
  }[];
}

const isOver = ({ runnerName = '' }: CachedRunner) => /\bover\b/i.test(runnerName);

/** The team's runner; of a total, over stands in the upper line and under in the lower. */
function findRunner({ runners = [] }: CachedMarket, side: Competitor['homeOrAway'], isUpperLine: boolean) {
  const ofTeam = runners.find(({ result }) => result?.type === side);
  if (ofTeam || runners.some(({ result }) => result?.type && result.type !== RunnerResultType.DRAW)) return ofTeam;
  const over = runners.find(isOver);
  return isUpperLine ? (over ?? runners[0]) : runners.find((runner) => runner !== (over ?? runners[0]));
}

interface GameLinesRequest {
  eventId?: number;
  orderedMarketIds: readonly string[];
}

/** The two teams of a game as lines, in the order of the event's name, with their price in each of the markets. */
export const createMapMarketsToGameLines = () =>
  createSelector(
    getMarkets,
    (state: RootState, { eventId }: GameLinesRequest) => getEventCMSContent(state, { eventId }),
    (state: RootState, { eventId }: GameLinesRequest) => getMarketLayoutSeparatorType(state, { eventId }),
    (_state: RootState, { orderedMarketIds }: GameLinesRequest) => orderedMarketIds,
    (markets, event, separator, marketIds): GameLine[] => {
      const competitors = getCompetitorsByEventName(event?.name);
      const sides = separator === EventSeparatorType.AT ? (['AWAY', 'HOME'] as const) : (['HOME', 'AWAY'] as const);
      return sides.map((side, line) => {
        const found = marketIds.map((marketId) => {
          const market = markets[marketId];
          return { marketId, marketName: market?.marketName, runner: market && findRunner(market, side, line === 0) };
        });
        const ofTeam = found.find(({ runner }) => runner?.result?.type === side)?.runner;
        return {
          name: competitors.find(({ homeOrAway }) => homeOrAway === side)?.name ?? ofTeam?.runnerName ?? '',
          logo: ofTeam?.logo,
          nameAbbr: ofTeam?.nameAbbr,
          selectionId: ofTeam?.selectionId,
          pitcherName: side === 'HOME' ? event?.homePitcherName : event?.awayPitcherName,
          selections: found.map(({ marketId, marketName, runner }) => ({
            marketId,
            selectionId: runner?.selectionId,
            gameMarketName: runnerNameContainsOverUnderKeyword(runner?.runnerName ?? '') ? marketName : undefined,
          })),
        };
      });
    },
  );
