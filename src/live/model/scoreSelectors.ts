/*
 * Reads the scores of either side out of a record that may belong to any sport. Plain functions
 * take the record and a side and choose the member that the sport fills; scoreSelector and
 * sideSelector turn them into factories of memoized selectors. Figures that stand beside the main
 * score come out as text, empty when missing, while the score itself may be a number, a text or
 * undefined.
 */
import type { RootState } from '#/store/storeTypes';
import { SportDetailsType } from './liveVocabulary';
import {
  type HomeOrAway,
  opponentOf,
  type ScoreProps,
  type ScoreRecord,
  scoreSelector,
  type SideScore,
  sideOf,
  sideSelector,
} from './scoreRecord';

type Figures = readonly number[];

/**
 * One shared list, so that a side without figures gets the same reference each time and isn't
 * taken for changed.
 */
const none: Figures = [];
/** By sport, the member that counts period by period. */
const figuresPerPeriod: Readonly<Partial<Record<string, (side: SideScore) => Figures | undefined>>> = {
  [SportDetailsType.BASKETBALL]: (side) => side.pointsPerPeriod,
  [SportDetailsType.AMERICANFOOTBALL]: (side) => side.pointsPerPeriod,
  [SportDetailsType.ICEHOCKEY]: (side) => side.pointsPerPeriod,
  [SportDetailsType.TENNIS]: (side) => side.gamesPerSet,
  [SportDetailsType.TABLETENNIS]: (side) => side.pointsPerSet,
  [SportDetailsType.BASEBALL]: (side) => side.runsPerInning,
};

/** One side's figures in the order of the periods; an empty list for a sport without any. */
export const getPointsPerPeriod = (record: ScoreRecord, side: HomeOrAway): Figures =>
  figuresPerPeriod[record.kind]?.(sideOf(record, side)) ?? none;

/**
 * Only the latest innings counts: 180 runs and 4 wickets give "180/4", 180 runs without wickets
 * give "180".
 */
function lastInnings({ innings }: SideScore): string | undefined {
  const last = innings?.at(-1);
  if (last?.runs === undefined) return undefined;
  return last.wickets === undefined ? String(last.runs) : `${last.runs}/${last.wickets}`;
}

export function scoreOf(record: ScoreRecord, side: HomeOrAway): number | string | undefined {
  const own = sideOf(record, side);
  // The first member present wins, and 0 counts as present: a score of 0 is never replaced by
  // points.
  return own.score ?? own.runs ?? own.points ?? own.frames ?? lastInnings(own);
}

const asText = (figure: number | undefined) => (figure == null ? '' : String(figure));
/**
 * Sets count from 1: in set 2 of [6, 3] index 1 gives 3. If currentSet is missing or 0, the last
 * figure is taken; an empty list gives undefined.
 */
const currentOf = (figures: Figures | undefined, { currentSet }: ScoreRecord) =>
  figures?.[(currentSet || figures.length) - 1];

export function gamesOrLegsOf(record: ScoreRecord, side: HomeOrAway): string {
  const { gamesPerSet, legsPerSet } = sideOf(record, side);
  return asText(currentOf(gamesPerSet ?? legsPerSet, record));
}

/**
 * Missing sets count as 0, and with level sets neither side leads.
 */
const leadsInSets = (record: ScoreRecord, side: HomeOrAway) =>
  (sideOf(record, side).sets ?? 0) > (sideOf(record, opponentOf(side)).sets ?? 0);

export const createGetOwnScore = sideSelector(scoreOf, undefined);
export const createGetOtherScore = sideSelector((record, side) => scoreOf(record, opponentOf(side)), undefined);
/** Of the longer of both scores. */
export const createGetScoreLength = scoreSelector(
  (record) => Math.max(...(['HOME', 'AWAY'] as const).map((side) => String(scoreOf(record, side) ?? '').length)),
  0,
);
export const createGetPointsPerPeriod = sideSelector(getPointsPerPeriod, none);
/**
 * 0 sets show as "0"; only a missing figure gives the empty text.
 */
export const createGetOwnSets = sideSelector((record, side) => asText(sideOf(record, side).sets), '');
export const createGetOwnGamesOrLegs = sideSelector(gamesOrLegsOf, '');
/** The sets of the side that leads stand out. */
export const createGetIsBoldSets = sideSelector(leadsInSets, false);
export const createGetScoreDetailsSecondColumnText = scoreSelector(
  ({ kind }) => (kind === SportDetailsType.DARTS ? 'leg' : 'game'),
  'game',
);
export const createGetCurrentSet = scoreSelector(({ currentSet }) => currentSet, undefined);

export const createGetSportType = scoreSelector(({ kind }): string | undefined => kind, undefined);
/** Sets and games stand beside the score. */
export const createGetHasScoreDetails = scoreSelector(
  ({ home, away }) => (home?.sets ?? away?.sets) !== undefined,
  false,
);
/**
 * Both sides must be there, though either may be an empty object.
 */
export const createGetHasLiveSportDetails = scoreSelector(({ home, away }) => Boolean(home && away), false);

interface FinishedProps extends ScoreProps {
  /** The time after a match in which its bets are settled. */
  isInPostInplayPeriod?: boolean;
}

export const createGetIsFinished = () => {
  // Made once per factory call, outside the returned function, so that its memory lasts from one
  // read to the next.
  const isOver = scoreSelector(({ status }) => status === 'FINISHED', false)();
  // The flag decides first: while it is set, the match is finished whatever the record says, even
  // without one.
  return (state: RootState, { isInPostInplayPeriod = false, ...score }: FinishedProps) =>
    isInPostInplayPeriod || isOver(state, score);
};
