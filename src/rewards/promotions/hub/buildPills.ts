import type { CopyKey } from '#/config/copy/QVLocalisedString';
import type { Reward, RewardType } from '../../model/rewardKinds';
import { getSweepstakeFlagProperties } from '../../model/sweepstakeProperties';

export const PILL_TYPE_ALL = 'ALL';

export interface RewardPill {
  id: string;
  name: string;
  /** How many rewards are of the kind; the pill of all has none. */
  count?: number;
}

const names: Readonly<Partial<Record<RewardType, CopyKey>>> = {
  BONUS_BET: 'generosity.promotionsHub.pills.bonusBetLabel',
  PROFIT_BOOST: 'generosity.promotionsHub.pills.profitBoostLabel',
  LIVE_PROFIT_BOOST: 'generosity.promotionsHub.pills.liveProfitBoostLabel',
  BOOST_BUILDER: 'generosity.promotionsHub.pills.boostBuilderLabel',
  NO_SWEAT: 'generosity.promotionsHub.pills.noSweatLabel',
  BET_BACK: 'generosity.promotionsHub.pills.betBackTokenLabel',
  SWEEPSTAKE: 'generosity.promotionsHub.pills.sweepstakeLabel',
};

const nameOf = (type: RewardType): string | undefined =>
  (type === 'SWEEPSTAKE' && getSweepstakeFlagProperties()?.pillLabel) ||
  (names[type] && QVLocalisedString(names[type]));

/** A filter for each kind among the rewards, in the order in which the kinds first come, after that for all. */
export function buildPills(rewards: readonly Pick<Reward, 'type'>[]): RewardPill[] {
  const counts = new Map<RewardType, number>();
  for (const { type } of rewards) counts.set(type, (counts.get(type) ?? 0) + 1);
  const ofKinds = [...counts].flatMap(([id, count]) => {
    const name = nameOf(id);
    return name ? [{ id, name, count }] : [];
  });
  return [{ id: PILL_TYPE_ALL, name: QVLocalisedString('generosity.promotionsHub.pills.allLabel') }, ...ofKinds];
}
