interface TeasedLine {
  /** The points that the teaser gives, in the customer's favour. */
  teasedOffset: number;
  currentHandicap: number;
  /** "over" for the side of a total that a lower line helps. */
  overUnder?: string;
}

/** The line of a teaser's leg after its points. */
export const getTeasedAmount = ({ teasedOffset, currentHandicap, overUnder }: TeasedLine): number =>
  overUnder === 'over' ? currentHandicap - teasedOffset : currentHandicap + teasedOffset;
