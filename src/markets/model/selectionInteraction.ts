/** What the customer did to choose or drop a selection. */
export const SelectionInteractionType = { Click: 'click', Swipe: 'swipe' } as const;
export type SelectionInteractionType = (typeof SelectionInteractionType)[keyof typeof SelectionInteractionType];

/** Where they did it. */
export const SelectionInteractionLocation = {
  Coupon: 'coupon',
  BetSlip: 'betslip',
  FastBet: 'fast_betslip',
  Explore: 'explore',
  Zib: 'zib',
} as const;
export type SelectionInteractionLocation =
  (typeof SelectionInteractionLocation)[keyof typeof SelectionInteractionLocation];
