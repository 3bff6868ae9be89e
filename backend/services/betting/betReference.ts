import type { RequestedPart } from '../../world/book/oddsMaker.ts';

/** What a priced bet consists of. */
interface BetShape {
  /** Selections that stand together are one same game parlay. */
  legs: RequestedPart[][];
  foldSize: number;
}

const mostLegs = 25;
/** Of 20 legs the parlays by tens alone would be 184,756. */
export const MOST_ROUND_ROBIN_LEGS = 8;

/** The reference holds the bet's shape, so nothing needs to be remembered: "2~101.1/5+101.2/7~102.1/1". */
export function writeBetReference({ legs, foldSize }: BetShape): string {
  const names = legs.map((leg) => leg.map(({ marketId, selectionId }) => `${marketId}/${selectionId}`).join('+'));
  return [foldSize, ...names].join('~');
}

export function readBetReference(reference = ''): BetShape | undefined {
  const [foldSize, ...names] = reference.split('~');
  const legs = names.map((leg) =>
    leg.split('+').map((part) => {
      const [marketId = '', selectionId] = part.split('/');
      return { marketId, selectionId: Number(selectionId) };
    }),
  );
  const size = Number(foldSize);
  const largest = size === legs.length ? mostLegs : MOST_ROUND_ROBIN_LEGS;
  return Number.isInteger(size) && size > 0 && size <= legs.length && legs.length <= largest
    ? { legs, foldSize: size }
    : undefined;
}
