import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import type { ReadableRestriction, RewardOrXSellWallet } from './rewardKinds';

export const RestrictionType = {
  Contextual: 'contextual',
  MarketType: 'marketType',
  OutcomeBasedPricing: 'outcomeBasedPricing',
  BetType: 'betType',
  InPlay: 'inPlay',
  Odds: 'odds',
  Wager: 'wager',
  Return: 'return',
  Refund: 'refund',
} as const;

/** Where a reward card's call to action leads. */
export const RewardLinkDetailsTypes = {
  AddToBetslip: 'ADD_TO_BETSLIP',
  Competition: 'COMPETITION',
  EventType: 'EVENT_TYPE',
  Event: 'EVENT',
  MyBets: 'MY_BETS',
  XSell: 'X_SELL',
} as const;
export type RewardLinkDetailsTypes = (typeof RewardLinkDetailsTypes)[keyof typeof RewardLinkDetailsTypes];

export const RewardSportCompetitionIconType = { COMPETITION: 'COMPETITION', SPORT: 'SPORT' } as const;

export enum ExpiryUrgency {
  HIGH,
  NORMAL,
}

/** How a customer leaves an offer without claiming it, in reports. */
export const ClickToClaimInteractions = { CLOSE_BUTTON: 'close_button', SKIP_BUTTON: 'skip_button' } as const;

/** The branding that a bet receipt gives to a reward of the paid membership. */
export const ReceiptRewardBranding = { QV_PRO: 'qv_pro' } as const;
export type ReceiptRewardBranding = (typeof ReceiptRewardBranding)[keyof typeof ReceiptRewardBranding];

const genericTypes: readonly string[] = [
  RestrictionType.OutcomeBasedPricing,
  RestrictionType.BetType,
  RestrictionType.InPlay,
  RestrictionType.MarketType,
];
const minMaxTypes: readonly string[] = [
  RestrictionType.Odds,
  RestrictionType.Wager,
  RestrictionType.Return,
  RestrictionType.Refund,
];

export const isContextualReadableRestriction = ({ type }: ReadableRestriction) => type === RestrictionType.Contextual;
export const isGenericReadableRestriction = ({ type }: ReadableRestriction) => genericTypes.includes(type);
export const isMinMaxReadableRestriction = ({ type }: ReadableRestriction) => minMaxTypes.includes(type);

interface RewardLook {
  iconName: TokenIconName;
  iconBackground: BackgroundColor;
}

const onRewards = (iconName: TokenIconName): RewardLook => ({ iconName, iconBackground: 'rewardsIconBackground' });

export const racingBonusIcon: RewardLook = { iconName: 'RacingHorse', iconBackground: 'racingBonusIconBackground' };
export const casinoBonusIcon: RewardLook = { iconName: 'CasinoPoker', iconBackground: 'casinoBonusIconBackground' };
export const bonusBetIcon = onRewards('GenerosityBonusBet');
export const profitBoostIcon = onRewards('GenerosityProfitBoost');
export const liveProfitBoostIcon = onRewards('GenerosityLiveProfitBoost');
export const noSweatTokenIcon = onRewards('GenerosityNoSweat');
export const betBackIcon = onRewards('GenerosityBetBackToken');
export const boostBuilderIcon = onRewards('GenerosityBoostBuilder');
export const earlyWinIcon = onRewards('GenerosityEarlyWin');
export const sweepstakeIcon = onRewards('GenerosityRewards');
export const giftIcon = onRewards('GenerosityRewards');

/** Icon and background colour token by reward type, and by wallet type for the two cross-sell bonuses. */
export const generosityIconMap: Readonly<Record<RewardOrXSellWallet['type'], RewardLook>> = {
  USER_RACING_BONUS: racingBonusIcon,
  USER_CASINO_BONUS: casinoBonusIcon,
  BONUS_BET: bonusBetIcon,
  PROFIT_BOOST: profitBoostIcon,
  LIVE_PROFIT_BOOST: liveProfitBoostIcon,
  NO_SWEAT: noSweatTokenIcon,
  BET_BACK: betBackIcon,
  BOOST_BUILDER: boostBuilderIcon,
  EARLY_WIN: earlyWinIcon,
  SWEEPSTAKE: sweepstakeIcon,
  ADAPTIVE: giftIcon,
};
