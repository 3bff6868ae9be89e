/** The kinds of card, as the services write them. */
export const CardType = {
  TeamChoice: 'TEAM_CHOICE',
  HeadToHead: 'HEAD_TO_HEAD',
  OverAndUnder: 'OVER_AND_UNDER',
  PlayerProps: 'PLAYER_PROPS',
  Touchdowns: 'TOUCHDOWNS',
  StaticLine: 'STATIC_LINE',
  DynamicLine: 'DYNAMIC_LINE',
} as const;
/**
 * The union of the values, not of the keys: 'TEAM_CHOICE' fits, 'TeamChoice' does not.
 */
export type CardType = (typeof CardType)[keyof typeof CardType];

export const SubCardType = {
  Points: 'POINTS',
  Assists: 'ASSISTS',
  ThreePointers: 'THREE_POINTERS',
  Rebounds: 'REBOUNDS',
  Simple: 'SIMPLE',
  Player: 'PLAYER',
  PlayerTouchdowns: 'PLAYER_TOUCHDOWNS',
  Line: 'LINE',
} as const;
export type SubCardType = (typeof SubCardType)[keyof typeof SubCardType];

/**
 * Widened to unknown so that includes accepts any input; the narrower element type would reject it
 * at compile time.
 */
const cardTypes: readonly unknown[] = Object.values(CardType);
const subCardTypes: readonly unknown[] = Object.values(SubCardType);

/**
 * Compares exactly, including case: 'STATIC_LINE' passes, 'static_line' and undefined do not.
 */
export const isCardType = (type: unknown): type is CardType => cardTypes.includes(type);
export const isSubCardType = (type: unknown): type is SubCardType => subCardTypes.includes(type);
