import { useEffect, useEffectEvent } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '#/navigation/model/alertSlice';
import { GeoComplyDialogs } from '#/navigation/model/DialogConstants';
import { PlaceBetResultCode } from '#/services/documents/betting';
import { getPlacingBetStatus } from '#/betslip/model/selectors/betslipSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { GeolocationTriggerReason } from '../model/geolocationReasons';
import { useTriggerGeolocation } from './useTriggerGeolocation';

/** A bet refused for its location has the location checked again. */
export function useBetPlacementFailure() {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  const status = useStateSelector(getPlacingBetStatus);
  const triggerGeolocation = useTriggerGeolocation();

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
