export const SecondaryBannerVariant = {
  /** A line of its own. */
  FULL_WIDTH: 'FULL_WIDTH',
  /** Beside the customer's rewards. */
  CONDENSED: 'CONDENSED',
  /** A card of the promotions hub, with more to say. */
  FULL_WIDTH_COLUMN_LAYOUT: 'FULL_WIDTH_COLUMN_LAYOUT',
} as const;
export type SecondaryBannerVariant = (typeof SecondaryBannerVariant)[keyof typeof SecondaryBannerVariant];
