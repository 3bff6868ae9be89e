import { EventTypeId } from '#/config/sports/eventTypeId';
import { prefixNumberWithSign } from '#/config/text/handicaps';
import { AVB_EVENT, OUTRIGHT_EVENT } from '#/services/documents/content';
import { type RunnerResult, RunnerResultType, type SbcLayoutData } from '#/store/content/contentRecords';
import { findParent, isEvent, isInPlay, type MarketParent } from '../../world/parents.ts';
import type { Market, Outright, Player, Runner, Side, SportEvent, World } from '../../world/worldTypes.ts';
import { badgeOf, plainJerseyOf } from './pictures.ts';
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

/** Whom a selection is on: a player of a team, or the team as a whole. */
export function findSubject(
  { playerId, side }: Runner,
  event: SportEvent,
): { team: Side; player?: Player } | undefined {
  for (const team of [event.home, event.away]) {
    const player = team.players.find((candidate) => candidate.playerId === playerId);
    if (player) return { team, player };
  }
  return side === 'home' || side === 'away' ? { team: event[side] } : undefined;
}

function findContender({ teamId }: Runner, season: Outright | undefined): { team: Side; player?: Player } | undefined {
  const team = season?.teams.find((candidate) => candidate.teamId === teamId);
  return team && { team };
}

interface RunnerPictures {
  logo?: string;
  secondaryLogo?: string;
  playerNumber?: number;
  isPlayerSelection?: boolean;
  nameAbbr?: string;
}

/** The pictures of a selection. */
export function describeRunner(runner: Runner, parent: MarketParent | undefined): RunnerPictures {
  const subject = isEvent(parent) ? findSubject(runner, parent) : findContender(runner, parent);
  if (!subject) return {};
  const { team, player } = subject;
  if (!player) return { logo: badgeOf(team), nameAbbr: team.abbreviation };
  const { number } = player;
  return {
    logo: plainJerseyOf(team),
    secondaryLogo: badgeOf(team),
    playerNumber: number,
    isPlayerSelection: true,
  };
}

const resultTypes: Partial<Record<NonNullable<Runner['side']>, RunnerResultType>> = {
  home: RunnerResultType.HOME,
  away: RunnerResultType.AWAY,
  draw: RunnerResultType.DRAW,
};

/** What of the game the selection is on, as far as the market layouts sort by it. */
function toBetSubject({ side, score }: Runner): RunnerResult | undefined {
  const type = side && resultTypes[side];
  if (!type && !score) return undefined;
  return { type, ...(score && { scoreHome: score.home, scoreAway: score.away }) };
}

/** Some markets of tennis come with their lines grouped: the two sides of each line beside each other. */
function groupLines({ marketType, runners }: Market, event: SportEvent): SbcLayoutData | undefined {
  const isSpread = marketType === 'ALTERNATE_HANDICAPS';
  if (event.eventTypeId !== EventTypeId.TENNIS || !(isSpread || marketType === 'TOTAL_SETS')) return undefined;
  const toLine = ({ selectionId, side, handicap }: Runner) => ({
    selectionId,
    label: isSpread ? prefixNumberWithSign(handicap) : `${side === 'over' ? 'O' : 'U'} ${handicap}`,
  });
  return {
    transformedRunners: runners.flatMap((runner, index) =>
      index % 2 === 0 ? [runners.slice(index, index + 2).map(toLine)] : [],
    ),
    marketLabels: isSpread
      ? { firstRunnerName: event.home.name, secondRunnerName: event.away.name }
      : { firstRunnerName: 'Over', secondRunnerName: 'Under' },
  };
}

/** A market as the content services attach it to their pages. */
export function toMarketAttachment(world: World, market: Market) {
  const parent = findParent(world, market.eventId);
  // A season has many contenders: the likeliest ones come first.
  const runners = isEvent(parent) ? market.runners : market.runners.toSorted((a, b) => a.decimalOdds - b.decimalOdds);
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
    sbcLayoutData: isEvent(parent) ? groupLines(market, parent) : undefined,
    // What happens next goes with no other selection of its game.
    sgmMarket: isEvent(parent) && market.runners.every(({ claim }) => claim !== undefined),
    runners: runners.map((runner) => ({
      ...toPrices(runner, true),
      runnerName: runner.name,
      result: toBetSubject(runner),
      ...describeRunner(runner, parent),
    })),
  };
}
