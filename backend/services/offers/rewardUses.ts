import type { ReadableRestriction, RewardLinkDetails } from '#/rewards/model/rewardKinds';
import { RestrictionType, RewardLinkDetailsTypes } from '#/rewards/model/rewardVocabulary';
import { AVB_EVENT } from '#/services/documents/content';
import type { Reward } from '../../world/book/bookTypes.ts';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { sportName } from '../wire/attachments.ts';

const { BetType, InPlay, MarketType, Refund, Return } = RestrictionType;

/** What the bookmaker takes the reward for, in words. */
export function listRestrictions({ kind, amount = 0, lead, eventTypeId }: Reward): ReadableRestriction[] {
  const refund = { type: Refund, maxText: `Up to $${amount / 100} back as a bonus bet` };
  switch (kind) {
    case 'BONUS_BET':
      return [
        { type: BetType, text: 'Singles and parlays' },
        { type: Return, maxText: 'You get the winnings, not the bonus bet itself' },
      ];
    case 'PROFIT_BOOST':
      return [
        { type: BetType, text: 'Singles and parlays' },
        { type: MarketType, text: eventTypeId ? sportName(eventTypeId) : 'All sports' },
      ];
    case 'LIVE_PROFIT_BOOST':
      return [
        { type: InPlay, text: 'Live games only' },
        { type: BetType, text: 'Singles and parlays' },
      ];
    case 'BOOST_BUILDER':
      return [{ type: BetType, text: 'Parlays: each leg adds to the boost' }];
    case 'EARLY_WIN':
      return [
        { type: BetType, text: 'Singles, or one leg of a parlay' },
        { type: MarketType, text: 'Moneyline' },
        { type: InPlay, text: 'Before the game starts' },
        { type: Return, minText: `Wins once your team leads by ${lead}` },
      ];
    case 'SWEEPSTAKE':
      return [{ type: BetType, text: 'Singles only' }];
    case 'BET_BACK':
      return [{ type: BetType, text: 'Open bets in My Bets' }, refund];
    case 'NO_SWEAT':
    case 'ADAPTIVE':
      return [{ type: BetType, text: 'Singles and parlays' }, refund];
  }
}

const listByStart = (world: World, phase: SportEvent['phase']) =>
  [...world.events.values()]
    .filter((event) => event.phase === phase)
    .toSorted((one, other) => one.openDate.localeCompare(other.openDate));

/** The game that will be live for longest. */
function findLiveGame(world: World): RewardLinkDetails | undefined {
  const event = listByStart(world, 'live').at(-1);
  if (!event) return undefined;
  const { eventId, eventTypeId, competitionId, name } = event;
  return {
    type: RewardLinkDetailsTypes.Event,
    label: 'Bet live',
    eventId,
    eventTypeId,
    eventName: name,
    competitionName: world.competitions.get(competitionId)?.name,
    marketLevel: AVB_EVENT,
  };
}

/** Where the customer finds a bet for the reward. */
export function findUse(world: World, { kind, eventTypeId }: Reward): RewardLinkDetails | undefined {
  if (kind === 'BET_BACK') return { type: RewardLinkDetailsTypes.MyBets, label: 'My Bets' };
  if (kind === 'LIVE_PROFIT_BOOST') return findLiveGame(world);
  const isFor = (event: SportEvent) => eventTypeId === undefined || event.eventTypeId === eventTypeId;
  const next = listByStart(world, 'upcoming').find(isFor);
  if (kind !== 'EARLY_WIN') {
    return next && { type: RewardLinkDetailsTypes.EventType, label: 'Bet now', eventTypeId: next.eventTypeId };
  }
  const winner = next?.marketIds
    .map((id) => world.markets.get(id))
    .find((market) => market?.marketType === 'MONEY_LINE');
  const favourite = winner?.runners.toSorted((one, other) => one.decimalOdds - other.decimalOdds)[0];
  if (!winner || !favourite) return undefined;
  const { marketId } = winner;
  return {
    type: RewardLinkDetailsTypes.AddToBetslip,
    label: 'Add to betslip',
    marketId,
    selectionId: favourite.selectionId,
  };
}
