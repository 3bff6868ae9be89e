// Doubles in exactly this order: the services and earlier versions of the app reach the same cent the same way.

/** The profit of a stake. */
export function calculateToWinFrom(wager: number, decimalOdds: number, numLines: number): number {
  const stake = wager * numLines;
  return stake * decimalOdds - stake;
}

/** The stake for each line that wins at least this much, in whole cents. */
export function calculateWagerFrom(toWin: number, decimalOdds: number, numLines: number): number {
  const exactWager = toWin / (numLines * decimalOdds - numLines);
  // The noise of the division goes first, or 5.000000000000001 would become 5.01.
  const places = Math.max(3, String(Math.floor(decimalOdds)).length + 1);
  const wager = Number(exactWager.toFixed(places));
  return Math.ceil(wager * 100) / 100;
}
