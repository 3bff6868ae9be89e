/** How a notice is drawn: something needs the customer's attention, prices and lines have moved, or there is no price. */
export enum BetslipErrorType {
  Regular,
  OddsChange,
  Unpriced,
}

export interface BetslipError {
  copy: string;
  type: BetslipErrorType;
}

export const isSameError = (one: BetslipError | undefined, other: BetslipError | undefined) =>
  one?.copy === other?.copy && one?.type === other?.type;
