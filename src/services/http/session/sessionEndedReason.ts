/** Why a session ended. */
export const SessionEndedReason = {
  /** A service answered 401. */
  UNAUTHORIZED_REQUEST: 'UNAUTHORIZED_REQUEST',
  SESSION_TIMEOUT: 'SESSION_TIMEOUT',
  MANUAL_LOG_OUT: 'MANUAL_LOG_OUT',
  /** The customer isn't told. */
  SILENT: 'SILENT',
} as const;
export type SessionEndedReason = (typeof SessionEndedReason)[keyof typeof SessionEndedReason];

/** For diagnostics. */
export const reasonToDevMessageMap: Readonly<Partial<Record<SessionEndedReason, string>>> = {
  UNAUTHORIZED_REQUEST: 'There was an unauthorized request, please check for a 401',
  SESSION_TIMEOUT: 'Your session has expired',
  MANUAL_LOG_OUT: 'You have manually logged out',
};
