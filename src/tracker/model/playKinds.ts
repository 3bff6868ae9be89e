// What can happen in a play. Each value is the `type` that the score service gives to an action of that kind.

/** Over the whole tracker. */
export const HighlightFullscreen = { Touchdown: 'Touchdown', FieldGoal: 'FieldGoal' } as const;

/** Over the field. */
export const HighlightField = {
  TurnoverOnDowns: 'TurnoverOnDowns',
  Interception: 'Interception',
  Safety: 'Safety',
  Fumble: 'Fumble',
  Sack: 'Sack',
  HighlightTwoExtraPoints: 'HighlightTwoExtraPoints',
} as const;

/** The view turns to the goal posts. */
export const FieldTransition = {
  FieldGoalAttempt: 'FieldGoalAttempt',
  FieldGoalMade: 'FieldGoalMade',
  FieldGoalMissed: 'FieldGoalMissed',
  HighlightOneExtraPoint: 'HighlightOneExtraPoint',
} as const;

/** The way of the ball over the field: a run, a kick or a catch, an incomplete pass, the spot where it ended. */
export const FEShape = {
  Line: 'Line',
  SemiCircle: 'SemiCircle',
  SemiCircleCross: 'SemiCircleCross',
  Cross: 'Cross',
} as const;

/** A line of text over the field. */
export const FieldBannerType = {
  Gain: 'Gain',
  FirstDown: 'FirstDown',
  Incomplete: 'Incomplete',
  Punt: 'Punt',
  Kickoff: 'Kickoff',
  Penalty: 'Penalty',
  Timeout: 'Timeout',
} as const;

/** Scrimmage line and line to gain move to their next places. */
export const LineMarkers = { LineMarkers: 'LineMarkers' } as const;

export const RedZoneAnimation = { RedZone: 'RedZone' } as const;

export const BasketShape = {
  Jumpball: 'Jumpball',
  TipOff: 'TipOff',
  Steal: 'Steal',
  Rebound: 'Rebound',
  DunkMade: 'DunkMade',
  DunkMiss: 'DunkMiss',
  Block: 'Block',
  FreeThrowMade: 'FreeThrowMade',
  FreeThrowMiss: 'FreeThrowMiss',
  LayupMade: 'LayupMade',
  LayupMiss: 'LayupMiss',
  TwoPointMade: 'TwoPointMade',
  TwoPointMiss: 'TwoPointMiss',
  ThreePointMade: 'ThreePointMade',
  ThreePointMiss: 'ThreePointMiss',
} as const;
export type BasketShape = keyof typeof BasketShape;

/** The view turns to the basket. */
export const FreeThrow = { FreeThrowMade: 'FreeThrowMade', FreeThrowMiss: 'FreeThrowMiss' } as const;

export const BasketFieldBanner = { Foul: 'Foul' } as const;

export const BasketPossession = { PossessionSwitch: 'PossessionSwitch' } as const;

export type FootballActionType =
  | keyof typeof HighlightFullscreen
  | keyof typeof HighlightField
  | keyof typeof FieldTransition
  | keyof typeof FEShape
  | keyof typeof FieldBannerType
  | keyof typeof LineMarkers;

export type BasketActionType = BasketShape | keyof typeof BasketFieldBanner | keyof typeof BasketPossession;

/** How the game stands. */
export const CommonGameState = {
  PreGame: 'PreGame',
  InPlay: 'InPlay',
  Timeout: 'Timeout',
  Break: 'Break',
  Finished: 'Finished',
} as const;
export type CommonGameState = (typeof CommonGameState)[keyof typeof CommonGameState];
