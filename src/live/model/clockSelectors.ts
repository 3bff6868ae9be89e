/*
 * Turns an event's score record into what its game clock says: a time text, how periods are
 * counted, which one is on and whether a break has been reached. Plain functions each read one
 * answer, mostly by branching on the record's kind, and scoreSelector wraps them into selector
 * factories. One more factory gathers the answers in a single object, which stays the same while
 * the record does. Without a record the single selectors give their empty value and the gathered
 * one gives undefined.
 */
import {
  liveTimeToMinAndSecFormat,
  liveTimeToMinFormat,
  liveTimeToMinOrSecFormat,
  soccerLiveTimeToMinFormat,
} from '#/config/dates/gameClock';
import { TennisStatus } from '#/services/documents/live/sportDetails';
import {
  EndOfQuarterStatus,
  EndOfRegulationStatus,
  HalfTimeStatus,
  PeriodType,
  SoccerHideClockStatus,
  SportDetailsType,
} from './liveVocabulary';
import { type ScoreRecord, scoreSelector } from './scoreRecord';

/**
 * Tests keys, not values, and own keys only, so a status can't match a name inherited from
 * Object.prototype.
 */
const isOneOf = (names: object, name: string | undefined) => name !== undefined && Object.hasOwn(names, name);

function clockTimeOf(record: ScoreRecord): string | undefined {
  const { kind, status, periodRemainingTimeMilliseconds: remaining, regularTimeMilliseconds: played } = record;
  switch (kind) {
    case SportDetailsType.AMERICANFOOTBALL:
    case SportDetailsType.BASKETBALL:
      // Only a missing time hides the clock: 0 is still formatted, as the end of a period has to
      // be shown.
      return remaining === undefined ? undefined : liveTimeToMinAndSecFormat(remaining);
    case SportDetailsType.ICEHOCKEY:
      return remaining === undefined ? undefined : liveTimeToMinOrSecFormat(remaining);
    case SportDetailsType.SOCCER:
      // Played time may still be there in these statuses, so the status has to be asked before
      // formatting.
      if (played === undefined || isOneOf(SoccerHideClockStatus, status)) return undefined;
      return soccerLiveTimeToMinFormat(played, record.addedTimeMilliseconds ?? 0);
    case SportDetailsType.RUGBY:
      // Unlike the sports above, a time of 0 gives no clock here.
      return record.timeMilliseconds ? liveTimeToMinFormat(record.timeMilliseconds) : undefined;
    default:
      return undefined;
  }
}

const periodTypes: Readonly<Partial<Record<string, PeriodType>>> = {
  [SportDetailsType.TENNIS]: PeriodType.TENNIS,
  [SportDetailsType.TABLETENNIS]: PeriodType.GAME,
  [SportDetailsType.CRICKET]: PeriodType.INNINGS,
  [SportDetailsType.AMERICANFOOTBALL]: PeriodType.AMERICAN_FOOTBALL,
  [SportDetailsType.BASKETBALL]: PeriodType.BASKETBALL,
  [SportDetailsType.BASEBALL]: PeriodType.BASEBALL,
  [SportDetailsType.ICEHOCKEY]: PeriodType.PERIOD,
  [SportDetailsType.SOCCER]: PeriodType.SOCCER,
};

function periodCountOf(record: ScoreRecord): number | string | undefined {
  const { currentInning, currentPeriod, currentSet, kind, period, status } = record;
  switch (kind) {
    case SportDetailsType.AMERICANFOOTBALL:
    case SportDetailsType.ICEHOCKEY:
      return currentPeriod;
    case SportDetailsType.BASKETBALL:
      // An empty period text also falls back to the number, which ?? would not do.
      return period || currentPeriod;
    case SportDetailsType.TABLETENNIS:
      return currentSet;
    case SportDetailsType.TENNIS:
      // A status that TennisStatus knows, such as RAINDELAY, takes the place of the set number.
      return isOneOf(TennisStatus, status) ? status : currentSet;
    case SportDetailsType.BASEBALL:
    case SportDetailsType.CRICKET:
      return currentInning;
    case SportDetailsType.SOCCER:
      return status;
    default:
      return undefined;
  }
}

