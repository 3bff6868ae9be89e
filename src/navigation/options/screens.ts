import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import type { RouteState, ScreenComponent } from '../stacks/appRouting';
import { AllProductsScreen } from '../webFrame/products/AllProductsScreen';

type Screens = Partial<Record<RouteName, ScreenComponent>>;

let screens: Screens = { [RouteNames.VIEW_ALL_PRODUCTS]: AllProductsScreen };

/** Features hand their screens in at start, before the first navigator draws. */
export function provideScreens(given: Screens) {
  screens = { ...screens, ...given };
}

export const getScreenForRoute = ({ name }: RouteState): ScreenComponent | undefined => screens[name as RouteName];
