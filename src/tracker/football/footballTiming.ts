import type { FootballActionType } from '../model/playKinds';
import { FADE_ANIMATION_DURATION, TURN_DURATION } from '../model/timing';

/** The moving phase of an animation that has no time of its own. */
const ANIMATION_DURATION = 1000;
/** What has moved stays a while before the next thing happens. */
const ANIMATION_STATIC_DURATION = 1500;

const CROSS_DURATION = 200;

const way = { moves: 1200, holds: 500 };
const words = { moves: FADE_ANIMATION_DURATION, holds: 2000 };
const highlight = { moves: 2000, holds: 1000 };

/** How long each play takes, in ms. */
export const footballTiming: Readonly<Record<FootballActionType, { moves: number; holds: number }>> = {
  Line: way,
  SemiCircle: way,
  SemiCircleCross: { moves: ANIMATION_DURATION + CROSS_DURATION, holds: ANIMATION_STATIC_DURATION },
  Cross: { moves: CROSS_DURATION, holds: ANIMATION_STATIC_DURATION },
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
  /** The view stays while the next step says how it went. */
  FieldGoalAttempt: { moves: TURN_DURATION, holds: 0 },
  FieldGoalMade: highlight,
  FieldGoalMissed: highlight,
  HighlightOneExtraPoint: highlight,
};
