/*
 * Sample live scores for four sports, with totals that agree with their parts; the scoreboards of
 * the gallery show them or spread them into variants.
 */
import type { SportDetails } from '#/services/documents/live/sportDetails';

/**
 * 7 + 14 = 21 and 3 + 6 = 9; 605,000 ms leave 10:05 on the clock.
 */
export const football: SportDetails = {
  kind: 'AmericanFootballDetails',
  home: { score: 21, pointsPerPeriod: [7, 14] },
  away: { score: 9, pointsPerPeriod: [3, 6] },
  possession: 'HOME',
  currentPeriod: 2,
  periodRemainingTimeMilliseconds: 605_000,
};
/**
 * Sets count from 1: home won the first 6–4 and trails 3–5 in the second.
 */
export const tennis: SportDetails = {
  kind: 'TennisDetails',
  home: { points: '40', gamesPerSet: [6, 3], sets: 1 },
  away: { points: '15', gamesPerSet: [4, 5], sets: 0 },
  serving: 'AWAY',
  currentSet: 2,
};
/**
 * At the top of the fifth both sides list four innings: 4 + 0 + 5 + 1 = 10 runs for away.
 */
export const baseball: SportDetails = {
  kind: 'BaseballDetails',
  home: { runs: 3, runsPerInning: [0, 2, 0, 1] },
  away: { runs: 10, runsPerInning: [4, 0, 5, 1] },
  currentInning: 5,
  inningHalf: 'TOP',
  balls: 3,
  strikes: 2,
  outs: 1,
  bases: { first: { loaded: true }, second: { loaded: false }, third: { loaded: true } },
};
/**
 * 90 minutes of regular time and 2 added. The kind for soccer is FootballDetails, not
 * AmericanFootballDetails.
 */
export const soccer: SportDetails = {
  kind: 'FootballDetails',
  home: { score: 1 },
  away: { score: 1 },
  status: 'SECOND_HALF',
  regularTimeMilliseconds: 5_400_000,
  addedTimeMilliseconds: 120_000,
};
