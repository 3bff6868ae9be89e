import { balancedLine, type Forecast, isHandicap } from '../model/claims.ts';
import type { Claim, Market, Quantity, Runner, SideName, SportEvent, Statistic } from '../worldTypes.ts';

export type RunnerDraft = Pick<Runner, 'name' | 'handicap' | 'side' | 'playerId' | 'teamId' | 'score'> & {
  claim: Claim;
  /** Of a selection that is the same one in several markets. */
  selectionId?: number;
};

export type MarketDraft = Pick<Market, 'marketType' | 'marketName' | 'inPlay' | 'winners' | 'lineStep'> & {
  runners: RunnerDraft[];
};

/** A part of the event that has markets of its own. */
export interface Scope {
  /** "FIRST_HALF_" */
  type: string;
  /** "1st Half " */
  name: string;
  periods?: readonly [number, number];
}

export const WHOLE_EVENT: Scope = { type: '', name: '' };

/** Half lines only (1), or whole ones too (0.5), on which bets can be void. */
export type LineStep = 0.5 | 1;

const SIDES = ['home', 'away'] as const;

const scoreQuantities = new Map<string, Quantity>();

/** One object for each quantity, so that markets on the same one share its forecast. */
function onScore(of: 'home' | 'away' | 'lead' | 'total' | 'lower', { periods }: Scope): Quantity {
  const key = `${of} ${periods}`;
  const quantity = scoreQuantities.get(key) ?? (periods ? { of, periods } : { of });
  scoreQuantities.set(key, quantity);
  return quantity;
}

function sideRunner(event: SportEvent, side: SideName, claim: Claim, handicap = 0): RunnerDraft {
  return { name: event[side].name, side, teamId: event[side].teamId, handicap, claim };
}

/** Two ways; a draw, where there can be one, makes bets void. */
export function moneyLine(event: SportEvent, scope = WHOLE_EVENT, marketName = `${scope.name}Moneyline`): MarketDraft {
  const quantity = onScore('lead', scope);
  return {
    marketType: `${scope.type}MONEY_LINE`,
    marketName,
    inPlay: true,
    winners: 'one',
    runners: [sideRunner(event, 'home', { quantity, above: 0 }), sideRunner(event, 'away', { quantity, below: 0 })],
  };
}

export function winDrawWin(event: SportEvent, marketName: string, scope = WHOLE_EVENT): MarketDraft {
  const quantity = onScore('lead', scope);
  return {
    marketType: `${scope.type}WIN_DRAW_WIN`,
    marketName,
    inPlay: true,
    winners: 'one',
    runners: [
      sideRunner(event, 'home', { quantity, above: 0.5 }),
      { name: 'Draw', side: 'draw', handicap: 0, claim: { quantity, above: -0.5, below: 0.5 } },
      sideRunner(event, 'away', { quantity, below: -0.5 }),
    ],
  };
}

export function spread(
  event: SportEvent,
  forecast: Forecast,
  lineStep: LineStep,
  scope = WHOLE_EVENT,
  marketName = `${scope.name}Spread`,
): MarketDraft {
  const quantity = onScore('lead', scope);
  const line = balancedLine(forecast(quantity), lineStep);
  return {
    marketType: `${scope.type}SPREAD`,
    marketName,
    inPlay: true,
    winners: 'one',
    lineStep,
    runners: [
      sideRunner(event, 'home', { quantity, above: line }, -line),
      sideRunner(event, 'away', { quantity, below: line }, line),
    ],
  };
}

function overUnder(quantity: Quantity, line: number, nameOf = (word: string) => word): RunnerDraft[] {
  return [
    { name: nameOf('Over'), side: 'over', handicap: line, claim: { quantity, above: line } },
    { name: nameOf('Under'), side: 'under', handicap: line, claim: { quantity, below: line } },
  ];
}

export function total(forecast: Forecast, lineStep: LineStep, marketName: string, scope = WHOLE_EVENT): MarketDraft {
  const quantity = onScore('total', scope);
  return {
    marketType: `${scope.type}TOTAL`,
    marketName: scope.name + marketName,
    inPlay: true,
    winners: 'one',
    lineStep,
    runners: overUnder(quantity, balancedLine(forecast(quantity), lineStep)),
  };
}

export function sideTotals(
  event: SportEvent,
  forecast: Forecast,
  lineStep: LineStep,
  marketName: string,
  scope = WHOLE_EVENT,
): MarketDraft[] {
  return SIDES.map((side) => ({
    ...total(forecast, lineStep, marketName, scope),
    marketType: `${scope.type}${side.toUpperCase()}_TOTAL`,
    marketName: `${event[side].name} ${scope.name}${marketName}`,
    runners: overUnder(onScore(side, scope), balancedLine(forecast(onScore(side, scope)), lineStep)),
  }));
}

