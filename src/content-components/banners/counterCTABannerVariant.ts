/** A banner that stands by itself, or the head of a section. */
export const CounterCTABannerVariant = { DEFAULT: 'DEFAULT', HEADER: 'HEADER' } as const;
export type CounterCTABannerVariant = (typeof CounterCTABannerVariant)[keyof typeof CounterCTABannerVariant];
