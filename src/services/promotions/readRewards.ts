import * as v from 'valibot';
import type { Reward } from '#/rewards/model/rewardKinds';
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
/** The kinds that this version of the app knows, with what each is worth. */
const rewardSchema = v.variant('type', [
  v.looseObject({ ...common, type: v.literal('BONUS_BET'), balance: figure }),
  v.looseObject({
    ...common,
    type: v.picklist(['PROFIT_BOOST', 'LIVE_PROFIT_BOOST', 'BOOST_BUILDER']),
    generosity: figure,
  }),
  v.looseObject({
    ...common,
    type: v.picklist(['NO_SWEAT', 'BET_BACK', 'EARLY_WIN', 'SWEEPSTAKE', 'ADAPTIVE']),
  }),
]);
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