const signed = (line: number) => (line > 0 ? `+${line}` : `${line}`);

/** Lines on both sides of the main one. They don't move, so their names hold them. */
export function alternateSpreads(
  event: SportEvent,
  forecast: Forecast,
  gap: number,
  scope = WHOLE_EVENT,
  marketName = 'Alternate Spread',
): MarketDraft {
  const quantity = onScore('lead', scope);
  const tail = forecast(quantity);
  return {
    marketType: 'ALTERNATE_HANDICAPS',
    marketName,
    inPlay: true,
    winners: 'pairs',
    runners: linesAround(balancedLine(tail, 1), gap)
      .filter((line) => isHandicap(line, tail))
      .flatMap((line) => [
        named(sideRunner(event, 'home', { quantity, above: line }, -line)),
        named(sideRunner(event, 'away', { quantity, below: line }, line)),
      ]),
  };
}

function named(runner: RunnerDraft): RunnerDraft {
  return { ...runner, name: `${runner.name} ${signed(runner.handicap)}` };
}

export function alternateTotals(forecast: Forecast, gap: number, marketName: string, scope = WHOLE_EVENT): MarketDraft {
  const quantity = onScore('total', scope);
  return {
    marketType: 'ALTERNATE_TOTALS',
    marketName,
    inPlay: true,
    winners: 'pairs',
    runners: linesAround(balancedLine(forecast(quantity), 1), gap)
      .filter((line) => line > 0)
      .flatMap((line) => overUnder(quantity, line, (word) => `${word} ${line}`)),
  };
}

function linesAround(line: number, gap: number): number[] {
  return [-3, -2, -1, 1, 2, 3].map((steps) => line + steps * gap);
}

export function bothScore(): MarketDraft {
  const quantity = onScore('lower', WHOLE_EVENT);
  return {
    marketType: 'BOTH_TEAMS_TO_SCORE',
    marketName: 'Both Teams To Score',
    inPlay: true,
    winners: 'one',
    runners: [
      { name: 'Yes', handicap: 0, claim: { quantity, above: 0.5 } },
      { name: 'No', handicap: 0, claim: { quantity, below: 0.5 } },
    ],
  };
}

export function correctScore(
  event: SportEvent,
  marketName: string,
  scores: readonly (readonly [home: number, away: number])[],
): MarketDraft {
  return {
    marketType: 'CORRECT_SCORE',
    marketName,
    inPlay: false,
    winners: 'any',
    runners: scores.map(([home, away]) => ({
      name: scoreName(event, home, away),
      handicap: 0,
      score: { home, away },
      claim: { quantity: { of: 'score', home, away }, above: 0.5 },
    })),
  };
}

function scoreName({ home, away }: SportEvent, homeScore: number, awayScore: number): string {
  if (homeScore === awayScore) return `Draw ${homeScore}-${awayScore}`;
  return homeScore > awayScore ? `${home.name} ${homeScore}-${awayScore}` : `${away.name} ${awayScore}-${homeScore}`;
}

/** One market of players who are to reach a number: "Anytime Goalscorer". */
export function playersTo(
  event: SportEvent,
  marketType: string,
  marketName: string,
  statistic: Statistic,
  places: readonly number[],
  atLeast = 1,
): MarketDraft {
  return {
    marketType,
    marketName,
    inPlay: true,
    winners: 'any',
    runners: playersAt(event, places).map(({ playerId, name }) => ({
      name,
      playerId,
      selectionId: playerId,
      handicap: 0,
      claim: { quantity: { of: 'player', playerId, statistic }, above: atLeast - 0.5 },
    })),
  };
}

/** An over/under market for each of the players: "Rafe Corvane - Total Points". */
export function playerTotals(
  event: SportEvent,
  forecast: Forecast,
  marketType: string,
  marketName: string,
  statistic: Statistic,
  places: readonly number[],
): MarketDraft[] {
  return playersAt(event, places).map(({ playerId, name }) => {
    const quantity: Quantity = { of: 'player', playerId, statistic };
    return {
      marketType,
      marketName: `${name} - ${marketName}`,
      inPlay: true,
      winners: 'one',
      lineStep: 1,
      runners: overUnder(quantity, balancedLine(forecast(quantity), 1)).map((runner) => ({
        ...runner,
        playerId,
      })),
    };
  });
}

/** The best of both sides first: long lists show only their beginning. */
function playersAt(event: SportEvent, places: readonly number[]) {
  return places.flatMap((place) => SIDES.flatMap((side) => event[side].players[place] ?? []));
}
