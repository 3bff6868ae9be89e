import type { Product } from '#/config/environment/product';
import type { LogLevel } from '../analyticsTypes';
import { type LoggingOptions, type Vendor, Vendors } from '../vendors/vendorContract';
import type { PreparedEvent } from './prepareAnalyticsData';
import { isForTagManager } from './webContentEvent';

function isWanted({ excludeEvents, includeOnlyEvents }: Vendor, eventName: string, mappedEventName: string) {
  if (excludeEvents?.includes(eventName)) return false;
  if (!includeOnlyEvents?.length) return true;
  return includeOnlyEvents.includes(eventName) || includeOnlyEvents.includes(mappedEventName);
}

/** What a web page means for the tag manager interests all vendors; any other aim names the one that gets it. */
function isAimedElsewhere({ name }: Vendor, aim: string | undefined) {
  return Boolean(aim) && !isForTagManager(aim) && aim?.toLowerCase() !== name.toLowerCase();
}

export function processVendorForEvent(
  vendor: Vendor,
  eventName: string,
  event: Omit<PreparedEvent, 'dep'>,
  options: LoggingOptions,
  level: LogLevel,
  product: Product,
) {
  const { mappedEventName, globals } = event;
  if (!isWanted(vendor, eventName, mappedEventName) || isAimedElsewhere(vendor, event.specificVendorToMapTo)) return;
  const payload = vendor.name === Vendors.GTM ? event.combinedPayload : event.payloadWithoutGTMParams;
  vendor.log(mappedEventName, payload, globals, options, level, product, eventName);
}
