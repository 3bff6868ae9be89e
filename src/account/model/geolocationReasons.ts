/** Why a location check is started, as the location service reads it. */
export const GeolocationTriggerReason = {
  LOGIN: 'Login / Register',
  PERIODIC: 'Renew Location',
  PRECISE_LOCATION: 'Precise Location Recovery',
  LOCATION_PERMISSION: 'Location Permission Recovery',
  LOCATION_SERVICES: 'Location Services Recovery',
  BET_FAILURE: 'Bet Failure',
  DEBUG: 'Debug',
  FOREGROUND_PERIODIC: 'Periodic after Foreground',
  LOCAL_ERROR: 'Try Again Error',
  CASINO_GAME_LAUNCH: 'Casino Game Launch',
  CASINO_LOBBY_LAUNCH: 'Casino Lobby Launch',
  CASINO_NATIVE_TRIGGER: 'Casino Native Trigger',
  RETURN_FROM_CASINO: 'Returns from Casino Cross Sell',
  RACING_LAUNCH: 'Racing Launch',
  RACING_NATIVE_TRIGGER: 'Racing Native Trigger',
  RETURN_FROM_RACING: 'Returns from Racing Cross Sell',
  UNKNOWN_PRODUCT_LAUNCH: 'Unknown Product Launch',
  RETURN_FROM_UKNOWN_PRODUCT: 'Return from Unknown Product',
} as const;
export type GeolocationTriggerReason = (typeof GeolocationTriggerReason)[keyof typeof GeolocationTriggerReason];

/** Why a check brought no verified location. */
export const GeolocationFailureReason = {
  /** The location service could not be set up: no verdict was reached. */
  CONFIG_FAILED: 'CONFIG_FAILED',
  /** The service reached a verdict: the location isn't good, or could not be found. */
  LOCATION_FAILED: 'LOCATION_FAILED',
} as const;
export type GeolocationFailureReason = (typeof GeolocationFailureReason)[keyof typeof GeolocationFailureReason];
