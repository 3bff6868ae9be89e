/** Why no bet was taken, where it is the app that knows. The other reasons are the placement service's. */
export const ClientRefusal = {
  /** The phone has no network: nothing was sent. */
  OFFLINE: 'OFFLINE',
  /** The press came before the fee was on screen: nothing was sent. */
  UNSEEN_FEE: 'UNSEEN_FEE',
  /** The bets were sent, and never arrived. */
  NOT_TAKEN: 'NOT_TAKEN',
} as const;
