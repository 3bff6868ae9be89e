// The score of an event, whatever its sport. Services write one block per sport; which one is there tells the sport.

type Block = Readonly<Record<string, unknown>>;

/**
 * `knownStatus` checks a football status against these keys, so one that isn't listed here reaches
 * the app as an empty string.
 */
const SoccerStatus = {
  FINISHED: 'FINISHED',
  FIRST_HALF: 'FIRST_HALF',
  HALF_TIME: 'HALF_TIME',
  SECOND_HALF: 'SECOND_HALF',
  FIRST_HALF_OVERTIME: 'FIRST_HALF_OVERTIME',
  HALF_TIME_OVERTIME: 'HALF_TIME_OVERTIME',
  SECOND_HALF_OVERTIME: 'SECOND_HALF_OVERTIME',
  PENALTY_SHOOTING: 'PENALTY_SHOOTING',
} as const;
export const TennisStatus = { FINISHED: 'FINISHED', RAINDELAY: 'RAINDELAY' } as const;

/**
 * Changes strings only: 'home' becomes 'HOME', while undefined, null or a number passes through as
 * it is.
 */
const upper = (value: unknown) => (typeof value === 'string' ? value.toUpperCase() : value);
/**
 * Makes a converter for a fixed set of statuses. Unlike `upper`, it gives a string whatever comes
 * in: 'half_time' becomes 'HALF_TIME', while a missing status turns into the text 'undefined',
 * matches no key and ends as ''.
 */
const knownStatus = (statuses: object) => (value: unknown) => {
  const status = String(upper(value));
  return Object.hasOwn(statuses, status) ? status : '';
};

interface SportShape {
  key: string;
  /**
   * Copied into the result. It need not be unique: both rugby blocks share one. `toSide` also
   * compares it with 'CricketDetails', so renaming that one changes how innings are read.
   */
  kind: string;
  /**
   * Members taken from both `home` and `away`. For cricket, `toInnings` names its own and this
   * list isn't read.
   */
  sides: readonly string[];
  fields: readonly string[];
  /** Fields that are written anew; they belong to `fields`, too. */
  convert?: Readonly<Record<string, (value: unknown) => unknown>>;
}

const upperStatus = { status: upper };

/** In the order in which they are looked for. */
const SPORTS: readonly SportShape[] = [
  {
    key: 'americanFootballDetails',
    kind: 'AmericanFootballDetails',
    sides: ['score', 'pointsPerPeriod'],
    fields: ['possession', 'isInRedzone', 'situation', 'periodRemainingTimeMilliseconds', 'status', 'currentPeriod'],
    convert: { possession: upper, ...upperStatus },
  },
  { key: 'australianRulesDetails', kind: 'AustralianRulesDetails', sides: ['points'], fields: [] },
  {
    key: 'baseballDetails',
    kind: 'BaseballDetails',
    sides: ['runs', 'runsPerInning', 'pitcher', 'batter'],
    fields: ['currentInning', 'status', 'strikes', 'outs', 'balls', 'inningHalf', 'bases'],
    convert: upperStatus,
  },
  {
    key: 'basketballDetails',
    kind: 'BasketballDetails',
    sides: ['score', 'pointsPerPeriod'],
    fields: ['periodRemainingTimeMilliseconds', 'status', 'currentPeriod', 'period'],
    convert: upperStatus,
  },
  {
    key: 'cricketDetails',
    kind: 'CricketDetails',
    sides: ['innings'],
    fields: ['battingTeam', 'currentInning', 'currentDay', 'matchType', 'status'],
    convert: { battingTeam: upper, ...upperStatus },
  },
  {
    key: 'dartsDetails',
    kind: 'DartsDetails',
    sides: ['points', 'legsPerSet', 'sets'],
    fields: ['throwing', 'currentSet', 'status'],
    convert: { throwing: upper, ...upperStatus },
  },
  {
    key: 'footballDetails',
    kind: 'FootballDetails',
    sides: ['score', 'penaltiesScore'],
    fields: ['regularTimeMilliseconds', 'addedTimeMilliseconds', 'status'],
    convert: { status: knownStatus(SoccerStatus) },
  },
  {
    key: 'iceHockeyDetails',
    kind: 'IceHockeyDetails',
    sides: ['score', 'pointsPerPeriod'],
    fields: ['periodRemainingTimeMilliseconds', 'status', 'currentPeriod'],
    convert: upperStatus,
  },
  ...['rugbyLeagueDetails', 'rugbyUnionDetails'].map((key) => ({
    key,
    kind: 'RugbyDetails',
    sides: ['score'],
    fields: ['timeMilliseconds', 'status'],
    convert: upperStatus,
  })),
  {
    key: 'snookerDetails',
    kind: 'SnookerDetails',
    sides: ['frames'],
    fields: ['currentPlayer', 'status'],
    convert: { currentPlayer: upper, ...upperStatus },
  },
  {
    key: 'tennisDetails',
    kind: 'TennisDetails',
    sides: ['points', 'gamesPerSet', 'sets'],
    fields: ['serving', 'currentSet', 'totalSets', 'status'],
    convert: { serving: upper, status: knownStatus(TennisStatus) },
  },
  {
    key: 'tableTennisDetails',
    kind: 'TableTennisDetails',
    sides: ['points', 'pointsPerSet', 'sets'],
    fields: ['serving', 'currentSet', 'status'],
    convert: { serving: upper, ...upperStatus },
  },
];

export interface SportDetails extends Block {
  kind: string;
  home?: Block;
  away?: Block;
}

/**
 * The result has every named field, with undefined where the block lacks it; members not named are
 * dropped.
 */
const pick = (block: Block, fields: readonly string[]): Block =>
  Object.fromEntries(fields.map((field) => [field, block[field]]));

/**
 * Anything but a list of innings counts as none, so the side still has an `innings` array.
 */
function toInnings(side: Block): Block {
  const innings = Array.isArray(side.innings) ? (side.innings as (Block | null | undefined)[]) : [];
  // One that has not begun can be missing.
  const begun = innings.filter((inning) => inning != null);
  // `pick` reads members of its argument and would throw on null, hence the filter before it.
  // Positions close up: [null, { runs: 40 }] gives one entry, at index 0.
  return { innings: begun.map((inning) => pick(inning, ['runs', 'wickets', 'overs'])) };
}

/**
 * A missing side stays undefined instead of becoming a record full of undefined members.
 */
function toSide(side: unknown, { kind, sides }: SportShape): Block | undefined {
  if (!side) return undefined;
  return kind === 'CricketDetails' ? toInnings(side as Block) : pick(side as Block, sides);
}

/** Nothing for an event without a score, or of a sport that the app doesn't know. */
export function parseSportDetails(record: Block): SportDetails | undefined {
  // With two blocks in a record, the earlier entry of `SPORTS` wins. Presence of the key decides,
  // not its value: a null block ends the search and gives undefined below.
  const shape = SPORTS.find(({ key }) => Object.hasOwn(record, key));
  const block = shape && (record[shape.key] as Block | undefined);
  if (!shape || !block) return undefined;
  // Converters read the raw block, also for a field it lacks; football without a status thus gets
  // ''.
  const converted = Object.entries(shape.convert ?? {}).map(([field, convert]) => [field, convert(block[field])]);
  // The converted entries are spread after the picked ones so that they replace the raw values: a
  // basketball status 'final' is first copied, then overwritten with 'FINAL'.
  return {
    kind: shape.kind,
    home: toSide(block.home, shape),
    away: toSide(block.away, shape),
    ...pick(block, shape.fields),
    ...Object.fromEntries(converted),
  };
}
