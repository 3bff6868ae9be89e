import { nativeModule } from './bridge/nativeModule';

export const OddsFormat = { American: 'American', Decimal: 'Decimal' } as const;
export type OddsFormat = (typeof OddsFormat)[keyof typeof OddsFormat];

interface NativePricingModule {
  priceMarkets(marketIds: readonly string[]): void;
  updateOddsDisplayFormat(format: OddsFormat): void;
  updateSMPDetails(address: string, headers: Record<string, string> | undefined): void;
}

const shell = () => nativeModule<NativePricingModule>('NativePricingModule');

/** The shell draws some prices itself: of these markets and no others, in this format, from this service. Each may throw. */
export const priceMarkets = (marketIds: readonly string[]) => shell()?.priceMarkets(marketIds);
export const updateOddsDisplayFormat = (format: OddsFormat) => shell()?.updateOddsDisplayFormat(format);
export const updateSMPDetails = (address: string, headers?: Record<string, string>) =>
  shell()?.updateSMPDetails(address, headers);
