type IsKeptById<Answer> = string extends keyof Answer ? (unknown extends Answer[keyof Answer] ? false : true) : false;

/** "*" stands for each entry of a record that is kept by id. */
type NeedsOfRecord<Answer> =
  IsKeptById<Answer> extends true
    ? [Answer[keyof Answer]] extends [object]
      ? { readonly '*': Needs<Answer[keyof Answer]> }
      : Readonly<Record<string, never>>
    : { readonly [Name in keyof Answer as undefined extends Answer[Name] ? never : Name]: Needs<Answer[Name]> } & {
        readonly [Name in keyof Answer & string as undefined extends Answer[Name] ? `${Name}?` : never]?: Needs<
          NonNullable<Answer[Name]>
        >;
      };

/**
 * What an answer must hold to be one, written as the least that would do: `{ id: 'any', legs: [] }` is a record with an
 * id and a list. These are the members that its type says are always there. Where entries are records, the list says what
 * each of them needs, as in `[{ id: 'any' }]`: the app can live without the others. So it can without a member that may
 * be missing: `{ 'team?': { name: 'any' } }` leaves out a team that has no name.
 *
 * Of an answer that nobody reads it counts that the service has done as it was asked ("success"), or only that somebody
 * has answered ("contact").
 */
export type Needs<Answer> = unknown extends Answer
  ? 'success' | 'contact'
  : Answer extends readonly (infer Entry)[]
    ? [Entry] extends [object]
      ? readonly [Needs<Entry>]
      : readonly []
    : Answer extends object
      ? NeedsOfRecord<Answer>
      : 'any';

/** The same for who reads them: types are gone by then. */
export type AnyNeeds = string | readonly AnyNeeds[] | { readonly [name: string]: AnyNeeds };

const isList = (value: unknown): value is readonly unknown[] => Array.isArray(value);
const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !isList(value);

/**
 * The answer without the entries that can't be used, each of which is told; nothing where it isn't what was asked for
 * itself, or has no entry that can be used.
 */
export function keepUsable(value: unknown, needs: AnyNeeds, tellDropped: () => void): unknown {
  function keepEntries(entries: readonly (readonly [string, unknown])[], each: AnyNeeds) {
    const usable = entries.flatMap(([name, entry]): [string, unknown][] => {
      const kept = keepUsable(entry, each, tellDropped);
      if (kept === undefined) tellDropped();
      return kept === undefined ? [] : [[name, kept]];
    });
    return usable.length > 0 || entries.length === 0 ? usable : undefined;
  }

  if (typeof needs === 'string') return value;
  if (isList(needs)) {
    if (!isList(value)) return undefined;
    const [each] = needs as readonly AnyNeeds[];
    return each === undefined ? value : keepEntries(Object.entries(value), each)?.map(([, entry]) => entry);
  }
  if (!isRecord(value)) return undefined;
  const { '*': each, ...members } = needs as Readonly<Record<string, AnyNeeds>>;
  if (each !== undefined) {
    const usable = keepEntries(Object.entries(value), each);
    return usable && Object.fromEntries(usable);
  }
  let record = value;
  for (const [key, memberNeeds] of Object.entries(members)) {
    const isOptional = key.endsWith('?');
    const name = isOptional ? key.slice(0, -1) : key;
    if (isOptional && value[name] === undefined) continue;
    const kept = keepUsable(value[name], memberNeeds, tellDropped);
    if (kept === undefined && !isOptional) return undefined;
    if (kept === undefined) tellDropped();
    if (kept !== value[name]) record = { ...record, [name]: kept };
  }
  return record;
}
