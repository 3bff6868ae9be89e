import type { CopyKey } from '#/config/copy/QVLocalisedString';
import type { RewardOrXSellWallet } from '../model/rewardKinds';
import { getSweepstakeFlagProperties } from '../model/sweepstakeProperties';

export const PILL_TYPE_ALL = 'ALL';

export interface RewardPill {
  id: string;
  name: string;
  /** How many rewards are of the kind; the pill of all has none. */
  count?: number;
}

type Kind = RewardOrXSellWallet['type'];

const names: Readonly<Partial<Record<Kind, CopyKey>>> = {
  BONUS_BET: 'generosity.promotionsHub.pills.bonusBetLabel',
  PROFIT_BOOST: 'generosity.promotionsHub.pills.profitBoostLabel',
  LIVE_PROFIT_BOOST: 'generosity.promotionsHub.pills.liveProfitBoostLabel',
  BOOST_BUILDER: 'generosity.promotionsHub.pills.boostBuilderLabel',
  NO_SWEAT: 'generosity.promotionsHub.pills.noSweatLabel',
  BET_BACK: 'generosity.promotionsHub.pills.betBackTokenLabel',
  SWEEPSTAKE: 'generosity.promotionsHub.pills.sweepstakeLabel',
  USER_CASINO_BONUS: 'generosity.promotionsHub.pills.casinoBonusLabel',
  USER_RACING_BONUS: 'generosity.promotionsHub.pills.racingBonusLabel',
} satisfies Record<Exclude<Kind, 'EARLY_WIN' | 'ADAPTIVE'>, CopyKey>;

/** However many wallets hold it, bonus money of another product is one sum. */
const isOneSum = (type: Kind) => type === 'USER_CASINO_BONUS' || type === 'USER_RACING_BONUS';

const nameOf = (type: Kind): string | undefined =>
  (type === 'SWEEPSTAKE' && getSweepstakeFlagProperties()?.pillLabel) ||
  (names[type] && QVLocalisedString(names[type]));

/** A filter for each kind among the rewards, in the order in which the kinds first come, after that for all. */
export function buildPills(rewards: readonly Pick<RewardOrXSellWallet, 'type'>[]): RewardPill[] {
  const counts = new Map<Kind, number>();
  for (const { type } of rewards) counts.set(type, isOneSum(type) ? 1 : (counts.get(type) ?? 0) + 1);
  const ofKinds = [...counts].flatMap(([id, count]) => {
    const name = nameOf(id);
    return name ? [{ id, name, count }] : [];
  });
  return [{ id: PILL_TYPE_ALL, name: QVLocalisedString('generosity.promotionsHub.pills.allLabel') }, ...ofKinds];
}
