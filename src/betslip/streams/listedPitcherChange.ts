import { concatMap, distinctUntilChanged, map, type Observable } from 'rxjs';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import type { AppStore } from '#/store/storeTypes';
import { getSingles } from '../model/selectors/betslipSelectors';
import { betslipActions } from '../model/betslipSlice';

/** A game may get other pitchers: a choice that is no longer on offer gives way to the first one that is. */
export const listedPitcherChange$ = (store: Pick<AppStore, 'observe'>): Observable<EffectAction> =>
  store.observe(getSingles).pipe(
    distinctUntilChanged(),
    concatMap((singles) =>
      Object.values(singles).flatMap(({ id, selectedPitcher, pitcherOptions = [] }) => {
        const [first] = pitcherOptions;
        const isOffered = pitcherOptions.some(({ optionType }) => optionType === selectedPitcher);
        if (!selectedPitcher || !first || isOffered) return [];
        return betslipActions.selectPitcher({ marketSelectionId: id, pitcherOption: first.optionType });
      }),
    ),
    map((payload) => ({ type: DISPATCH, payload })),
  );
