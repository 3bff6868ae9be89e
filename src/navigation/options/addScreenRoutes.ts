import type { AppRouting } from '../stacks/appRouting';
import { addScreensNativeConfig } from './addScreensNativeConfig';
import { getScreenForRoute } from './screens';

/** Tells the stacks about the app's screens and how they are shown. Runs before the first navigator draws. */
export default function addScreenRoutes(nativeAppRouting: AppRouting) {
  nativeAppRouting.addRouteComponentHandler(getScreenForRoute);
  nativeAppRouting.addRouteConfigHandler(addScreensNativeConfig);
}
