/** Legs of one same game parlay have a group in common; the others are plain selections. */
export function countSelectionsAndSGPs(legs: readonly { legGroup?: unknown }[] = []) {
  const groups = legs.map(({ legGroup }) => legGroup).filter((group) => group !== undefined);
  return { selections: legs.length - groups.length, sameGameParlays: new Set(groups).size };
}
