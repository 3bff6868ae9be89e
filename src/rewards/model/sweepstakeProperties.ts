import { fallback, type InferOutput, looseObject, optional, record, safeParse, string } from 'valibot';
import { Multivariant } from '#/config/flags/multivariant';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';

const SweepstakeSchema = looseObject({
  account: looseObject({ heading: string(), amountSingular: string(), amount: string() }),
  betslip: looseObject({
    label: string(),
    drawer: looseObject({ sectionHeading: string(), rowTitle: string() }),
  }),
  rewardHelpModal: looseObject({ title: string(), rows: record(string(), string()) }),
  rewardsSheet: looseObject({ label: string(), title: string() }),
  // A card has words of its own to fall back on.
  rewardsCard: fallback(optional(looseObject({ title: optional(string()), subtitle: optional(string()) })), undefined),
  tag: string(),
  iconName: string(),
  staticPromoCode: string(),
  pillLabel: string(),
});

export interface SweepstakeProperties extends InferOutput<typeof SweepstakeSchema> {
  iconName: TokenIconName;
}

/** The texts of the running sweepstake promotion; nothing when there is none, or when one of them is missing. */
export function getSweepstakeFlagProperties(): SweepstakeProperties | undefined {
  const { success, output } = safeParse(SweepstakeSchema, QVFeatureFlags.get(Multivariant.FEZZA_SWEEP));
  return success ? { ...output, iconName: 'GenerosityRewards' } : undefined;
}
