import type { RouteName } from '#/config/routes/routeNames';
import type { AppRouting, RouteState, ScreenComponent } from '../stacks/appRouting';
import { addScreensNativeConfig } from './addScreensNativeConfig';

export type Screens = Readonly<Partial<Record<RouteName, ScreenComponent>>>;

const getScreenForRoute =
  (screens: Screens) =>
  ({ name }: RouteState) =>
    screens[name as RouteName];

/** Tells the stacks about the app's screens and how they are shown. Runs before the first navigator draws. */
export default function addScreenRoutes(nativeAppRouting: AppRouting, screens: Screens) {
  nativeAppRouting.addRouteComponentHandler(getScreenForRoute(screens));
  nativeAppRouting.addRouteConfigHandler(addScreensNativeConfig);
}
