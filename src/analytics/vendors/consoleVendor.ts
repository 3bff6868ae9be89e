/*
 * A destination that discards events: its log does nothing and returns undefined.
 */
import { type Vendor, Vendors } from './vendorContract';

export function createLogVendor(): Vendor {
  return { name: Vendors.Console, log: () => undefined };
}
