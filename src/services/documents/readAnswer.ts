/**
 * Texts in every document that has them. A name such as "76" may come as a number; who takes a text apart mustn't have
 * to think of that.
 */
const TEXTS: ReadonlySet<string> = new Set([
  'abbrName',
  'competitionName',
  'component',
  'description',
  'displayTitle',
  'eventName',
  'externalMarketId',
  'label',
  'marketId',
  'marketName',
  'marketType',
  'name',
  'nameAbbr',
  'runnerName',
  'selectionName',
  'shortName',
  'subtitle',
  'termsAndConditions',
  'text',
  'title',
  'titleBottom',
  'titleTop',
  'url',
]);

const isRecord = (value: unknown) => typeof value === 'object';
const isUsed = (value: unknown) => value !== undefined;
const isNumber = (value: unknown) => typeof value === 'number';

type Tell = (message: string) => void;
let tell: Tell = () => undefined;

/** The stand-in services read documents, too: only the app has somebody to tell. */
export const tellOfOddEntries = (listener: Tell) => void (tell = listener);

/** Whose answers have already been told of. */
const reported = new Set<string>();

function report(sender: string, dropped: number) {
  if (reported.has(sender)) return;
  reported.add(sender);
  tell(`${sender} sent lists with entries that can't be used: ${dropped}`);
}

/**
 * An answer as the app may rely on it, at every depth:
 * - services write null for "there is none"; here such a member is absent. The documents' types describe what is left;
 * - a list of records holds nothing else: an entry that is none is left out, and its sender reported once. Where the
 *   place of an entry tells what it is about (`keepsPlaces`), it leaves a gap;
 * - texts are texts.
 */
export function readAnswer<Answer>(
  answer: Answer,
  sender: string,
  keptNulls: readonly string[] = [],
  keepsPlaces = false,
): Answer {
  let dropped = 0;

  function readList(list: readonly unknown[]): unknown[] {
    const entries = list.map(read);
    if (keepsPlaces || entries.every(isRecord)) return entries;
    const isOfRecords = entries.some(isRecord);
    // In a list of figures the place counts: that of a missing one stays.
    if (!isOfRecords && entries.some(isNumber)) return entries;
    const usable = entries.filter(isOfRecords ? isRecord : isUsed);
    dropped += entries.length - usable.length;
    return usable;
  }

  function read(value: unknown): unknown {
    if (value === null) return undefined;
    if (Array.isArray(value)) return readList(value);
    if (typeof value !== 'object') return value;
    // A page's document has thousands of members: lists of them in between would cost more than reading it did.
    const record: Record<string, unknown> = {};
    for (const key in value) {
      const member = (value as Record<string, unknown>)[key];
      if (typeof member === 'number' && TEXTS.has(key)) record[key] = String(member);
      else if (member !== null) record[key] = read(member);
      else if (keptNulls.includes(key)) record[key] = null;
    }
    return record;
  }

  const result = read(answer) as Answer;
  if (dropped > 0) report(sender, dropped);
  return result;
}

/**
 * The entries of a list that have these members: the others are left out, and reported once. A list that isn't there is
 * a failure: it may not be taken for an empty one.
 */
export function entriesWith<Entry extends object>(
  list: readonly Entry[] | undefined,
  ...members: readonly (keyof Entry & string)[]
): Entry[] {
  const names = members.join(', ');
  if (!Array.isArray(list)) throw new Error(`The answer lacks its list of entries with ${names}.`);
  const usable = (list as readonly Entry[]).filter((entry) => members.every((member) => isUsed(entry[member])));
  if (usable.length < list.length) report(`A service whose entries have ${names}`, list.length - usable.length);
  return usable;
}
