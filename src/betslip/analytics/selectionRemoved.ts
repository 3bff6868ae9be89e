import { filter, map, type Observable } from 'rxjs';
import { EventCategories, EventNames } from '#/analytics';
import type { EventPayload } from '#/analytics/analyticsTypes';
import { SelectionInteractionLocation } from '#/markets/model/selectionInteraction';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { getEventStartTime } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { type EffectAction, logEvent } from '#/store/effects/effectActions';
import type { AppStore } from '#/store/storeTypes';
import { getDisplayedDecimalOdds } from '#/markets/selections/analytics/describeSelection';
import { checkBetComponentType, makeDeepLinkInfo } from '#/markets/selections/analytics/selectionSource';
import type { betslipActions } from '../model/betslipSlice';
import type { ToggledSelection } from '../model/selectionReducers';

/** Removals elsewhere, say on a coupon, are reported where they happen. */
const reportedLocations: readonly (string | undefined)[] = [
  SelectionInteractionLocation.BetSlip,
  SelectionInteractionLocation.Explore,
];

export const selectionRemovedEffectPayloadFactory =
  ({ runner, source, interaction }: ToggledSelection): EventPayload =>
  ({ store }) => {
    const state = store.getState();
    return {
      eventCategory: EventCategories.BET,
      eventLabel: interaction?.type,
      module: checkBetComponentType(getGlobalRouterState()),
      selectionOdds: getDisplayedDecimalOdds(state, runner),
      deepLinkInfo: makeDeepLinkInfo(state, runner, source),
      eventStartTime: getEventStartTime(state, getMarket(state, runner.marketId)?.eventId),
    };
  };

export const makeSelectionRemoved$ = (
  toggles$: Observable<ReturnType<typeof betslipActions.toggleSelection>>,
  store: Pick<AppStore, 'getState'>,
): Observable<EffectAction> =>
  toggles$.pipe(
    map(({ payload }) => payload),
    filter(
      ({ runner, interaction }) =>
        reportedLocations.includes(interaction?.location) && !store.getState().betslip.selections[getRunnerId(runner)],
    ),
    map((toggle) => logEvent(EventNames.REMOVED_SELECTION, selectionRemovedEffectPayloadFactory(toggle))),
  );
