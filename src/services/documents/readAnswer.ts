import { type AnyNeeds, keepUsable, type Needs } from './needs';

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

/** Figures that some services write as texts: receipts reckon with those of placed bets, pages tell sports by their ids. */
const FIGURES: ReadonlySet<string> = new Set([
  'betFee',
  'betNo',
  'eventTypeId',
  'generosity',
  'nonRedeemableAmount',
  'numLines',
  'totalPotentialWin',
  'totalStake',
]);

/** Newest first, and no page shows more than the newest. Pages stay in memory as they were read. */
const FORMER_PRICES = 'previousWinRunnerOdds';

const isFigure = (text: string) => /^-?\d+(\.\d+)?$/.test(text);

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
 * Text where the client should have read a document: the log-in page of a wireless network, say, comes with status 200
 * to every request.
 */
const isUnread = (answer: unknown) => typeof answer === 'string' && /^\s*[<{[]/.test(answer);

/** Some services refuse with status 200. */
function isRefusal(answer: unknown) {
  const { errorCode, error } = (answer ?? {}) as { errorCode?: unknown; error?: unknown };
  return Boolean(errorCode || error);
}

interface Reading {
  /** Members that say something by being null. */
  keptNulls?: readonly string[];
  /** The answer's lists are about what was asked for, in the same order. */
  keepsPlaces?: boolean;
}

/**
 * An answer as the app may rely on it, at every depth:
 * - it holds what was asked for: anything else is a failure, which is asked for again and never kept;
 * - services write null for "there is none"; here such a member is absent. The documents' types describe what is left;
 * - a list of records holds nothing else: an entry that is none is left out, and its sender reported once. Where the
 *   place of an entry tells what it is about (`keepsPlaces`), it leaves a gap;
 * - texts are texts, and the figures of bets are figures;
 * - of a selection's former prices there is only the newest.
 */
export function readAnswer<Answer>(
  answer: unknown,
  sender: string,
  needs: Needs<Answer>,
  { keptNulls = [], keepsPlaces = false }: Reading = {},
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
      else if (typeof member === 'string' && FIGURES.has(key) && isFigure(member)) record[key] = Number(member);
      else if (key === FORMER_PRICES && Array.isArray(member)) record[key] = readList(member).slice(0, 1);
      else if (member !== null) record[key] = read(member);
      else if (keptNulls.includes(key)) record[key] = null;
    }
    return record;
  }

  if (needs === 'contact') return undefined as Answer;
  const isAnswer = !isUnread(answer) && !isRefusal(answer);
  const result = isAnswer ? keepUsable(read(answer), needs as AnyNeeds, () => (dropped += 1)) : undefined;
  if (!isAnswer || (result === undefined && needs !== 'success')) {
    throw new Error(`What ${sender} sent isn’t what was asked for: ${JSON.stringify(needs)}`);
  }
  if (dropped > 0) report(sender, dropped);
  return result as Answer;
}

/** Deep in an answer: the entries of a list that have these members. The others are left out, and reported once. */
export function entriesWith<Entry extends object>(
  list: readonly Entry[],
  ...members: readonly (keyof Entry & string)[]
): Entry[] {
  const usable = list.filter((entry) => members.every((member) => isUsed(entry[member])));
  const dropped = list.length - usable.length;
  if (dropped > 0) report(`A service whose entries have ${members.join(', ')}`, dropped);
  return usable;
}
