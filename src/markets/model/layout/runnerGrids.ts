import { Flag } from '#/config/flags/flag';
import { isWeb } from '#/config/platform/platformChecks';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { type ContentRunner, RunnerResultType, type SbcLayoutData } from '#/store/content/contentRecords';
import type { HandicapCell, ScoreCell, ScoreGrid, SelectionGrid } from './layoutRecords';

interface DoublesInput {
  runners: readonly ContentRunner[];
  transformedRunners?: SbcLayoutData['transformedRunners'];
  eventTypeId?: number;
}

/** Column by column into rows as long as there are columns. */
function toGrid<Cell>(columns: readonly (readonly Cell[])[]): SelectionGrid<Cell> {
  const maxColumnLength = Math.max(...columns.map(({ length }) => length));
  const rowsData = Array.from({ length: maxColumnLength }, (_, row) => columns.map((column) => column[row]));
  return { maxColumnLength, rowsData };
}

/** "Bears (+3.5)" is the line "+3.5" of the Bears. */
function toHandicapCell({ selectionId, runnerName = '' }: ContentRunner): HandicapCell {
  const [handicap] = /[+-][\d.]+\b/.exec(runnerName) ?? [];
  if (!handicap) return { selectionId, runnerName, team: '' };
  const team = runnerName.replace(handicap, '').replace(/\(\s*\)/, '');
  return { selectionId, runnerName: handicap, team: team.trim() };
}

/**
 * Lines of one sign from the closest to zero on. Where signs differ, or one is zero, the first column has the lower line
 * first and the second the higher: so each row pairs a line with its counterpart.
 */
export const sortRunnerNameColumn = (isFirstColumn: boolean) => (first: HandicapCell, second: HandicapCell) => {
  const [a, b] = [Number.parseFloat(first.runnerName), Number.parseFloat(second.runnerName)];
  if (Number.isNaN(a) || Number.isNaN(b)) return 0;
  if (a > 0 && b > 0) return a - b;
  if (a < 0 && b < 0) return b - a;
  return isFirstColumn ? a - b : b - a;
};

function createColumns({ runners, transformedRunners, eventTypeId }: DoublesInput): HandicapCell[][] {
  const isGroupedByService =
    eventTypeId === EventTypeId.TENNIS && isWeb && QVFeatureFlags.get(Flag.TOSCO_BRINDY_NEW_TENNIS_MARKET_LAYOUTS);
  if (transformedRunners && isGroupedByService) {
    return [0, 1].map((column) =>
      transformedRunners.flatMap((group) => {
        const runner = group[column];
        return runner ? { selectionId: runner.selectionId, runnerName: runner.label } : [];
      }),
    );
  }
  return [RunnerResultType.HOME, RunnerResultType.AWAY].map((side) =>
    runners.filter(({ result }) => result?.type === side).map(toHandicapCell),
  );
}

export function createColumnsData(input: DoublesInput) {
  const [firstColumn = [], secondColumn = []] = createColumns(input);
  return {
    firstColumn: [...firstColumn].sort(sortRunnerNameColumn(true)),
    secondColumn: [...secondColumn].sort(sortRunnerNameColumn(false)),
  };
}

/** A handicap market: the home side's lines beside the away side's. */
export function getInternalDoublesMarketLayoutData(input: DoublesInput): SelectionGrid<HandicapCell> {
  const { firstColumn, secondColumn } = createColumnsData(input);
  return toGrid([firstColumn, secondColumn]);
}

/** A correct-score market: in columns for a home win, a draw where there is one, and an away win. */
export function getInternalTriplesMarketLayoutData(runners: readonly ContentRunner[]): ScoreGrid {
  const home: ScoreCell[] = [];
  const draw: ScoreCell[] = [];
  const away: ScoreCell[] = [];
  for (const { selectionId, runnerName = '', result } of runners) {
    if (result?.scoreHome === undefined || result.scoreAway === undefined) continue;
    const lead = result.scoreHome - result.scoreAway;
    const column = lead > 0 ? home : lead < 0 ? away : draw;
    column.push({ selectionId, runnerName });
  }
  const hasDrawColumn = draw.length > 0;
  return { hasDrawColumn, ...toGrid(hasDrawColumn ? [home, draw, away] : [home, away]) };
}
