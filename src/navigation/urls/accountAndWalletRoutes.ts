/** The paths under which the account and wallet web site keeps its pages. */
export const accountAndWalletRoutes: readonly string[] = [
  '/login',
  '/join',
  '/account',
  '/responsible-play',
  '/timeout',
  '/timeout-success',
  '/forgot-password',
  '/reality-check',
  '/self-exclusion',
  '/sso-auth',
  '/payout',
  '/support',
  '/verification',
  '/password-reset',
  '/withdrawals',
];
