import { isWeb } from '#/config/platform/platformChecks';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { GeolocationError } from '../model/geolocationSlice';

const KEY = 'account/toldLocationErrors';

/**
 * Whether the customer should hear of these errors now. A web page is loaded anew all the time: there they hear once,
 * until something else is wrong, or they ask.
 */
export function areNews(storage: AppStorage, errors: readonly GeolocationError[]): boolean {
  const text = JSON.stringify(errors);
  if (isWeb && storage.getItem(KEY) === text) return false;
  if (isWeb) storage.setItem(KEY, text);
  return true;
}

export function forgetToldErrors(storage: AppStorage) {
  if (storage.getItem(KEY)) storage.setItem(KEY, null);
}
