import { CoreEventsNamepaces } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { toForeignEventName } from '#/analytics/catalogue/eventNames';
import type { CoreEvent } from '#/shell/coreModules/coreEvents';
import { parseParameters } from './parseParameters';
import { logWithRateLimit } from './rateLimiter';

/** Which log lines of the core modules are worth reporting. */
export interface EmissionRule {
  /** A part of the line, in any case. */
  logIdentifier: string;
  /** Reports a minute, none at 0; without it every line is reported. */
  rateLimit?: number;
}

/** By the name of the core event. */
export type EmissionRules = Readonly<Partial<Record<string, readonly EmissionRule[]>>>;

export function logAndRateLimit({ logIdentifier, rateLimit = Infinity }: EmissionRule, log: () => void) {
  logWithRateLimit(logIdentifier, log, rateLimit);
}

export function coreEventsLogHandler(rule: EmissionRule, log: () => void) {
  if (rule.rateLimit === undefined) log();
  else logAndRateLimit(rule, log);
}

/** The request that the server refused for want of a session, as the core modules' logs name it. */
function findUnauthorisedRequest(message: string): string | undefined {
  const text = message.toLowerCase();
  return text.includes('code: 401') ? text.split('request:')[1]?.trim() : undefined;
}

/** Reports the log lines that the rules ask for, and each request that met an ended session. */
export function handleCoreEvents(
  { name, data }: CoreEvent,
  analytics: Pick<Analytics, 'log'>,
  areRefusalsLogged: boolean,
  rules: EmissionRules | undefined,
) {
  const { log } = (parseParameters(data) ?? {}) as {
    log?: Partial<Record<'message' | 'timestamp' | 'level', unknown>>;
  };
  const message = log?.message;
  if (typeof message !== 'string') return;

  const parameters = { um_message: message, um_timestamp: log?.timestamp, um_level: log?.level };
  for (const rule of rules?.[name] ?? []) {
    if (!message.toLowerCase().includes(rule.logIdentifier.toLowerCase())) continue;
    coreEventsLogHandler(rule, () => analytics.log(toForeignEventName(name), () => parameters));
  }
  const request = areRefusalsLogged && findUnauthorisedRequest(message);
  if (request) {
    analytics.log(CoreEventsNamepaces.SessionInvalidated, () => ({
      ...parameters,
      reason: `401 on request: ${request}`,
    }));
  }
}
