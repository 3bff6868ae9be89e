import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { Subject } from 'rxjs';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { PRICEPOLICY, SCOPE } from '#/services/documents/implyBets';
import type { OperationHandle } from '#/services/http/httpTypes';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { getRunnerId } from '#/store/core/getRunnerId';
import { SingleBetslipDataType } from '#/store/prices/priceCases';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import { betslipActions } from '../model/betslipSlice';
import type { Selection } from '../model/betslipTypes';
import type { BetslipDocument } from '../model/document/betslipDocument';
import { getBetslipDocument } from '../model/document/getBetslipDocument';
import { getSingles } from '../model/selectors/betslipSelectors';
import type { PricingStep } from './repricings';

/** Nothing can be placed while a price is awaited. */
const LONGEST_PRICING_IN_MS = 15_000;

interface Pricing {
  scope?: SCOPE;
  pricePolicy?: PRICEPOLICY;
  /** The bets are the same, only prices have moved: the last ones stay on offer until the answer comes. */
  isRefresh: boolean;
  /** The service is being asked. */
  onAsked(): void;
}

/** What the answer says of selections that have been suspended since it was asked for would open them again. */
function withoutSingles(document: BetslipDocument, ids: readonly string[]): BetslipDocument {
  const singles = document.singles.filter(
    (single) =>
      single.key !== SingleBetslipDataType.NormalStraightBet ||
      !single.bet.legs.some((leg) => ids.includes(getRunnerId(leg))),
  );
  return { ...document, singles };
}

/**
 * Has the selections priced and stores the answer. A newer call takes the place of the one under way. But live prices
 * move faster than answers come: a refresh lets that one arrive, then asks once more for all that has moved since.
 * `steps$` tells how these calls go.
 */
export function useBetslipPricing(
  isPriced: (selection: Selection) => boolean,
  requested: (isRefresh: boolean) => UnknownAction,
) {
  const { store, methods } = useDependencies();
  const [steps$] = useState(() => new Subject<PricingStep>());
  const running = useRef<OperationHandle<BetslipDocument>>(undefined);
  const next = useRef<Pricing>(undefined);

  function drop() {
    const dropped = running.current;
    running.current = undefined;
    next.current = undefined;
    dropped?.cancelToken.cancel();
  }
  // oxlint-disable-next-line react/exhaustive-deps -- when the component goes
  useEffect(() => drop, []);

  function price(pricing: Pricing) {
    const { scope, pricePolicy, isRefresh, onAsked } = pricing;
    if (isRefresh && running.current) {
      next.current = pricing;
      return;
    }
    drop();
    const selections = Object.values(getSingles(store.getState())).filter(isPriced);
    if (selections.length === 0) return;

    const isOpen = ({ id }: Selection) =>
      !isRunnerPadlocked(getRunnerInfos(store.getState()), { marketSelectionId: id });
    const open = selections.filter(isOpen);

    store.dispatch(requested(isRefresh));
    steps$.next('requested');
    onAsked();
    const request = methods[HostType.SIB].getImplyBetsData.fetch(
      (body, response) => getBetslipDocument(body, response, store.getState()),
      selections,
      scope,
      pricePolicy,
    );
    running.current = request;
    const finish = (step: PricingStep, outcome: UnknownAction) => {
      running.current = undefined;
      store.dispatch(outcome);
      steps$.next(step);
    };
    withTimeLimit(request, LONGEST_PRICING_IN_MS).then(
      (document) => {
        if (running.current !== request) return;
        const suspended = open.filter((selection) => !isOpen(selection)).map(({ id }) => id);
        if (suspended.length > 0) next.current ??= { ...pricing, isRefresh: true };
        finish('received', betslipActions.implyBetsDataReceived({ ...withoutSingles(document, suspended), scope }));
        if (next.current) price(next.current);
      },
      () => {
        // Whoever asks again after a failure asks for all that has moved.
        if (running.current === request) finish('failed', betslipActions.implyBetsDataError(scope));
      },
    );
  }
  return { price, steps$ };
}
