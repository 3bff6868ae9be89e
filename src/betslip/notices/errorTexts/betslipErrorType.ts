/** How a notice is drawn: something needs the customer's attention, there is no price, or prices and lines have moved. */
export enum BetslipErrorType {
  Regular,
  Unpriced,
  OddsChange,
}

export interface BetslipError {
  copy: string;
  type: BetslipErrorType;
}

export const isSameError = (one: BetslipError | undefined, other: BetslipError | undefined) =>
  one?.copy === other?.copy && one?.type === other?.type;
