import { dequal } from 'dequal';

/**
 * Lays the update over what is known; gives the same object when it says nothing new. Each answer brings lists of its
 * own, former prices for one: they are compared by what they say.
 */
export function overlay<Record extends object>(
  known: Record,
  update: Readonly<Partial<Record>>,
  isSame = dequal,
): Record {
  let merged = known;
  for (const key in update) {
    const value = update[key];
    if (value === undefined || isSame(value, known[key])) continue;
    if (merged === known) merged = { ...known };
    merged[key] = value;
  }
  return merged;
}
