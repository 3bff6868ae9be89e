import { Brand, casinoBrand } from '#/account/bridge/appDomain';

export const CasinoGameBadgeType = { New: 'new', Exclusive: 'exclusive', Jackpot: 'jackpot' } as const;
export type CasinoGameBadgeType = (typeof CasinoGameBadgeType)[keyof typeof CasinoGameBadgeType];

interface BadgeConfig {
  /** From its top to its bottom. */
  colors: readonly [string, string];
  /** Has the maker's shield before its text. */
  hasShield?: boolean;
}

const ownBadges: Record<CasinoGameBadgeType, BadgeConfig> = {
  new: { colors: ['#db273d', '#9c0925'] },
  jackpot: { colors: ['#8f2aeb', '#680ba6'] },
  exclusive: { colors: ['#5243f2', '#5210cc'], hasShield: true },
};

const partnerBadges: Record<CasinoGameBadgeType, BadgeConfig> = {
  ...ownBadges,
  jackpot: { colors: ['#00a4b2', '#01576f'] },
  exclusive: { colors: ['#5243f2', '#5210cc'] },
};

/** Nothing for a label that is no badge. */
export function findBadgeType(label = ''): CasinoGameBadgeType | undefined {
  return Object.values(CasinoGameBadgeType).find((type) => type === label.toLowerCase());
}

export const getBadgeConfig = (type: CasinoGameBadgeType, region: string): BadgeConfig =>
  (casinoBrand(region) === Brand.Ashkaro ? partnerBadges : ownBadges)[type];
