import { formatHandicap, prefixNumberWithSign, runnerNameHasHandicap } from '#/config/text/handicaps';
import type { MyBetDetails, MyBetLeg, MyBetLegPart } from '#/services/documents/myBetRecords';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { BetGroup, myBetsIsOverUnder } from './myBetsVocabulary';

const firstPartOf = ({ legs }: Pick<MyBetDetails, 'legs'>) => legs[0]?.parts[0];

export const getEventMarketDescription = (bet: MyBetDetails) =>
  (firstPartOf(bet)?.eventMarketDescription ?? '').toUpperCase();

export const formatPartHandicap = ({ handicap }: MyBetLegPart, isOverUnder: boolean) =>
  formatHandicap(handicap, isOverUnder);

const joinWords = (...words: readonly (string | undefined)[]) => words.filter(Boolean).join(' ');

/** The names of alternate lines carry theirs already. */
export function getParlayLegRunnerName(part: MyBetLegPart, isOverUnder: boolean): string {
  const hasOwnLine = runnerNameHasHandicap(part.selectionName ?? '');
  return joinWords(part.selectionName, hasOwnLine ? undefined : formatPartHandicap(part, isOverUnder));
}

export const isAnswer = (name: string) => name === 'Yes' || name === 'No';

export function getParlayLegEventName(part: MyBetLegPart, isOverUnder: boolean, isWithoutMarket = false): string {
  const name = getParlayLegRunnerName(part, isOverUnder);
  if (isWithoutMarket) return name;
  // An answer follows its question: "Both Teams to Score Yes".
  return isAnswer(name) ? joinWords(part.eventMarketDescription, name) : joinWords(name, part.eventMarketDescription);
}

/** "Team A Moneyline, Team B Moneyline" */
export const getHeaderEventName = ({ legs }: { legs: readonly MyBetLeg[] }, isWithoutMarkets = false) =>
  legs
    .flatMap(({ legType, parts }) =>
      parts.map((part) => getParlayLegEventName(part, myBetsIsOverUnder(legType), isWithoutMarkets)),
    )
    .join(', ');

export const getLegCount = ({ legs }: MyBetDetails) => legs.length;

/** Legs that can still be bet on. */
export const getSavedLegCount = ({ legs }: MyBetDetails) =>
  legs.filter(({ result }) => result !== MyBetResult.UNAVAILABLE).length;

/** A saved bet of which nothing is left is called by what it was. */
export const getTitledLegCount = (bet: MyBetDetails) => (bet.isSaved && getSavedLegCount(bet)) || getLegCount(bet);

export function createParlayBetHeaderTitle(bet: MyBetDetails): string {
  const count = getTitledLegCount(bet);
  if (bet.isSaved && count === 1) return QVLocalisedString('myBets.single.title');
  return QVLocalisedString('myBets.parlay.title', { count });
}

/** College competitions go by their short names. */
export function getTeaserCompetitionName(competitionName: string): string {
  if (/NCAA\s?B/.test(competitionName)) return 'NCAAB';
  return /NCAA\s?F/.test(competitionName) ? 'NCAAF' : competitionName;
}

export const getTeaserTitle = (bet: MyBetDetails) =>
  QVLocalisedString('myBets.teaser.title', {
    count: getLegCount(bet),
    competition: getTeaserCompetitionName(firstPartOf(bet)?.competitionName ?? ''),
    spreadOffset: prefixNumberWithSign(bet.handicapSpread ?? 0),
  });

/** Of parlays by twos, threes and so on out of all legs. */
export const getRoundRobinTitle = (bet: MyBetDetails) =>
  QVLocalisedString('myBets.roundRobin.title', {
    size: betTypeToNumber(bet.betType),
    count: bet.numLines ?? 0,
  });

export function calculateBetTitle(bet: MyBetDetails, betGroup: BetGroup): string {
  const count = getLegCount(bet);
  switch (betGroup) {
    case BetGroup.PARLAY:
      return QVLocalisedString('myBets.parlay.title', { count });
    case BetGroup.SAME_GAME_PARLAY:
      return QVLocalisedString('myBets.sgp.title');
    case BetGroup.SGP_MULTI:
      return QVLocalisedString('myBets.sgpMulti.title', { count });
    case BetGroup.ROUND_ROBIN:
      return getRoundRobinTitle(bet);
    case BetGroup.TEASER:
      return getTeaserTitle(bet);
    default:
      return QVLocalisedString('myBets.single.title');
  }
}

/** The competitions of all selections, for analytics. */
export const getSportName = (legs: readonly MyBetLeg[]) =>
  legs
    .flatMap(({ parts }) => parts.map(({ competitionName }) => competitionName))
    .filter(Boolean)
    .join(',');
