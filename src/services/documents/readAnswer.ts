import { figures, listsAndTexts } from './memberNames';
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

const words = (text: string) => text.split(/\s+/);

/**
 * Figures that services may write as texts. "0" would count as something, and "10" come before "9": who reckons, compares
 * or looks up with them mustn't have to think of that. The documents' types tell most of them, but no lists of figures and
 * no players' statistics.
 */
const FIGURES: ReadonlySet<string> = new Set([
  ...figures,
  ...words(`bases competitionIds eventIds eventTypeIds gamesPerSet legsPerSet pointsPerPeriod pointsPerSet runsPerInning
    selectionIds`),
  ...words(`assists atBats carries completions goals hits hitsAllowed homeRuns kicks kicksMade outsPitched passAttempts
    passingTouchdowns passingYards rebounds receivingTouchdowns receivingYards receptions runsAllowed runsBattedIn
    rushingTouchdowns rushingYards shotAttempts shots shotsMade strikeouts threePointAttempts threePointersMade
    timesStruckOut touchdowns turnovers walks walksAllowed`),
  ...words(`betDelay counter decimal displayOrder line points quote sgpLegCount stake straightLegCount tokenValue
    totalSets`),
]);

/**
 * What else is a list or a text. Some services write an empty list as an empty record. The documents' types tell most of
 * these, too.
 */
const LISTS_AND_TEXTS: ReadonlySet<string> = new Set([
  ...listsAndTexts,
  ...words(`additionalImageUrl appPageId betType buttonText clock code content copy countryCode customPageId deepLinkId
    detail eventDescription failureCode filters footerBody footerMessage header headerLabels href iconId icons labels
    leftTeam legs legType linkType location locations logo marketGrid marketRows marketStatus operationInfo parts
    playerImageUrl positionedContent possession promotionCode quoteStatus regionName respCode restrictions result
    resultCode rightTeam runnerStatus savedDate selections staticLines stats status subDivisionCode team
    tokenExpirationDate tokenRewards trendingTerms urlBlockList value winRunnerOdds`),
]);

/** Newest first, and no page shows more than the newest. Pages stay in memory as they were read. */
const FORMER_PRICES = 'previousWinRunnerOdds';

/** Beside figures there are texts of this name: "0.300" reads as it is written, and is none. */
const VALUE = 'value';

function toFigure(value: unknown) {
  if (value === '') return undefined;
  return typeof value === 'string' && /^[+-]?\d+(\.\d+)?$/.test(value) ? Number(value) : value;
}

function isEmpty(record: object) {
  for (const _member in record) return false;
  return true;
}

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
  /** Members that are texts here, though they look like the figures of their name elsewhere. */
  keptTexts?: readonly string[];
  /** The answer's lists are about what was asked for, in the same order. */
  keepsPlaces?: boolean;
}

/**
 * An answer as the app may rely on it, at every depth:
 * - it holds what was asked for: anything else is a failure, which is asked for again and never kept;
 * - services write null for "there is none", and some an empty record where a list belongs; here such a member is absent.
 *   The documents' types describe what is left;
 * - a list of records holds nothing else: an entry that is none is left out, and its sender reported once. Where the
 *   place of an entry tells what it is about (`keepsPlaces`), it leaves a gap;
 * - texts are texts, and figures are figures;
 * - of a selection's former prices there is only the newest.
 */
export function readAnswer<Answer>(
  answer: unknown,
  sender: string,
  needs: Needs<Answer>,
  { keptNulls = [], keptTexts = [], keepsPlaces = false }: Reading = {},
): Answer {
  let dropped = 0;
  const isOfFigures = (name: string) => FIGURES.has(name) && !keptTexts.includes(name);

  function readList(list: readonly unknown[], name = ''): unknown[] {
    const entries = isOfFigures(name) ? list.map((entry) => toFigure(read(entry))) : list.map(read);
    if (keepsPlaces || entries.every(isRecord)) return entries;
    const isOfRecords = entries.some(isRecord);
    // In a list of figures the place counts: that of a missing one stays.
    if (!isOfRecords && entries.some(isNumber)) return entries;
    const usable = entries.filter(isOfRecords ? isRecord : isUsed);
    dropped += entries.length - usable.length;
    return usable;
  }

  function readMember(name: string, value: unknown): unknown {
    if (typeof value === 'string') {
      if (isOfFigures(name)) return toFigure(value);
      return name === VALUE && String(toFigure(value)) === value ? toFigure(value) : value;
    }
    if (typeof value === 'number') return TEXTS.has(name) ? String(value) : value;
    if (value === null) return keptNulls.includes(name) ? null : undefined;
    if (typeof value !== 'object') return value;
    if (Array.isArray(value)) return name === FORMER_PRICES ? readList(value).slice(0, 1) : readList(value, name);
    const isNone = isEmpty(value) && (LISTS_AND_TEXTS.has(name) || TEXTS.has(name) || FIGURES.has(name));
    if (isNone) return undefined;
    const record = read(value) as Record<string, unknown>;
    // The fee of a bet on offer: of "0.50" and a wager of 10 the sum would read $100.50.
    if (isOfFigures(name) && typeof record[VALUE] === 'string') record[VALUE] = toFigure(record[VALUE]);
    return record;
  }

  function read(value: unknown): unknown {
    if (value === null) return undefined;
    if (Array.isArray(value)) return readList(value);
    if (typeof value !== 'object') return value;
    // A page's document has thousands of members: lists of them in between would cost more than reading it did.
    const record: Record<string, unknown> = {};
    for (const name in value) {
      const member = readMember(name, (value as Record<string, unknown>)[name]);
      if (member !== undefined) record[name] = member;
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
