import { ordinal } from '#/config/text/ordinal';
import type {
  EventPageScore,
  GameBreak,
  HeaderBaseballScore,
  HeaderScore,
  ScoredPeriods,
} from '#/services/documents/live/scores';
import type { HomeOrAway, ScoreRecord } from '#/live/model/scoreRecord';
import { scoreOf } from '#/live/model/scoreSelectors';
import { TeamSide } from '#/event/model/eventPageOptions';

/** What a scoreboard says of one team. */
export interface BoardSide {
  /** Absent until it is known. */
  score?: number;
  hasBall?: boolean;
  isInRedZone?: boolean;
  /** Fouls or bonus, under the team's badge. */
  caption?: string;
  timeouts?: { total: number; left: number; isInUse: boolean };
}

export interface PlateCount {
  balls: number;
  strikes: number;
  outs: number;
  bases: readonly number[];
}

/** A game as its scoreboard shows it, whatever the sport. */
export interface BoardScore {
  sides: Readonly<Record<TeamSide, BoardSide>>;
  /** "Q3 7:04" or "TOP 5th" */
  clock?: string;
  /** "3rd & 7 at PAL 32" */
  location?: string;
  plate?: PlateCount;
  interruption?: GameBreak;
  periods?: ScoredPeriods;
}

/** "TOP 3rd"; what isn't known is left out. */
export function getInningLabel(inning: number | undefined, half: string | undefined): string | undefined {
  const halfLabel = half && (half === 'BOTTOM' || half === 'BOT' ? 'BOT' : 'TOP');
  return [halfLabel, inning && ordinal(inning)].filter(Boolean).join(' ') || undefined;
}

/** What the opponents' fouls have earned a basketball team, else its own fouls. */
export function getFoulsLabel(fouls: number | undefined, bonus = 'no_bonus'): string | undefined {
  if (bonus === 'normal') return 'BONUS';
  if (bonus === 'double_bonus') return 'BONUS+';
  if (bonus !== 'no_bonus') return undefined;
  return fouls === undefined ? '' : `FOULS:${fouls}`;
}

function toSide(score: HeaderScore, side: TeamSide): BoardSide {
  const { fouls, bonus, timeoutsTotal: total, timeoutsRemaining, isRedZone = false } = score;
  const hasBall = score.possession === side;
  const left = timeoutsRemaining?.[side];
  const isInUse = score.break?.type === 'timeout' && score.break.team === side;
  return {
    score: score[side],
    hasBall,
    isInRedZone: isRedZone && hasBall,
    caption: fouls || bonus ? getFoulsLabel(fouls?.[side], bonus?.[side]) : undefined,
    timeouts: total === undefined || left === undefined ? undefined : { total, left, isInUse },
  };
}

function fromBaseball(details: HeaderBaseballScore): BoardScore {
  const { home, away, balls = 0, strikes = 0, outs = 0, bases = [], currentInning, inningHalf, periods } = details;
  // A team without a run may come without a number.
  const toRuns = (side: { runs?: number } | undefined) => ({ score: side && (side.runs ?? 0) });
  return {
    sides: { [TeamSide.Home]: toRuns(home), [TeamSide.Away]: toRuns(away) },
    clock: getInningLabel(currentInning, inningHalf),
    // Between two halves nobody is at the plate.
    plate: currentInning && inningHalf ? { balls, strikes, outs, bases } : undefined,
    periods,
  };
}

const toResult = ({ score }: BoardSide): BoardSide => ({ score });

/** Of a game that is over, nothing but the score still counts. */
export const toFinalScore = ({ sides: { home, away }, periods }: BoardScore): BoardScore => ({
  sides: { home: toResult(home), away: toResult(away) },
  clock: QVLocalisedString('inplay.gameClock.compact.FINISHED'),
  periods,
});

/** Of a game that isn't followed by itself, the score is known from what comes of all live games. */
export function toPlainScore(record: ScoreRecord): BoardScore {
  const toScore = (side: HomeOrAway): BoardSide => {
    const score = scoreOf(record, side);
    return { score: typeof score === 'number' ? score : undefined };
  };
  return { sides: { [TeamSide.Home]: toScore('HOME'), [TeamSide.Away]: toScore('AWAY') } };
}

/** Brings the sports' forms of a score into one. Nothing until there is a score. */
export function toBoardScore({ score, sportDetails }: EventPageScore = {}): BoardScore | undefined {
  if (sportDetails) return fromBaseball(sportDetails);
  if (!score) return undefined;
  return {
    sides: { [TeamSide.Home]: toSide(score, TeamSide.Home), [TeamSide.Away]: toSide(score, TeamSide.Away) },
    clock: score.clock,
    location: score.location,
    interruption: score.break,
    periods: score.periods,
  };
}
