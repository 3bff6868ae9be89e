import * as v from 'valibot';
import type { Reward, RewardType } from '#/rewards/model/rewardKinds';
import type { RewardsAnswer, WireRewards } from './promotionDocuments';

/** Some services write figures as texts. */
const figure = v.union([v.number(), v.pipe(v.string(), v.decimal(), v.transform(Number))]);

/** A condition without words tells nobody anything. */
const restrictions = v.pipe(
  v.array(v.looseObject({ type: v.string() })),
  v.filterItems(({ text, minText, maxText }) => Boolean(text ?? minText ?? maxText)),
);

/** What can't be read here is left out: the customer can use the reward without it. */
const common = {
  id: v.union([v.number(), v.string()]),
  numberOfTokens: v.fallback(figure, 1),
  expiry: v.fallback(v.optional(v.string()), undefined),
  readableRestrictions: v.fallback(v.optional(restrictions), undefined),
};
/** The kinds that this version of the app knows, with what a reward of each must say that it is worth. */
const worths: Record<RewardType, v.ObjectEntries> = {
  BONUS_BET: { balance: figure },
  PROFIT_BOOST: { generosity: figure },
  LIVE_PROFIT_BOOST: { generosity: figure },
  // It grows with the legs of a bet, so it may say nothing but its ladder.
  BOOST_BUILDER: { generosity: v.fallback(figure, 0) },
  EARLY_WIN: {},
  NO_SWEAT: {},
  BET_BACK: {},
  SWEEPSTAKE: {},
  ADAPTIVE: {},
};
const rewardSchema = v.variant(
  'type',
  Object.entries(worths).map(([type, worth]) => v.looseObject({ ...common, ...worth, type: v.literal(type) })),
);
const countSchema = v.looseObject({
  numberOfRewardTokens: v.fallback(figure, 0),
  totalCashAmount: v.fallback(v.optional(figure), undefined),
});

/** The entries of a record that can be used: one that can't must not cost the customer the others. */
function readEntries(record: object | undefined, schema: v.GenericSchema) {
  const entries = Object.entries(record ?? {}).flatMap(([key, entry]) => {
    const { success, output } = v.safeParse(schema, entry);
    return success ? [[key, output]] : [];
  });
  return Object.fromEntries(entries) as Record<string, unknown>;
}

/** Nothing for one that this version of the app doesn't know. */
export function readReward(entry: unknown): Reward | undefined {
  const { success, output } = v.safeParse(rewardSchema, entry);
  return success ? (output as Reward) : undefined;
}

export const readRewards = ({ rewardTokens, rewardTypes, rewardRestrictionMappings }: WireRewards): RewardsAnswer => ({
  rewardTokens: readEntries(rewardTokens, rewardSchema) as Record<string, Reward>,
  rewardTypes: readEntries(rewardTypes, countSchema) as RewardsAnswer['rewardTypes'],
  rewardRestrictionMappings,
});
