/** Texts that the betting services send and expect. The stand-in back-end reads them from here, too. */
export const RunnerStatus = { ACTIVE: 'ACTIVE', SUSPENDED: 'SUSPENDED', REMOVED: 'REMOVED' } as const;
/**
 * The type shares its name with the constant and is the union of its values, so a new entry above
 * widens it by itself. This rests on `as const`: without it the values would be plain strings, and
 * the type just `string`.
 */
export type RunnerStatus = (typeof RunnerStatus)[keyof typeof RunnerStatus];

export const MarketStatus = { OPEN: 'OPEN', SUSPENDED: 'SUSPENDED', CLOSED: 'CLOSED' } as const;
/**
 * `SUSPENDED` is the same text for runners and markets, so the compiler accepts either constant in
 * place of the other. It does tell `REMOVED` from `CLOSED`.
 */
export type MarketStatus = (typeof MarketStatus)[keyof typeof MarketStatus];

/**
 * The outcome of a placement as a whole. Reasons for a refusal have lists of their own below.
 */
export const PlaceBetRespCode = {
  SUCCESS: 'SUCCESS',
  /** The service refused: the results say why. */
  FAILURE: 'FAILURE',
  NETWORK_FAILURE: 'NETWORK_FAILURE',
  CLIENT_VALIDATION_FAILURE: 'CLIENT_VALIDATION_FAILURE',
  UNAUTHORIZED: 'UNAUTHORIZED',
} as const;
/**
 * `SUCCESS` is also a `PlaceBetResultCode`, so the compiler won't notice if the two kinds of code
 * are mixed up in that case.
 */
export type PlaceBetRespCode = (typeof PlaceBetRespCode)[keyof typeof PlaceBetRespCode];

export const PlaceBetResultCode = {
  SUCCESS: 'SUCCESS',
  GENERAL_FAILURE: 'GENERAL_FAILURE',
  OTHER_FAILURE_IN_REQUEST: 'OTHER_FAILURE_IN_REQUEST',
  BET_PLACEMENT_RUNNER_FAILURE: 'BET_PLACEMENT_RUNNER_FAILURE',
  GEOLOCATION_FAILURE: 'GEOLOCATION_FAILURE',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
  INSUFFICIENT_LIVE_FUNDS: 'INSUFFICIENT_LIVE_FUNDS',
  TERMS_NOT_ACCEPTED: 'TERMS_NOT_ACCEPTED',
  INVALID_PROTECTION_STATUS: 'INVALID_PROTECTION_STATUS',
  ACCOUNT_SUSPENDED: 'ACCOUNT_SUSPENDED',
  ELIGIBILITY_FAILURE: 'ELIGIBILITY_FAILURE',
  LOSS_LIMIT_EXCEEDED: 'LOSS_LIMIT_EXCEEDED',
  STAKE_LIMIT_EXCEEDED: 'STAKE_LIMIT_EXCEEDED',
  INVALID_BET_TYPE: 'INVALID_BET_TYPE',
  REWARD_EXPIRED: 'REWARD_EXPIRED',
  REWARD_CONSTRAINTS_NOT_MET: 'REWARD_CONSTRAINTS_NOT_MET',
  REQUESTED_FEE_NOT_AVAILABLE: 'REQUESTED_FEE_NOT_AVAILABLE',
} as const;
/**
 * The union holds just the codes listed above and isn't checked at run time. Code that branches on
 * an answer needs a default for a text that isn't among them.
 */
export type PlaceBetResultCode = (typeof PlaceBetResultCode)[keyof typeof PlaceBetResultCode];

/**
 * Reasons that lie with the selections. Some concern one selection, such as `RUNNER_SUSPENDED`;
 * others only arise between several, such as `IMPOSSIBLE_SAME_MARKET_COMBINATION`.
 */
export const RunnerFailureCode = {
  REQUESTED_PRICE_NOT_AVAILABLE: 'REQUESTED_PRICE_NOT_AVAILABLE',
  REQUESTED_HANDICAP_NOT_AVAILABLE: 'REQUESTED_HANDICAP_NOT_AVAILABLE',
  RUNNER_SUSPENDED: 'RUNNER_SUSPENDED',
  MARKET_SUSPENDED: 'MARKET_SUSPENDED',
  MARKET_NOT_FOUND: 'MARKET_NOT_FOUND',
  SELECTION_BLOCKED_FOR_USER_COUNTRY: 'SELECTION_BLOCKED_FOR_USER_COUNTRY',
  IMPOSSIBLE_SAME_MARKET_COMBINATION: 'IMPOSSIBLE_SAME_MARKET_COMBINATION',
  INVALID_SGM_COMBINATION: 'INVALID_SGM_COMBINATION',
  INVALID_SGM_COMBINATION_SINGLE_ODDS: 'INVALID_SGM_COMBINATION_SINGLE_ODDS',
  NOT_ELIGIBLE_SGM_SELECTION: 'NOT_ELIGIBLE_SGM_SELECTION',
  INVALID_TEASER_COMBINATION: 'INVALID_TEASER_COMBINATION',
  TEASER_PRICE_NOT_AVAILABLE: 'TEASER_PRICE_NOT_AVAILABLE',
} as const;
export type RunnerFailureCode = (typeof RunnerFailureCode)[keyof typeof RunnerFailureCode];

