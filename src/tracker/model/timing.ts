import type { BasketActionType, FootballActionType } from './playKinds';

// How long things take, in ms.

/** The moving phase of an animation that has no time of its own. */
export const ANIMATION_DURATION = 1000;
/** What has moved stays a while before the next thing happens. */
export const ANIMATION_STATIC_DURATION = 1500;
/** How long a play is on that has nothing to show but its words. */
export const ANIMATION_MIN_DURATION = 3000;
export const FADE_ANIMATION_DURATION = 250;
export const POLLING_INTERVAL_IN_SECONDS = 2;

type TimedInBasketball = BasketActionType | 'PlayerCard';

const shot = { moves: 1000, holds: 2000 };
const moment = { moves: 2000, holds: 2000 };

export const basketTiming: Readonly<Record<TimedInBasketball, { moves: number; holds: number }>> = {
  LayupMade: shot,
  LayupMiss: shot,
  FreeThrowMade: shot,
  FreeThrowMiss: shot,
  TwoPointMade: shot,
  TwoPointMiss: shot,
  ThreePointMade: shot,
  ThreePointMiss: shot,
  DunkMade: moment,
  DunkMiss: shot,
  Jumpball: moment,
  TipOff: moment,
  Steal: moment,
  Rebound: moment,
  Block: moment,
  PossessionSwitch: { moves: 300, holds: 3700 },
  Foul: { moves: 400, holds: 3000 },
  PlayerCard: { moves: 3000, holds: 0 },
};

const way = { moves: 1200, holds: 500 };
const words = { moves: FADE_ANIMATION_DURATION, holds: 2000 };
const highlight = { moves: 2000, holds: 1000 };

export const footballTiming: Readonly<Record<FootballActionType, { moves: number; holds: number }>> = {
  Line: way,
  SemiCircle: way,
  SemiCircleCross: way,
  Cross: { moves: 200, holds: ANIMATION_STATIC_DURATION },
  LineMarkers: { moves: ANIMATION_DURATION, holds: ANIMATION_STATIC_DURATION },
  Gain: words,
  FirstDown: words,
  Incomplete: words,
  Punt: words,
  Kickoff: words,
  Penalty: words,
  Timeout: words,
  TurnoverOnDowns: highlight,
  Interception: highlight,
  Safety: highlight,
  Fumble: highlight,
  Sack: highlight,
  HighlightTwoExtraPoints: highlight,
  Touchdown: highlight,
  FieldGoal: highlight,
  FieldGoalAttempt: { moves: 500, holds: 1000 },
  FieldGoalMade: highlight,
  FieldGoalMissed: highlight,
  HighlightOneExtraPoint: highlight,
};
