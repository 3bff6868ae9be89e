import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { Subject } from 'rxjs';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { PRICEPOLICY, SCOPE } from '#/services/documents/implyBets';
import type { OperationHandle } from '#/services/http/httpTypes';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import { betslipActions } from '../model/betslipSlice';
import type { Selection } from '../model/betslipTypes';
import type { BetslipDocument } from '../model/document/betslipDocument';
import { getBetslipDocument } from '../model/document/getBetslipDocument';
import { getSingles } from '../model/selectors/betslipSelectors';
import type { PricingStep } from './repricings';

/** Nothing can be placed while a price is awaited. */
const LONGEST_PRICING_IN_MS = 15_000;

/**
 * Has the selections priced and stores the answer. A newer call replaces the one under way. `price` returns whether
 * there was anything to price; `steps$` tells how these calls go.
 */
export function useBetslipPricing(isPriced: (selection: Selection) => boolean, requested: () => UnknownAction) {
  const { store, methods } = useDependencies();
  const [steps$] = useState(() => new Subject<PricingStep>());
  const latest = useRef<OperationHandle<BetslipDocument>>(undefined);

  function drop() {
    const dropped = latest.current;
    latest.current = undefined;
    dropped?.cancelToken.cancel();
  }
  // oxlint-disable-next-line react/exhaustive-deps -- when the component goes
  useEffect(() => drop, []);

  function price(scope?: SCOPE, pricePolicy?: PRICEPOLICY): boolean {
    drop();
    const selections = Object.values(getSingles(store.getState())).filter(isPriced);
    if (selections.length === 0) return false;

    const isOpen = ({ id }: Selection) =>
      !isRunnerPadlocked(getRunnerInfos(store.getState()), { marketSelectionId: id });
    const open = selections.filter(isOpen);

    store.dispatch(requested());
    steps$.next('requested');
    const request = methods[HostType.SIB].getImplyBetsData.fetch(
      (body, response) => getBetslipDocument(body, response, store.getState()),
      selections,
      scope,
      pricePolicy,
    );
    latest.current = request;
    const finish = (step: PricingStep, outcome: UnknownAction) => {
      if (latest.current !== request) return;
      store.dispatch(outcome);
      steps$.next(step);
    };
    withTimeLimit(request, LONGEST_PRICING_IN_MS).then(
      (document) => {
        // An answer from before a selection was suspended would open it again.
        if (latest.current === request && !open.every(isOpen)) price(scope, pricePolicy);
        else finish('received', betslipActions.implyBetsDataReceived({ ...document, scope }));
      },
      () => finish('failed', betslipActions.implyBetsDataError(scope)),
    );
    return true;
  }
  return { price, steps$ };
}
