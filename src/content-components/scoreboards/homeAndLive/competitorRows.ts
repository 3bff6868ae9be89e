import { gamesOrLegsOf, scoreOf } from '#/live/model/scoreSelectors';
import { type HomeOrAway, type ScoreRecord, sideOf } from '#/live/model/scoreRecord';
import { sideInPossession } from '#/live/model/situationSelectors';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { getCurrentBatterOrPitcherName } from '../currentPlayer';
import { shouldHideCurrentScoresWhenFinished } from '../sportRules';

type Figure = number | string;

const isFigure = (figure: Figure | undefined): figure is Figure => figure !== undefined && figure !== '';

/** The games of the current set where there are any, then the score that moves. */
export function generateCompetitorScores(details: SportDetails, side: HomeOrAway): Figure[] {
  const record = details as ScoreRecord;
  return [gamesOrLegsOf(record, side), scoreOf(record, side)].filter(isFigure);
}

export const generateCompetitorPossession = (details: SportDetails, side: HomeOrAway) =>
  sideInPossession(details as ScoreRecord) === side;

/** "2 - 1", in the order of the event's name; nothing unless both sides have a figure. */
function joinSides(eventName: string | undefined, figureOf: (side: HomeOrAway) => Figure | undefined) {
  const competitors = getCompetitorsByEventName(eventName);
  const figures = competitors.map(({ homeOrAway }) => figureOf(homeOrAway));
  return competitors.length === 2 && figures.every(isFigure) ? figures.join(' - ') : undefined;
}

/**
 * The sets, or the score of a sport without sets. Rows that show the score beside the names leave room for the sets only
 * here.
 */
export function describeScoreline(eventName: string | undefined, details: SportDetails, hasScoreInRows: boolean) {
  const record = details as ScoreRecord;
  return joinSides(
    eventName,
    (side) => sideOf(record, side).sets ?? (hasScoreInRows ? undefined : scoreOf(record, side)),
  );
}

/** The games of the current set, or its legs. */
export const describeCurrentSet = (eventName: string | undefined, details: SportDetails) =>
  joinSides(eventName, (side) => gamesOrLegsOf(details as ScoreRecord, side));

export interface Game {
  name?: string;
  awayPitcherName?: string;
  homePitcherName?: string;
  /** While the game is on. */
  sportDetails?: SportDetails;
  /** It is on, and nobody has said yet how it stands. */
  isScoreAwaited?: boolean;
}

/** Blanks as wide as most scores: names take their place beside them before the score is there. */
const AWAITED_SCORE = '  ';

/** What stands beside a side's name: its score while the game is on, and who bats or pitches. Nothing for a row that is no side. */
export function describeCompetitor(label: string, { name: eventName, sportDetails: details, ...game }: Game) {
  const competitors = getCompetitorsByEventName(eventName);
  const side = competitors.length === 2 && competitors.find(({ name }) => name === label)?.homeOrAway;
  if (!side) return undefined;
  const pitcherName = side === 'HOME' ? game.homePitcherName : game.awayPitcherName;
  const currentPlayer = getCurrentBatterOrPitcherName(details, true, side, pitcherName);
  if (!details) return { currentPlayer, scoreList: game.isScoreAwaited ? [AWAITED_SCORE] : undefined };
  return {
    scoreList: generateCompetitorScores(details, side),
    hasPossession: generateCompetitorPossession(details, side),
    showCurrentScore: !(details.status === 'FINISHED' && shouldHideCurrentScoresWhenFinished(details.kind)),
    currentPlayer,
  };
}
