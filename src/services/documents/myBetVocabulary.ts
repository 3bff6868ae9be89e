/** How a bet, a leg or a selection ended. */
export const MyBetResult = {
  WON: 'WON',
  LOST: 'LOST',
  VOID: 'VOID',
  CASHED_OUT: 'CASHED_OUT',
  VOID_WITH_TOKEN: 'VOID_WITH_TOKEN',
  SETTLED: 'SETTLED',
  SAVED: 'SAVED',
  /** Of a leg of a saved bet that can no longer be bet on. */
  UNAVAILABLE: 'UNAVAILABLE',
} as const;
export type MyBetResult = (typeof MyBetResult)[keyof typeof MyBetResult];

/** `HL` is one side of a total. */
export const MyBetLegType = { SIMPLE_SELECTION: 'SIMPLE_SELECTION', HL: 'HL' } as const;
export type MyBetLegType = (typeof MyBetLegType)[keyof typeof MyBetLegType];

export const OperationType = { PLACEMENT: 'PLACEMENT' } as const;

/** What there is to follow of a bet's event. */
export const LiveEventLinks = { PLAY_BY_PLAY: 'PLAY_BY_PLAY', BOX_SCORE: 'BOX_SCORE' } as const;
export type LiveEventLinks = (typeof LiveEventLinks)[keyof typeof LiveEventLinks];
