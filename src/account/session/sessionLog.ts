/*
 * Reports how the account module answered a request for the session, and when it gave no time
 * difference. A session is reduced to the fields that fail their check, so a valid token or id
 * stays out of the event. Both reports depend on the switches given to `logUMDataResponse`.
 */
import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { Session } from '../model/managerTypes';

export const DELTA_T_LOG_MESSAGE = 'Account UM: DeltaT returned undefined';

/** A copy without the entries that have no value. */
export const getDefinedRecords = (record: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value != null));

const isText = (value: unknown) => typeof value === 'string' && value !== '';
/**
 * A Date that holds no time turns into the text 'Invalid Date'. A date in the past passes.
 */
const isDate = (value: unknown) => value != null && value !== '' && String(value) !== 'Invalid Date';

const isValid: Readonly<Record<'token' | 'sessionId' | 'created' | 'expires', (value: unknown) => boolean>> = {
  token: isText,
  sessionId: isText,
  created: isDate,
  expires: isDate,
};

function toPrintable(value: unknown) {
  // An empty text would be hard to spot in a report, so it is spelled out.
  if (value === '') return 'empty string';
  return typeof value === 'boolean' || typeof value === 'number' ? value : String(value);
}

/** The fields that are of no use, each in a printable form. A valid field never shows: it may be a secret. */
export function getInvalidSessionProperties(session: Readonly<Partial<Record<keyof Session, unknown>>>) {
  const fields = Object.keys(isValid) as (keyof typeof isValid)[];
  return getDefinedRecords(
    Object.fromEntries(
      fields.map((field) => [field, isValid[field](session[field]) ? undefined : toPrintable(session[field])]),
    ),
  );
}

/** Reports what the account module answered, without its secrets. */
export function logUMDataResponse(analytics: Pick<Analytics, 'log'>, isEnabled: boolean, shouldReportDeltaT: boolean) {
  return {
    session(session: Session | undefined) {
      if (!isEnabled) return;
      const invalid = session && getInvalidSessionProperties(session);
      // No session gives only `hasData: false`; a session with four valid fields gives
      // `hasInvalidData: false` and nothing more.
      const answer = invalid
        ? { hasData: true, hasInvalidData: Object.keys(invalid).length > 0, ...invalid }
        : { hasData: false };
      analytics.log(EventNames.ACCOUNT_UM_GET_SESSION_ASYNC_RESPONSE, answer);
    },
    deltaT() {
      if (isEnabled && shouldReportDeltaT) errorReporting.captureMessage(DELTA_T_LOG_MESSAGE);
    },
  };
}
