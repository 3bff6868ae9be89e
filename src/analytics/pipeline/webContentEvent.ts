import type { EventParameters } from '../analyticsTypes';
import { EventNames } from '../catalogue/eventNames';
import { formatSpacedStringValue } from './text';

interface MappedEvent {
  mappedEventName: string;
  /** The vendor that a web page or the shell aimed the event at. */
  specificVendorToMapTo?: string;
  shouldSanitiseData: boolean;
  parameters: EventParameters;
}

const toPlainName = (name: string) => formatSpacedStringValue(name).replace(/\W/g, '');

/** Web pages write the catalogue's names in their own way: "login_success" means "Login Success". */
const catalogueNames = new Map(Object.values(EventNames).map((name) => [toPlainName(name).toLowerCase(), name]));

export const isForTagManager = (vendorName: string | undefined) => /gtm/i.test(vendorName ?? '');

/** Events of account and wallet pages and of native modules arrive as one event that holds theirs. */
export function mapEventInfoIfAWEvent(eventName: string, payload: EventParameters): MappedEvent {
  const { vendorName } = payload;
  if (eventName !== EventNames.AW_EVENTS || typeof vendorName !== 'string' || !vendorName) {
    return { mappedEventName: eventName, shouldSanitiseData: true, parameters: payload };
  }
  const { gaEventAction, ...otherParameters } = (payload.parameters ?? {}) as EventParameters;
  const pageEventName = String(payload.eventName ?? '');
  const isPageLoad = pageEventName === 'ga_pageload';
  const isActionNamed = !isPageLoad && gaEventAction !== undefined;
  const parameters = isPageLoad ? ((payload.parameters ?? {}) as EventParameters) : otherParameters;

  let name: string = isPageLoad ? EventNames.SCREEN_LOAD : pageEventName;
  if (isActionNamed) name = String(gaEventAction ?? '');
  const shouldSanitiseData = isForTagManager(vendorName);
  if (shouldSanitiseData) name = toPlainName(name);
  return {
    mappedEventName: catalogueNames.get(name.toLowerCase()) ?? name,
    specificVendorToMapTo: vendorName,
    shouldSanitiseData,
    parameters,
  };
}

/** "gaEventCategory" and its like mean something to the tag manager alone. */
export function withoutTagManagerParameters(params: EventParameters): EventParameters {
  return Object.fromEntries(Object.entries(params).filter(([name]) => !/^ga[A-Z]/.test(name)));
}
