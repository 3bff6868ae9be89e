import type { AppRouting, RouteState } from '../stacks/appRouting';
import { findPage } from './pageTable';

const getScreenForRoute = ({ name }: RouteState) => findPage(name)?.screen;
const addScreensNativeConfig = ({ name }: RouteState) => findPage(name)?.options;

/** Tells the stacks about the app's screens and how they are shown. Runs before the first navigator draws. */
export default function addScreenRoutes(nativeAppRouting: AppRouting) {
  nativeAppRouting.addRouteComponentHandler(getScreenForRoute);
  nativeAppRouting.addRouteConfigHandler(addScreensNativeConfig);
}
