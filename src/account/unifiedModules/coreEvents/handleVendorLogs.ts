/*
 * Maps the vendor tag of a core event to an analytics vendor and logs the event under one common
 * name with that vendor attached. The tag check is exported so that a caller can choose this route
 * before handing the event over.
 */
import { EventNames, Vendors } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { CoreEvent } from '#/shell/coreModules/coreEvents';
import { parseParameters } from './parseParameters';

const vendorsByTag = new Map<string, Vendors>([
  ['GTM', Vendors.GTM],
  ['SEGMENT', Vendors.Segment],
  ['AMPLITUDE', Vendors.Amplitude],
]);
/**
 * Upper-casing makes 'gtm' and 'GTM' the same; a missing tag finds no vendor.
 */
const vendorOf = (tag: string | undefined) => vendorsByTag.get(tag?.toUpperCase() ?? '');

export const isValidVendor = (tag: string | undefined) => vendorOf(tag) !== undefined;

/** Hands an event that a core module aims at an analytics vendor on to that vendor. */
export function handleVendorLogs({ name, vendorTag, data }: CoreEvent, analytics: Pick<Analytics, 'log'>) {
  const vendorName = vendorOf(vendorTag);
  const parameters = parseParameters(data);
  // Parameters that parse to a number, a text or null end here without a log. Unreadable JSON does
  // not, because `parseParameters` turns it into an empty record.
  if (!vendorName || typeof parameters !== 'object' || parameters === null) return;
  analytics.log(EventNames.AW_EVENTS, () => ({ eventName: name, parameters, vendorName }));
}
