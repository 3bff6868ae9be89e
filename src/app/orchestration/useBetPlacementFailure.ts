/*
 * Watches the status of the bet being placed and, when it turns into a geolocation failure, logs
 * the event, clears the old location alerts and starts a new location check. The hook holds no
 * state of its own: the store's status drives one effect, and the effect calls one handler.
 */
import { useEffect, useEffectEvent } from 'react';
import { GeolocationTriggerReason } from '#/account/geolocation/geolocationReasons';
import { useTriggerGeolocation } from '#/account/geolocation/useTriggerGeolocation';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '#/navigation/dialogs/alertSlice';
import { GeoComplyDialogs } from '#/navigation/dialogs/DialogConstants';
import { PlaceBetResultCode } from '#/services/documents/betting';
import { getPlacingBetStatus } from '#/store/maths/betslipSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** A bet refused for its location has the location checked again. */
export function useBetPlacementFailure() {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  const status = useStateSelector(getPlacingBetStatus);
  const triggerGeolocation = useTriggerGeolocation();

  // As an effect event this reads the latest dispatch, analytics and trigger without being a
  // dependency. If the trigger were one, a new function identity could repeat the check for the
  // same failure.
  const checkAgain = useEffectEvent(() => {
    analytics.log(EventNames.GEO_BET_PLACEMENT_FAILURE, { metric: 'geo' });
    dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
    triggerGeolocation(GeolocationTriggerReason.BET_FAILURE);
  });

  useEffect(() => {
    if (status.type === 'Error' && status.code === PlaceBetResultCode.GEOLOCATION_FAILURE) checkAgain();
  }, [status]);
}

export function BetPlacementFailureOrchestration() {
  useBetPlacementFailure();
  return null;
}
