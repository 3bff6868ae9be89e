/*
 * Sets the durations of basketball plays; the Record type makes the compiler ask for an entry for
 * every action type and for the player card.
 */
import type { BasketActionType } from '../model/playKinds';

type TimedInBasketball = BasketActionType | 'PlayerCard';

/**
 * Shared by reference: a change here reaches all the shots except DunkMade, which takes the longer
 * movement below.
 */
const shot = { moves: 1000, holds: 2000 };
const moment = { moves: 2000, holds: 2000 };

/** How long each play takes, in ms. */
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
