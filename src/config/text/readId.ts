/**
 * Sports, competitions, games and selections have numbers for ids, markets and bets texts. Addresses, and some services,
 * write numbers as texts: where one comes in it is read once, so that ids can be compared everywhere else.
 */
export function readId(id: number | string | null | undefined): number | undefined {
  const number = typeof id === 'string' ? Number(id) : id;
  return number && Number.isFinite(number) ? number : undefined;
}
