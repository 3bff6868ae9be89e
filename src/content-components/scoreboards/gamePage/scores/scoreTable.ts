import { isWeb } from '#/config/platform/platformChecks';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { TeamSide } from '#/event/model/eventPageOptions';
import type { BoardScore } from './boardScore';

export interface ScoreColumn {
  title: string;
  /** One figure for each team; none for a period that has not begun. */
  figures: Readonly<Record<TeamSide, number | undefined>>;
}

interface TableRules {
  /** Periods that a game has without overtime. */
  regular: number;
  /** Of more the latest are shown. */
  most: number;
  total: string;
  overtime?: string;
}

const quarters: TableRules = { regular: 4, most: 6, total: 'T', overtime: 'OT' };
/** Their overtimes are short, and many. */
const collegeQuarters: TableRules = { ...quarters, most: isWeb ? 8 : 7 };
const innings: TableRules = { regular: 9, most: 9, total: 'R' };

const nothing = { home: undefined, away: undefined };

/** The score period by period, then the total. Periods to come are there already, so that the table keeps its width. */
export function createScoreTable(
  { periods = {}, sides }: BoardScore,
  eventTypeId: number | undefined,
  isCollegeGame = false,
): ScoreColumn[] {
  const rules = eventTypeId === EventTypeId.BASEBALL ? innings : isCollegeGame ? collegeQuarters : quarters;
  const { regular, most, total, overtime } = rules;
  const played = Object.keys(periods).length;
  const titleOf = (period: number) => {
    if (!overtime || period <= regular) return String(period);
    return period === regular + 1 ? overtime : `${period - regular}${overtime}`;
  };
  const columns = Array.from({ length: Math.max(played, regular) }, (_, index) => ({
    title: titleOf(index + 1),
    figures: { ...nothing, ...periods[index + 1] },
  }));
  return [...columns.slice(-most), { title: total, figures: { home: sides.home.score, away: sides.away.score } }];
}
