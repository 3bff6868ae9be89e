/** Gives the same object when all of it stays. */
export function keepRecords<Records extends object>(records: Records, isKept: (id: string) => boolean): Records {
  const entries = Object.entries(records);
  const kept = entries.filter(([id]) => isKept(id));
  return kept.length === entries.length ? records : (Object.fromEntries(kept) as Records);
}
