type PlainRecord = Readonly<Record<string, unknown>>;

const isPlainRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A new record with the members of both; records in both are merged in turn, anything else comes from `changes`. */
export function deepMerge(base: PlainRecord, changes: PlainRecord): PlainRecord {
  const merged = Object.entries(changes).map(([key, change]) => {
    const current = base[key];
    return [key, isPlainRecord(current) && isPlainRecord(change) ? deepMerge(current, change) : change];
  });
  return { ...base, ...Object.fromEntries(merged) };
}
