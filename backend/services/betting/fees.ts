import type { BetFeesConfig } from '#/config/staticConfig/staticConfigTypes';
import type { Cents } from '../../world/book/bookTypes.ts';
import { regionOf, type ServiceCall } from '../service.ts';

/** What these states take for each bet. */
const fees: Readonly<Record<string, Cents>> = { IL: 50 };

export const feeIn = (region: string): Cents => fees[region.toUpperCase()] ?? 0;
export const feeOf = (call: ServiceCall): Cents => feeIn(regionOf(call));

/** How the app words it; nothing where bets are free of fees. */
export const describeFees = (region: string): BetFeesConfig | undefined =>
  feeIn(region) === 0
    ? undefined
    : {
        defaultFeeAmount: feeIn(region) / 100,
        feeAppliesText: 'A {feeAmount} fee applies to this bet',
        totalWithFee: '{totalAmount} (includes {feeAmount} fee)',
        totalChargeWithFee: 'Total wager ({totalAmount} with fee)',
        modal: {
          title: 'Transaction fee',
          description: 'Your state taxes each bet. We pass this on as a fee for every bet that you place.',
          feeAmount: 'Fee for each bet: {feeAmount}',
          gotItButton: 'Got it',
        },
      };
