import { AVB_EVENT, OUTRIGHT_EVENT } from '#/services/documents/content';
import { findParent, isEvent, isInPlay, type MarketParent } from '../../world/parents.ts';
import type { Market, Runner, World } from '../../world/worldTypes.ts';
import { badgeOf, jerseyOf } from './pictures.ts';
import { toWireOdds } from './odds.ts';

/** The markets on offer among these. Closed and forgotten ones are left out: the client takes them off its pages. */
export function findOpenMarkets(world: World, marketIds: readonly string[]): Market[] {
  return marketIds.flatMap((marketId) => {
    const market = world.markets.get(marketId);
    return market && market.status !== 'CLOSED' ? [market] : [];
  });
}

function toPrices({ selectionId, handicap, status, decimalOdds, previousDecimalOdds }: Runner, hasHistory: boolean) {
  return {
    selectionId,
    handicap,
    runnerStatus: status,
    winRunnerOdds: toWireOdds(decimalOdds),
    previousWinRunnerOdds: hasHistory ? previousDecimalOdds.map(toWireOdds) : [],
  };
}

/** Of a market only what moves. */
export function toMarketPrice(world: World, market: Market, hasHistory: boolean) {
  return {
    marketId: market.marketId,
    marketStatus: market.status,
    inPlay: isInPlay(world, market),
    runners: market.runners.map((runner) => toPrices(runner, hasHistory)),
  };
}

/** The pictures of a selection. */
export function describeRunner({ playerId, side }: Runner, parent: MarketParent | undefined) {
  if (!isEvent(parent)) return {};
  const team = [parent.home, parent.away].find(({ players }) => players.some((player) => player.playerId === playerId));
  const player = team?.players.find((candidate) => candidate.playerId === playerId);
  if (team && player) {
    const { number } = player;
    return {
      logo: jerseyOf(team, number),
      secondaryLogo: badgeOf(team),
      playerNumber: number,
      isPlayerSelection: true,
    };
  }
  if (side !== 'home' && side !== 'away') return {};
  return { logo: badgeOf(parent[side]), nameAbbr: parent[side].abbreviation };
}

/** A market as the content services attach it to their pages. */
export function toMarketAttachment(world: World, market: Market) {
  const parent = findParent(world, market.eventId);
  return {
    ...toMarketPrice(world, market, true),
    eventId: market.eventId,
    competitionId: parent?.competitionId,
    eventTypeId: parent?.eventTypeId,
    marketType: market.marketType,
    marketName: market.marketName,
    marketTime: parent?.openDate,
    marketLevels: [isEvent(parent) ? AVB_EVENT : OUTRIGHT_EVENT],
    associatedMarkets: [{ externalMarketId: market.marketId, eventTypeId: parent?.eventTypeId }],
    sgmMarket: isEvent(parent),
    runners: market.runners.map((runner) => ({
      ...toPrices(runner, true),
      runnerName: runner.name,
      result: runner.result,
      ...describeRunner(runner, parent),
    })),
  };
}
