/** What a page shown inside the app posts. */
export interface WebViewMessage {
  type: WVMessageType;
  payload: Readonly<Record<string, unknown>>;
}

/** A message as the shell hands it on. */
export interface PostedMessage {
  type: unknown;
  method?: unknown;
  payload?: unknown;
  /** Where the page that posted it stands. A shell that doesn't tell shows only the page that the app opened. */
  pageUrl?: string;
}

export const WVMessageType = {
  USER_DETAILS: 'USER_DETAILS',
  LOG_ANALYTICS: 'LOG_ANALYTICS',
  SESSION_CHANGED: 'SESSION_CHANGED',
  BALANCE_MAY_HAVE_CHANGED_ACTION: 'BALANCE_MAY_HAVE_CHANGED_ACTION',
  LOGIN_FLOW_COMPLETED_ACTION: 'LOGIN_FLOW_COMPLETED_ACTION',
  SET_USER_DATA_ACTION: 'SET_USER_DATA_ACTION',
  TOP_UP_COMPLETE_ACTION: 'TOP_UP_COMPLETE_ACTION',
} as const;
export type WVMessageType = (typeof WVMessageType)[keyof typeof WVMessageType];