/** The bet types as placed bets carry them. */
export const BetTypeShort = {
  SGL: 'SGL',
  DBL: 'DBL',
  TBL: 'TBL',
  ACC4: 'ACC4',
  ACC5: 'ACC5',
  ACC6: 'ACC6',
  ACC7: 'ACC7',
  ACC8: 'ACC8',
  ACC9: 'ACC9',
  AC10: 'AC10',
  AC11: 'AC11',
  AC12: 'AC12',
  AC13: 'AC13',
  AC14: 'AC14',
  AC15: 'AC15',
  AC16: 'AC16',
  AC17: 'AC17',
  AC18: 'AC18',
  AC19: 'AC19',
  AC20: 'AC20',
  AC21: 'AC21',
  AC22: 'AC22',
  AC23: 'AC23',
  AC24: 'AC24',
  AC25: 'AC25',
} as const;
/**
 * The spelling changes with the number of legs: `ACC9` is followed by `AC10`, so that a text put
 * together as 'ACC' plus the number matches only from 4 to 9. Two and three legs have names of
 * their own, `DBL` and `TBL`.
 */
export type BetTypeShort = (typeof BetTypeShort)[keyof typeof BetTypeShort];

/** Every bet type that pricing and placement use: singles, parlays of 2 to 25 legs, full-cover system bets. */
export const BetType = {
  SINGLE: 'SINGLE',
  DOUBLE: 'DOUBLE',
  TREBLE: 'TREBLE',
  FOURFOLD: 'FOURFOLD',
  FIVEFOLD: 'FIVEFOLD',
  SIXFOLD: 'SIXFOLD',
  SEVENFOLD: 'SEVENFOLD',
  EIGHTFOLD: 'EIGHTFOLD',
  NINEFOLD: 'NINEFOLD',
  TENFOLD: 'TENFOLD',
  ELEVENFOLD: 'ELEVENFOLD',
  TWELVEFOLD: 'TWELVEFOLD',
  THIRTEENFOLD: 'THIRTEENFOLD',
  FOURTEENFOLD: 'FOURTEENFOLD',
  FIFTEENFOLD: 'FIFTEENFOLD',
  SIXTEENFOLD: 'SIXTEENFOLD',
  SEVENTEENFOLD: 'SEVENTEENFOLD',
  EIGHTEENFOLD: 'EIGHTEENFOLD',
  NINETEENFOLD: 'NINETEENFOLD',
  TWENTYFOLD: 'TWENTYFOLD',
  TWENTYONEFOLD: 'TWENTYONEFOLD',
  TWENTYTWOFOLD: 'TWENTYTWOFOLD',
  TWENTYTHREEFOLD: 'TWENTYTHREEFOLD',
  TWENTYFOURFOLD: 'TWENTYFOURFOLD',
  TWENTYFIVEFOLD: 'TWENTYFIVEFOLD',
  TRIXIE: 'TRIXIE',
  PATENT: 'PATENT',
  YANKEE: 'YANKEE',
  CANADIAN: 'CANADIAN',
  HEINZ: 'HEINZ',
  SUPER_HEINZ: 'SUPER_HEINZ',
  GOLIATH: 'GOLIATH',
  LUCKY_15: 'LUCKY_15',
  LUCKY_31: 'LUCKY_31',
  LUCKY_63: 'LUCKY_63',
} as const;
/**
 * Shares no text with `BetTypeShort`: a parlay of two is `DOUBLE` here and `DBL` there, one of ten
 * `TENFOLD` and `AC10`. Values have to be mapped between the two, never compared. The system bets
 * have no short form above. Their lines count every combination they cover: `LUCKY_15` on four
 * selections has 4 singles, 6 doubles, 4 trebles and 1 fourfold, which makes 15.
 */
export type BetType = (typeof BetType)[keyof typeof BetType];

/** The types of markets that the app treats in a way of their own. */
export const MarketType = { ODDS_BOOST: 'ODDS_BOOST' } as const;

/** What made a placed bet more than a plain one. */
export const BetModifier = {
  BPE: 'BPE',
  ACCA_INSURANCE: 'ACCA_INSURANCE',
  EACHWAY_EDGE: 'EACHWAY_EDGE',
  SGM: 'SGM',
  SGM_MULTI: 'SGM_MULTIPLES',
  PRICE_BOOST: 'PRICE_BOOST',
  ENHANCED_PRICE: 'ENHANCED_PRICE',
  BONUS_BALL: 'BONUS_BALL',
  TEASER: 'TEASER',
} as const;
/**
 * Built from the values, not the keys, which matters for `SGM_MULTI`: its text is `SGM_MULTIPLES`,
 * so a comparison with the key's name would never match.
 */
export type BetModifier = (typeof BetModifier)[keyof typeof BetModifier];

/** Where the money of a bet comes from. Bonus cash that can't be paid out is a bonus bet, the rest bonus funds. */
export const KRTWalletType = {
  DEPOSITS: 'DEPOSITS',
  WINNINGS: 'WINNINGS',
  WAGERING: 'WAGERING',
  BONUSES: 'BONUSES',
  BONUS_CASH: 'BONUS_CASH',
  NO_SWEAT: 'NO_SWEAT',
} as const;
/**
 * `BONUSES` and `BONUS_CASH` are separate types, and `isBonusBet` and `isBonusFunds` look at
 * `BONUS_CASH` alone. Such a wallet with a `nonRedeemableAmount` of 10 counts as a bonus bet, and
 * with 0 or none as bonus funds.
 */
export type KRTWalletType = (typeof KRTWalletType)[keyof typeof KRTWalletType];
