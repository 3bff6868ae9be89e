import type { OddsRecord } from '#/services/documents/odds';

export const EntitlementTag = { QVPRO: 'QVPRO', VIP: 'VIP', VELMORA: 'VL' } as const;
export type EntitlementTag = (typeof EntitlementTag)[keyof typeof EntitlementTag];

/** A new kind has a place in every table of kinds: without one there, the app doesn't compile. */
export type RewardType = Reward['type'];
/** The kinds that the app has words for. An adaptive token brings its own. */
export type NamedRewardType = Exclude<RewardType, 'ADAPTIVE'>;

/** How a reward that is kept for a group of customers stands out. Pictures are addresses, colours theme tokens. */
export interface RewardExclusivity {
  tag?: string;
  icons?: { betslipCompactBadge?: string; rewardCardHeaderLogo?: string };
  colors?: {
    betReceiptValueBackground?: string;
    rewardCardBorderToken?: string;
    rewardCardGradientToken?: string;
    rewardCardGradientWebToken?: string;
  };
  content?: { rewardCardLabel?: string };
}

/** A condition in words; where it has bounds, one of them may be missing. */
export interface ReadableRestriction {
  type: string;
  text?: string;
  minText?: string;
  maxText?: string;
}

/** Where a reward can be used, or what with. */
export interface RewardLinkDetails {
  type: string;
  label?: string;
  marketId?: string;
  selectionId?: number;
  competitionName?: string;
  eventTypeId?: number;
  eventId?: number;
  eventName?: string;
  marketLevel?: string;
  /** Of bonus money for another product. */
  xSellType?: GenerosityXSellWallet['type'];
}

interface RewardBase<Type extends string> {
  /** The reward service's own end in "#" and a suffix. */
  id: number | string;
  type: Type;
  numberOfTokens: number;
  entitlementTags?: EntitlementTag[];
  exclusivity?: RewardExclusivity;
  expiry?: string;
  description?: string;
  restrictions?: { minStake?: number; maxStake?: number };
  restrictionHighlight?: string;
  /** The sport or competition that it is for. */
  icon?: { type: string; eventTypeId?: number; competitionName?: string };
  readableRestrictions?: ReadableRestriction[];
  linkDetails?: RewardLinkDetails;
}

interface BoostReward<Type extends string> extends RewardBase<Type> {
  /** The boost in percent. */
  generosity: number;
  odds?: OddsRecord;
}

export type BonusBetReward = RewardBase<'BONUS_BET'> & {
  /** In dollars. */
  balance: number;
  currency?: string;
};
export type ProfitBoostReward = BoostReward<'PROFIT_BOOST'>;
export type LiveProfitBoostReward = BoostReward<'LIVE_PROFIT_BOOST'>;
export type BoostBuilderReward = BoostReward<'BOOST_BUILDER'> & {
  generosityLadder?: { eligibleLegs: number; generosity: number }[];
};
export type EarlyWinReward = RewardBase<'EARLY_WIN'> & {
  offset?: number;
  eligibleRunners?: { marketId: string; selectionId: number }[];
};
/** An adaptive token brings its own texts. */
export interface AdaptiveTokenContent {
  betslipName?: string;
  title?: string;
  titleDestructuredPart1?: string;
  titleDestructuredPart2?: string;
  group?: {
    title?: string;
    iconUrl?: string;
    learnMoreUrl?: string;
    howItWorksBullets?: string[];
    rewardUsedTag?: string;
  };
}
export type AdaptiveTokenReward = RewardBase<'ADAPTIVE'> & { content?: AdaptiveTokenContent };

export type Reward =
  | BonusBetReward
  | ProfitBoostReward
  | LiveProfitBoostReward
  | BoostBuilderReward
  | EarlyWinReward
  | AdaptiveTokenReward
  | RewardBase<'NO_SWEAT'>
  | RewardBase<'BET_BACK'>
  | RewardBase<'SWEEPSTAKE'>;

/** Casino and racing bonuses stand in the same lists as rewards; the rewards showcase marks them with a text. */
export interface GenerosityXSellWallet {
  type: 'USER_RACING_BONUS' | 'USER_CASINO_BONUS';
  /** In dollars. */
  balance: number;
  description?: string;
  fallbackRestrictionText: string;
}
export type RewardOrXSellWallet = Reward | GenerosityXSellWallet;

interface Typed {
  type: string;
}

const isOfType =
  <Type extends RewardType>(type: Type) =>
  <Candidate extends Typed>(reward: Candidate | undefined): reward is Extract<Candidate, { type: Type }> =>
    reward?.type === type;

export const isBonusBetReward = isOfType('BONUS_BET');
export const isBoostBuilderReward = isOfType('BOOST_BUILDER');
export const isBetBackTokenReward = isOfType('BET_BACK');
export const isEarlyWinReward = isOfType('EARLY_WIN');
export const isAdaptiveTokenReward = isOfType('ADAPTIVE');

type BoostedReward = Extract<Reward, { generosity: number }>;
const boosts: Readonly<Record<BoostedReward['type'], true>> = {
  PROFIT_BOOST: true,
  LIVE_PROFIT_BOOST: true,
  BOOST_BUILDER: true,
};

/** The kinds that change the price. */
export function isBoostedReward<Candidate extends Typed>(
  reward: Candidate | undefined,
): reward is Extract<Candidate, { type: BoostedReward['type'] }> {
  return reward !== undefined && Object.hasOwn(boosts, reward.type);
}

export const isBoostRewardWithOdds = isBoostedReward;

/** The text may be empty: that it is there marks the wallet. */
export function isGenerosityXSellWallet(reward: Typed | undefined): reward is GenerosityXSellWallet {
  if (reward?.type !== 'USER_RACING_BONUS' && reward?.type !== 'USER_CASINO_BONUS') return false;
  return 'fallbackRestrictionText' in reward;
}

export function isSupportedReward(reward: Typed | undefined): boolean {
  return reward !== undefined && !isGenerosityXSellWallet(reward);
}
