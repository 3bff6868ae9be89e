/** How a refused request ended. */
export const CorePxChallengeResult = {
  Successful: 'HandledSuccessfully',
  Unsuccessful: 'HandledUnsuccessfully',
  /** The refusal wasn't bot defence's. */
  NonPxError: 'NonPxError',
} as const;

export interface ChallengeResult {
  type: (typeof CorePxChallengeResult)[keyof typeof CorePxChallengeResult];
  /** To be laid over the request's headers when it is sent again. */
  newHeaders?: Record<string, string>;
  error?: unknown;
}

/** What the script implementation of the web build tells its listeners. */
export const CorePxEvents = {
  requested: 'captcha-requested',
  success: 'captcha-success',
  fail: 'captcha-fail',
  closed: 'captcha-closed',
} as const;
