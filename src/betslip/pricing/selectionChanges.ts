import { createSelector } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { usePreviousValue } from '#/config/rendering/useHasValueChanged';
import { RunnerStatus } from '#/services/documents/betting';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import type { RunnerInfo } from '#/store/prices/runnerInfo';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { Selection } from '../model/betslipTypes';
import { getSingles, getUnplacedSelections } from '../model/selectors/betslipSelectors';

const displayProperties = [
  'decimalDisplayOdds',
  'americanDisplayOdds',
  'pricedTrueOdds',
  'handicapChange',
  'oddsChange',
] as const;
type DisplayProperty = (typeof displayProperties)[number];

/** Leaves out what only the eye needs: no new price is due when that changes. */
export const getInterestedProperties = <Compared extends Pick<RunnerInfo, DisplayProperty>>(
  selections: readonly Compared[],
): Omit<Compared, DisplayProperty>[] =>
  selections.map((selection) => {
    const interesting = { ...selection };
    for (const property of displayProperties) delete interesting[property];
    return interesting;
  });

interface ComparedSelection extends Omit<RunnerInfo, DisplayProperty>, Pick<Selection, 'id' | 'selectedPitcher'> {
  /** Its bet is placed, and the receipt is open. */
  isPlaced: boolean;
}

/** The selections that one kind of pricing is about; the same list for as long as nothing in it changes. */
export const createSelectionsSelector = (isPriced: (selection: Selection) => boolean) =>
  createSelector(
    [getSingles, getUnplacedSelections, getRunnerInfos],
    (singles, unplaced, infos): ComparedSelection[] =>
      getInterestedProperties(
        Object.values(singles)
          .filter(isPriced)
          .map(({ id, selectedPitcher }) => ({ ...infos[id], id, selectedPitcher, isPlaced: !(id in unplaced) })),
      ),
    { memoizeOptions: { resultEqualityCheck: dequal } },
  );

/** What has changed since the last drawing. Line and odds count for the selections that were there before. */
export function useSelectionChanges(selections: readonly ComparedSelection[]) {
  const previous = usePreviousValue(selections);
  return findSelectionChanges(previous, selections);
}

const isOpen = ({ runnerStatus }: ComparedSelection) => runnerStatus === RunnerStatus.ACTIVE;
const isStopped = (selection: ComparedSelection) => selection.runnerStatus !== undefined && !isOpen(selection);

function findSelectionChanges(previous: readonly ComparedSelection[], selections: readonly ComparedSelection[]) {
  const former = new Map(previous.map((selection) => [selection.id, selection]));
  const kept = selections.flatMap((now) => {
    const before = former.get(now.id);
    return before ? [{ before, now }] : [];
  });
  return {
    selectionsChanged:
      kept.length !== selections.length ||
      kept.length !== previous.length ||
      kept.some(({ before, now }) => before.selectedPitcher !== now.selectedPitcher) ||
      // Who bets on the same once more after a receipt may have other rewards by then.
      kept.some(({ before, now }) => before.isPlaced && !now.isPlaced) ||
      // An answer from the time when nobody could bet on the runner has left out all bets on it.
      kept.some(({ before, now }) => isStopped(before) && isOpen(now)),
    hasSelectionStopped: kept.some(({ before, now }) => isOpen(before) && isStopped(now)),
    handicapChanged: kept.some(({ before, now }) => (before.handicap ?? 0) !== (now.handicap ?? 0)),
    trueOddsChanged: kept.some(({ before, now }) => getTrueDecimalOddsOf(before) !== getTrueDecimalOddsOf(now)),
  };
}
