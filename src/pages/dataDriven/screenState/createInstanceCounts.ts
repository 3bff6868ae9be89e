/** How many live components stand for each key, while a list that recycles its rows makes them anew. */
export function createInstanceCounts() {
  const counts = new Map<string, number>();
  return {
    /** Counts one more; true for the first. */
    isFirstComponentInstance(key: string) {
      const count = (counts.get(key) ?? 0) + 1;
      counts.set(key, count);
      return count === 1;
    },
    hasComponentInstance: (key: string) => counts.has(key),
    removeFromComponentInstanceCounts(key: string) {
      const count = counts.get(key) ?? 0;
      if (count > 1) counts.set(key, count - 1);
      else counts.delete(key);
    },
  };
}
