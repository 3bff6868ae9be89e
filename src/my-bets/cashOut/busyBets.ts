const busyBets = new WeakMap<object, Set<string>>();

/** The bets of each store that are being cashed out, from the press on the button to the end. */
export function getBusyBets(store: object) {
  const busy = busyBets.get(store) ?? new Set<string>();
  busyBets.set(store, busy);
  return busy;
}
