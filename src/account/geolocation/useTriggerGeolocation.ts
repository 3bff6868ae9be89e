import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { GeolocationTriggerReason } from '../model/geolocationReasons';
import { triggerGeolocationThunk } from './geolocationThunks';

/** What starts a location check from a screen. */
export function useTriggerGeolocation() {
  const dispatch = useStoreDispatch();
  return (reason: GeolocationTriggerReason) => dispatch(triggerGeolocationThunk(reason, 'Manual Trigger Hook'));
}
