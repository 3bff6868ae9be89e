/*
 * Wraps a fan-out function into the `log` method: it checks the switch, guards against failures
 * and, if asked, times the sending.
 */
import { type Analytics, type EventPayload, LogLevel } from '../analyticsTypes';
import { trackTimeSpent } from '../monitoring/trackTimeSpent';
import type { LoggingOptions } from '../vendors/vendorContract';
import { formatSpacedStringValue } from './text';

export type FanOut = (eventName: string, payload: EventPayload | undefined, level: LogLevel) => void;

/** Analytics never breaks what the customer is doing: a failure costs the event, nothing more. */
export function withoutFailing(eventName: string, work: () => void) {
  try {
    work();
  } catch (error) {
    console.error(`Analytics failed at "${eventName}":`, error instanceof Error ? error.message : error);
  }
}

export function createLog(options: LoggingOptions, fanOut: FanOut): Analytics['log'] {
  return (eventName, payload, _options, level = LogLevel.INFO) => {
    // Returns before any preparation, so a switched-off log costs nearly nothing.
    if (!options.isAnalyticsLoggingEnabled) return;
    // The guard sits inside the timed work because `trackTimeSpent` would not reach its stop call
    // if the work threw.
    const send = () => withoutFailing(eventName, () => fanOut(eventName, payload, level));
    if (!options.isAnalyticsTimeTrackingEnabled) return send();
    trackTimeSpent('logToVendors', send, { event_name: formatSpacedStringValue(eventName, '-') });
  };
}
