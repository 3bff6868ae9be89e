import type { RewardsAnswer } from '#/services/promotions/promotionDocuments';
import { boostBuilderSteps } from '#/rewards/model/boostBuilderSteps';
import { EntitlementTag, type Reward } from '#/rewards/model/rewardKinds';
import type { Customer, Reward as OwnedReward } from '../../world/book/bookTypes.ts';
import type { World } from '../../world/worldTypes.ts';
import { tokenIdOf } from '../betting/rewardIds.ts';
import { bookmakerOf } from '../service.ts';
import { tileOf } from '../wire/pictures.ts';
import { describeGift, secondChance, valueOf } from './gifts.ts';
import { findUse, listRestrictions } from './rewardUses.ts';

const membersOnly = {
  entitlementTags: [EntitlementTag.QVPRO],
  exclusivity: {
    tag: EntitlementTag.QVPRO,
    icons: { betslipCompactBadge: tileOf('PRO', '#1f2d3d') },
    content: { rewardCardLabel: 'Quorvel Pro' },
  },
};

function toToken(world: World, reward: OwnedReward): Reward {
  const { kind, expiresAt, isForMembers } = reward;
  const token = {
    id: tokenIdOf(reward),
    type: kind,
    numberOfTokens: 1,
    // The app names the amount of a bonus bet itself.
    description: kind === 'BONUS_BET' ? 'Bonus Bet' : describeGift(reward),
    expiry: new Date(expiresAt).toISOString(),
    ...valueOf(reward),
    ...(kind === 'EARLY_WIN' && { offset: reward.lead }),
    ...(kind === 'BOOST_BUILDER' && { generosityLadder: boostBuilderSteps }),
    // There are always some, as long as the membership lasts.
    ...(isForMembers && { expiry: undefined, ...membersOnly }),
    ...(kind === 'ADAPTIVE' && { content: secondChance }),
    readableRestrictions: listRestrictions(reward),
    linkDetails: findUse(world, reward),
  };
  return token as unknown as Reward;
}

/** An early win is for who wins a game that has not begun; all else fits any bet. */
function mapToMarkets(world: World, rewards: readonly OwnedReward[]): Record<string, number[]> {
  const ids = rewards.filter(({ kind }) => kind === 'EARLY_WIN').map(({ rewardId }) => rewardId);
  if (ids.length === 0) return {};
  const winners = [...world.markets.values()].filter(
    ({ marketType, eventId }) => marketType === 'MONEY_LINE' && world.events.get(eventId)?.phase === 'upcoming',
  );
  return Object.fromEntries(winners.map(({ marketId }) => [marketId, ids]));
}

/** Some boosts are for games that are under way. */
function mapToEvents(world: World, rewards: readonly OwnedReward[]): Record<string, number[]> {
  const ids = rewards.filter(({ kind }) => kind === 'LIVE_PROFIT_BOOST').map(({ rewardId }) => rewardId);
  if (ids.length === 0) return {};
  const live = [...world.events.values()].filter(({ phase }) => phase === 'live');
  return Object.fromEntries(live.map(({ eventId }) => [eventId, ids]));
}

function mapToSports(rewards: readonly OwnedReward[]): Record<string, number[]> {
  const sports = new Set(rewards.flatMap(({ eventTypeId }) => eventTypeId ?? []));
  const idsOf = (sport: number) =>
    rewards.filter(({ eventTypeId }) => eventTypeId === sport).map(({ rewardId }) => rewardId);
  return Object.fromEntries([...sports].map((sport) => [sport, idsOf(sport)]));
}

/** What the customer can use now. */
export function listRewards(world: World, { rewards }: Customer): RewardsAnswer {
  const valid = rewards.filter((reward) => bookmakerOf(world).isValid(reward));
  const kinds = [...new Set(valid.map(({ kind }) => kind))];
  return {
    rewardTypes: Object.fromEntries(
      kinds.map((kind) => {
        const own = valid.filter((reward) => reward.kind === kind);
        const totalCashAmount = own.reduce((sum, { amount = 0 }) => sum + amount, 0) / 100;
        return [kind, { ids: own.map(({ rewardId }) => rewardId), numberOfRewardTokens: own.length, totalCashAmount }];
      }),
    ),
    rewardTokens: Object.fromEntries(valid.map((reward) => [tokenIdOf(reward), toToken(world, reward)])),
    rewardRestrictionMappings: {
      eventTypes: mapToSports(valid),
      events: mapToEvents(world, valid),
      competitions: {},
      markets: mapToMarkets(world, valid),
    },
  };
}
