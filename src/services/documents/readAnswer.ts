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

/**
 * Figures that services may write as texts. "0" would count as something, and "10" come before "9": who reckons, compares
 * or looks up with them mustn't have to think of that.
 */
const FIGURES: ReadonlySet<string> = new Set(
  `addedTimeMilliseconds americanBetPrice americanOdds americanOddsInt americanPrice amount assists atBats away
  awayTeamId balance balls bases betDelay betFee betMaxPayout betMaxStake betMinStake betNo biNumber bonusBetAmount
  bonusBetBalancePayout bonusFundsAmount boostedOdds carries channelTypeId competitionId competitionIds completions
  coordX coordY counter current currentHandicap currentInning currentPeriod currentSet currentSize decimal decimalOdds
  decimalPrice denominator displayLimit displayOrder edgeMaxStake entitiesLimit eventCategory eventId eventIds
  eventTypeId eventTypeIds found frames gamesPerSet generosity generosityPercentage goals handicap handicapSpread
  height hits hitsAllowed home homeRuns homeTeamId increment jerseyNumber kicks kicksMade legNumber legsPerSet line
  max maxPayout maxStake min minStake mtp myBetLegNumber nNotifications nonRedeemableAmount numberOfLegs
  numberOfMatches numberOfRewardTokens numberOfTokens numberOfTokensInUse numerator numLines offset order
  originalAmericanBetPrice originalAmericanPrice originalPrice outs outsPitched pageSize pandl parsedHandicap
  passAttempts passingTouchdowns passingYards percentage periodRemainingTimeMilliseconds pitchCount playCount points
  pointsPerPeriod pointsPerSet potentialWin price priority profitBoostAmount progress quantity quote rebounds
  receivingTouchdowns receivingYards receptions regularTimeMilliseconds runs runsAllowed runsBattedIn runsPerInning
  rushingTouchdowns rushingYards score scrimmageLine scrimmageMarker selectionId selectionIds sets sgpLegCount
  shotAttempts shots shotsMade speed stake stakePerLine startIndex straightLegCount strikeouts strikes structure
  threePointAttempts threePointersMade timeMilliseconds timeoutsTotal timesStruckOut tokenPayout tokenValue
  topLevelEventId totalBets totalCashAmount totalPotentialWin totalPromotions totalResults totalSets totalStake
  touchdowns trueOdds turnovers walks walksAllowed wickets width x y yardEnd yardLine yardMarker yards yardStart`.split(
    /\s+/,
  ),
);

/** What else is a list or a text in every document that has it. Some services write an empty list as an empty record. */
const LISTS_AND_TEXTS: ReadonlySet<string> = new Set(
  `abbreviatedEventNameLong abbreviatedEventNameShort abbreviatedName accessibilityLabel accordionHeader accordionItems
  actions additionalImageUrl allowedDmaIds alt alternativeScopes ancestry applicableRewards applicableWallets
  appliedRewards appPageId associatedMarkets availableEdges awayTeamName banners benefits bet betCombinations
  betFailures betId betModifiers betReceiptId betRunners bets bettingInterests bettingOpportunityIds betType
  blockedCountries body bodyBottom bodyTop buttonText callToActionSubtitle choiceCombinations choiceFailures clock code
  color columns combinationGroups comp competitionIds content contentType copy countryCode currency customPageId
  deepLinkId defaultExpandedKeys defaultTab delimiter detail display drives edgeContexts edgeOffers eligibleRunners
  endDate eventDate eventDescription eventIdGroups eventIds eventMarketDescription expiry extraProductContent facets
  failureCode failureReason filters flattened footerBody footerMessage fromColor games gamesPerSet groupRef
  groupsDefinition halfs handicapPrefix header headerBottom headerLabels headerTop heading highlight homeTeamName
  horseName href iconId icons ids imageUrl inningHalf innings instructions instructionsHeader items jerseyBg jerseyColor
  jerseySvg jockey labels layoutConfig leftTeam legCombinations legs legsPerSet legType links linkType location
  locations logo logoSvg marketGrid marketIds marketLabel marketLevel marketLevels marketRows marketStatus marketTime
  marketTypes matchupDelimiter mediaType mediaTypes modalBody money narrative numberColor openDate operationInfo
  operationType optInStartDate optionIds participantsVersus parts pastEvents performances period pills pitcherOptions
  placedDate playerCards playerImageUrl playersInEvent playerStats plays pointsPerPeriod pointsPerSet
  popularBettingOpportunities position positionedContent positionLong possession postTime previousWinRunnerOdds products
  promoCode promoPlacements promos promoTag promotionCode quoteStatus racePath readableRestrictions ref regionName
  respCode restrictions result resultCode results rewardsGiven rightTeam rows runnerDetails runners runnerStatus
  runsPerInning saddleColor savedDate scoreText secondaryLogo selectionColumns selectionIds selectionRows selections
  sequence settledDate shortSelectionName silkUrl starPlayers startTime state staticLines stats status steps
  subCardDisplayOrder subCardLegHeadings subDivisionCode subHeading tabsDisplayOrder tags team teamLogo timestamp
  toColor tokenExpirationDate tokenRewards trackName trendingTerms upcomingRaces urlBlockList value values wallets
  winRunnerOdds zones`.split(/\s+/),
);

/** Newest first, and no page shows more than the newest. Pages stay in memory as they were read. */
const FORMER_PRICES = 'previousWinRunnerOdds';

/** Beside figures there are texts of this name: "0.300" reads as it is written, and is none. */
const VALUE = 'value';

/** A player's "00" is another shirt than "0". */
function toFigure(value: unknown) {
  if (value === '') return undefined;
  return typeof value === 'string' && /^[+-]?(0|[1-9]\d*)(\.\d+)?$/.test(value) ? Number(value) : value;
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
    return isNone ? undefined : read(value);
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
