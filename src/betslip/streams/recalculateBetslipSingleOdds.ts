/*
 * Watches the prices of the singles on the betslip and emits a dispatch for each one that has
 * moved. Each relevant change of the store is turned into a map of prices, which scan compares
 * with the map before it. Only the differences go on, as changes that hold the wager fixed. Should
 * such a dispatch alter the singles, the next look finds the same prices and emits nothing, so the
 * stream doesn't feed itself.
 */
import { concatMap, distinctUntilChanged, map, type Observable, scan } from 'rxjs';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { BetInputField, BetStateId } from '#/store/maths/betInput';
import { getRunnerInfos, getRunnerTrueDecimalOdds } from '#/store/prices/runnerSelectors';
import type { AppStore, RootState } from '#/store/storeTypes';
import { getSingles } from '../model/selectors/betslipSelectors';
import { betslipActions } from '../model/betslipSlice';

/**
 * By market selection id; undefined where no price is known.
 */
type Prices = ReadonlyMap<string, number | undefined>;

const getPrices = (state: RootState): Prices =>
  new Map(
    Object.keys(getSingles(state)).map((marketSelectionId) => [
      marketSelectionId,
      getRunnerTrueDecimalOdds(getRunnerInfos(state), { marketSelectionId }),
    ]),
  );

interface Look {
  prices: Prices;
  /** Of selections that were there before, with another price. */
  moved: [marketSelectionId: string, decimalOdds: number][];
}

/**
 * From {a: 2} to {a: 2.5, b: 3} only a has moved, since b is new. The first look is compared with
 * an empty map and so reports nothing. A price that goes missing isn't reported, but its return
 * is, even at the old value.
 */
function compare({ prices: before }: Look, prices: Prices): Look {
  const moved = [...prices].flatMap(([id, decimalOdds]): Look['moved'] =>
    decimalOdds !== undefined && before.has(id) && before.get(id) !== decimalOdds ? [[id, decimalOdds]] : [],
  );
  return { prices, moved };
}

/** A single whose price moves: its wager stays, what it wins follows. */
export const recalculateBetslipSingleOdds$ = (store: Pick<AppStore, 'observe'>): Observable<EffectAction> =>
  store
    .observe((state) => state)
    .pipe(
      // Most changes of the store are about something else.
      distinctUntilChanged(
        (one, other) => getSingles(one) === getSingles(other) && getRunnerInfos(one) === getRunnerInfos(other),
      ),
      map(getPrices),
      scan(compare, { prices: new Map(), moved: [] }),
      concatMap(({ moved }) => moved),
      map(([marketSelectionId, decimalOdds]) => ({
        type: DISPATCH,
        payload: betslipActions.changeBetFieldByOdds({
          betKey: { id: BetStateId.SINGLE, marketSelectionId },
          decimalOdds,
          inputField: BetInputField.WAGER,
        }),
      })),
    );