/**
 * Sports whose remaining time is read as running down to 0; only these can reach the end of a
 * quarter.
 */
const countDown: readonly string[] = [
  SportDetailsType.AMERICANFOOTBALL,
  SportDetailsType.BASKETBALL,
  SportDetailsType.ICEHOCKEY,
];

function endOfQuarterOf(record: ScoreRecord): EndOfQuarterStatus {
  const { currentPeriod = 0, periodRemainingTimeMilliseconds: remaining } = record;
  // A missing remaining time is not 0, so an unknown clock never ends a quarter.
  if (!countDown.includes(record.kind) || remaining !== 0 || currentPeriod < 1) return EndOfQuarterStatus.NONE;
  // The enum's numbers are the period numbers: 3 gives THIRD, while 5 and 6 both give 5, OVERTIME.
  // Reordering the enum would break this.
  return Math.min(currentPeriod, EndOfQuarterStatus.OVERTIME);
}

function isHalfTime({ kind, period, currentPeriod, periodRemainingTimeMilliseconds: remaining }: ScoreRecord) {
  if (kind === SportDetailsType.AMERICANFOOTBALL) return remaining === 0 && currentPeriod === 2;
  if (kind !== SportDetailsType.BASKETBALL) return false;
  // "HT" is enough by itself. In "H1" or "Q2" the remaining time must be 0 or missing.
  return period === 'HT' || ((period === 'H1' || period === 'Q2') && !remaining);
}

/** Three periods are over and the game goes on: nobody leads. */
function isEndOfRegulation({ kind, home, away, currentPeriod, periodRemainingTimeMilliseconds }: ScoreRecord) {
  return (
    kind === SportDetailsType.ICEHOCKEY &&
    periodRemainingTimeMilliseconds === 0 &&
    currentPeriod === 3 &&
    home?.score === away?.score
  );
}

/**
 * Kinds that the table lacks, such as rugby or darts, get NONE.
 */
const periodTypeOf = ({ kind }: ScoreRecord): PeriodType => periodTypes[kind] ?? PeriodType.NONE;

// One answer each, for a view that shows no whole clock.
export const createGetClockTime = scoreSelector(clockTimeOf, undefined);
export const createGetPeriodType = scoreSelector(periodTypeOf, PeriodType.NONE);
export const createGetPeriodCount = scoreSelector(periodCountOf, undefined);
export const createGetEndOfQuarter = scoreSelector(endOfQuarterOf, EndOfQuarterStatus.NONE);
export const createGetHalfTime = scoreSelector<HalfTimeStatus>(
  (record) => (isHalfTime(record) ? HalfTimeStatus.HALF_TIME : HalfTimeStatus.NONE),
  HalfTimeStatus.NONE,
);
export const createGetEndOfRegulation = scoreSelector<EndOfRegulationStatus>(
  (record) => (isEndOfRegulation(record) ? EndOfRegulationStatus.END_OF_REGULATION : EndOfRegulationStatus.NONE),
  EndOfRegulationStatus.NONE,
);

/** All that the game clock says, in one go. */
export const createGetClockReading = scoreSelector(
  (record) => ({
    clockTime: clockTimeOf(record),
    periodType: periodTypeOf(record),
    periodCount: periodCountOf(record),
    endOfQuarter: endOfQuarterOf(record),
    isHalfTime: isHalfTime(record),
    isEndOfRegulation: isEndOfRegulation(record),
    isFinished: record.status === 'FINISHED',
    inningHalf: record.inningHalf,
  }),
  undefined,
);
/**
 * Taken from the selector, so the type follows the object above; the undefined of a missing record
 * is dropped.
 */
export type ClockReading = NonNullable<ReturnType<ReturnType<typeof createGetClockReading>>>;
