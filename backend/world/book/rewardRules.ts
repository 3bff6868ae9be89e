import { boostBuilderSteps } from '#/rewards/model/boostBuilderSteps';
import { isBoostedReward } from '#/rewards/model/rewardKinds';
import { isEvent } from '../parents.ts';
import type { BetLeg, BetPart, Reward } from './bookTypes.ts';

type Legs = readonly BetLeg[];

const isLive = ({ parent }: BetPart) => isEvent(parent) && parent.phase === 'live';
const winsWithGame = ({ market, parent }: BetPart) =>
  market.marketType === 'MONEY_LINE' && isEvent(parent) && parent.phase === 'upcoming';

/** The selections that an early win can be for: those of a same game parlay win or lose together. */
export const listEarlyWinParts = (legs: Legs): BetPart[] =>
  legs.flatMap(({ parts }) => (parts.length === 1 ? parts.filter(winsWithGame) : []));

/** A built boost is worth what the number of selections makes of it. */
export function worthFor<Worth extends Pick<Reward, 'kind' | 'percent'>>(reward: Worth, legs: Legs): Worth {
  if (reward.kind !== 'BOOST_BUILDER') return reward;
  const count = legs.flatMap(({ parts }) => parts).length;
  return { ...reward, percent: boostBuilderSteps.findLast(({ eligibleLegs }) => eligibleLegs <= count)?.generosity };
}

/** Whether a bet of one line can have the reward. */
export function fitsBet({ kind, eventTypeId }: Pick<Reward, 'kind' | 'eventTypeId'>, legs: Legs): boolean {
  const parts = legs.flatMap((leg) => leg.parts);
  if (eventTypeId !== undefined && parts.some(({ parent }) => parent?.eventTypeId !== eventTypeId)) return false;
  switch (kind) {
    case 'BET_BACK':
      return false;
    case 'LIVE_PROFIT_BOOST':
      return parts.every(isLive);
    case 'BOOST_BUILDER':
      return parts.length >= 2;
    case 'EARLY_WIN':
      return listEarlyWinParts(legs).length > 0;
    case 'SWEEPSTAKE':
      return parts.length === 1;
    case 'BONUS_BET':
    case 'PROFIT_BOOST':
    case 'NO_SWEAT':
    case 'ADAPTIVE':
      return true;
  }
}

/** By how many percent the reward raises the profit. */
export const boostOf = (reward: Pick<Reward, 'kind' | 'percent'> | undefined): number =>
  reward && isBoostedReward({ type: reward.kind }) ? (reward.percent ?? 0) : 0;

/** Both give the stake of a lost bet back as a bonus bet. */
export const returnsLostStake = (reward: Reward | undefined) =>
  reward?.kind === 'NO_SWEAT' || reward?.kind === 'ADAPTIVE';

/** Whether the selection's side leads by enough to have won already. */
export function hasWonEarly({ market, parent, selectionId }: BetPart, { kind, lead = Infinity }: Reward): boolean {
  if (kind !== 'EARLY_WIN' || !isEvent(parent)) return false;
  const side = market.runners.find((runner) => runner.selectionId === selectionId)?.side;
  const ahead = parent.score.home - parent.score.away;
  return (side === 'home' && ahead >= lead) || (side === 'away' && -ahead >= lead);
}
