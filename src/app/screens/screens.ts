import type { RouteName } from '#/config/routes/routeNames';
import type { AppRouting, ScreenComponent } from '#/navigation/stacks/appRouting';

/** The screens of the features, by route. Each loads when it first opens: `lazy(() => import(...))`. */
const screens: Partial<Record<RouteName, ScreenComponent>> = {};

export function addScreens(routing: AppRouting) {
  routing.addRouteComponentHandler(({ name }) => screens[name as RouteName]);
}
