import type { Dependencies } from '#/app/dependencies';
import type { RouterFacade } from '#/navigation/router/routerTypes';
import type { EventParameters, EventPayload } from '../analyticsTypes';
import { type Globals, getGlobals } from './globals';
import type { ScreenParams } from './screenParams';
import { formatDataValues } from './text';
import { isForTagManager, mapEventInfoIfAWEvent, withoutTagManagerParameters } from './webContentEvent';

/** An event as all vendors get it: made once. */
export interface PreparedEvent {
  dep: Dependencies;
  mappedEventName: string;
  specificVendorToMapTo?: string;
  combinedPayload: EventParameters;
  payloadWithoutGTMParams: EventParameters;
  globals: Globals;
}

export function prepareAnalyticsData(
  eventName: string,
  payload: EventPayload | undefined,
  getDependencies: () => Dependencies,
  router: Pick<RouterFacade, 'idForCurrentRoute'> | undefined,
  screenParams: ScreenParams,
  getCommonId: (dependencies: Dependencies) => string,
): PreparedEvent {
  const dep = getDependencies();
  const given = (typeof payload === 'function' ? payload(dep) : payload) ?? {};
  const mapped = mapEventInfoIfAWEvent(eventName, given);
  const { mappedEventName, specificVendorToMapTo, shouldSanitiseData } = mapped;
  const parameters = shouldSanitiseData ? formatDataValues(mapped.parameters) : mapped.parameters;
  const ofScreen = formatDataValues(screenParams.get(router?.idForCurrentRoute() ?? ''));

  // A parameter of the screen wins over the event's own of that name.
  const combinedPayload = { ...parameters, ...ofScreen };
  const isForTheTagManager = isForTagManager(specificVendorToMapTo);
  return {
    dep,
    mappedEventName,
    specificVendorToMapTo,
    combinedPayload,
    payloadWithoutGTMParams: isForTheTagManager ? withoutTagManagerParameters(combinedPayload) : combinedPayload,
    globals: getGlobals(dep.store?.getState(), getCommonId(dep), dep.config?.runtimeConfig, parameters),
  };
}
