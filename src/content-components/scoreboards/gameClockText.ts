import { asCopyKey } from '#/config/copy/QVLocalisedString';
import { ordinal } from '#/config/text/ordinal';
import type { ClockReading } from '#/live/model/clockSelectors';
import { EndOfQuarterStatus, PeriodType } from '#/live/model/liveVocabulary';

const fullCopy = () => QVLocalisedString('inplay.gameClock.full');
const compactCopy = () => QVLocalisedString('inplay.gameClock.compact');
const textOf = (texts: Readonly<Record<string, unknown>>, key: unknown) => {
  const text = typeof key === 'string' && Object.hasOwn(texts, key) ? texts[key] : undefined;
  return typeof text === 'string' ? text : undefined;
};

/** "Q2" of a professional game and "H2" of a college game; a plain number counts quarters. */
function splitPeriod(count: ClockReading['periodCount']): { letter: 'Q' | 'H'; number: number } {
  const [, letter, digits] = /^([QH]?)(\d+)$/.exec(String(count)) ?? [];
  return { letter: letter === 'H' ? 'H' : 'Q', number: Number(digits) };
}

function quarterText({ periodCount, isHalfTime }: ClockReading, isCompact: boolean) {
  const copy = isCompact ? compactCopy() : fullCopy();
  if (isHalfTime) return copy.HALF_TIME;
  const { letter, number } = splitPeriod(periodCount);
  // Overtime is "OT", or counts on from the quarters or halves: "Q5", "H3".
  if (!(number <= (letter === 'H' ? 2 : 4))) return periodCount === undefined ? undefined : copy.OVERTIME;
  return isCompact ? `${letter}${number}` : `${ordinal(number)} ${fullCopy()[letter]}`;
}

function inningText({ periodCount, inningHalf }: ClockReading, isCompact: boolean) {
  const half = textOf(QVLocalisedString('inplay.abbreviations.BASEBALL.inningHalf'), inningHalf);
  return [half, ordinal(Number(periodCount)), !isCompact && fullCopy().BASEBALL].filter(Boolean).join(' ');
}

function periodText(reading: ClockReading, isCompact: boolean): string | undefined {
  const { periodType, periodCount, isEndOfRegulation } = reading;
  const copy = isCompact ? compactCopy() : fullCopy();
  if (periodType === PeriodType.AMERICAN_FOOTBALL || periodType === PeriodType.BASKETBALL) {
    return quarterText(reading, isCompact);
  }
  if (periodType === PeriodType.SOCCER) return textOf(copy.SOCCER, periodCount);
  if (periodCount === undefined || periodType === PeriodType.NONE) return undefined;
  if (periodType === PeriodType.BASEBALL) return inningText(reading, isCompact);
  if (periodType === PeriodType.TENNIS) {
    return textOf(copy.TENNIS, periodCount) ?? `${ordinal(Number(periodCount))} ${copy.TENNIS.SET}`;
  }
  if (periodType === PeriodType.PERIOD) {
    if (isEndOfRegulation && !isCompact) return fullCopy().END_OF_REGULATION;
    if (Number(periodCount) > 3) return copy.OVERTIME;
  }
  const period = ordinal(Number(periodCount));
  return isCompact ? period : `${period} ${QVLocalisedString(asCopyKey(`inplay.gameClock.full.${periodType}`))}`;
}

/** Where a live event stands, in one line: "2ND QUARTER 10:05", compact "Q2 10:05". */
export function gameClockText(
  reading: ClockReading | undefined,
  { isCompact = false, isFinished = false }: { isCompact?: boolean; isFinished?: boolean },
): string {
  if (isFinished || reading?.isFinished) return (isCompact ? compactCopy() : fullCopy()).FINISHED;
  if (!reading) return '';
  const { isHalfTime, isEndOfRegulation, endOfQuarter, clockTime, periodType } = reading;
  const isPeriodOver = endOfQuarter !== EndOfQuarterStatus.NONE;
  const hasBreakName = isHalfTime || (isEndOfRegulation && !isCompact);
  const text = [
    isPeriodOver && !hasBreakName && (isCompact ? compactCopy() : fullCopy()).END_OF,
    periodText(reading, isCompact),
    !isPeriodOver && !isHalfTime && clockTime,
  ]
    .filter(Boolean)
    .join(periodType === PeriodType.SOCCER ? ' · ' : ' ');
  return isCompact ? text : text.toUpperCase();
}
