/*
 * Prints a line for an event sent to a vendor, with the vendor's name in its own colour so that
 * the output can be told apart at a glance.
 */
import type { EventParameters } from '../analyticsTypes';
import { Vendors } from '../vendors/vendorContract';

/**
 * Character 27 is the escape character that opens a terminal colour sequence.
 */
const escape = String.fromCharCode(27);

export const ConsoleLogColor = {
  Red: `${escape}[31m`,
  Green: `${escape}[32m`,
  Yellow: `${escape}[33m`,
  Blue: `${escape}[34m`,
  Purple: `${escape}[35m`,
  Orange: `${escape}[36m`,
  Grey: `${escape}[37m`,
  Default: `${escape}[0m`,
} as const;

/**
 * Partial, so a new vendor compiles without an entry and `getVendorLogColor` gives it the default.
 */
const colours: Partial<Record<Vendors, string>> = {
  [Vendors.GTM]: ConsoleLogColor.Red,
  [Vendors.Apptentive]: ConsoleLogColor.Green,
  [Vendors.Braze]: ConsoleLogColor.Yellow,
  [Vendors.DatadogRum]: ConsoleLogColor.Purple,
  [Vendors.DatadogLogs]: ConsoleLogColor.Purple,
  [Vendors.Sentry]: ConsoleLogColor.Orange,
  [Vendors.Segment]: ConsoleLogColor.Grey,
  [Vendors.Amplitude]: ConsoleLogColor.Blue,
};

export function getVendorLogColor(vendor: Vendors): string {
  return colours[vendor] ?? ConsoleLogColor.Default;
}

/** A developer's echo of what a vendor was sent. The parameters' names alone: their values may name a customer. */
export function logAnalyticEventToConsole(vendor: Vendors, eventName: string, params: EventParameters) {
  const names = Object.keys(params).join(', ');
  // `Default` after the vendor's name ends the colour; without it the rest of the line would be
  // coloured too.
  console.log(`${getVendorLogColor(vendor)}${vendor}${ConsoleLogColor.Default} ${eventName} (${names})`);
}
