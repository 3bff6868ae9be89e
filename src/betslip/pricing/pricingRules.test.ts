import { expect, test } from 'vitest';
import type { BetslipMode, QuickActionMode } from '../model/betslipTypes';
import { resolvePricePolicy, resolveScope } from './pricingRules';

interface Case {
  mode: BetslipMode;
  quick?: QuickActionMode;
  isBetting?: boolean;
  singles?: number;
  flags: [isEnabled: boolean, isEnabledForMultiples: boolean];
  expected: [scope: string | undefined, policy: string | undefined];
}

const off: Case['flags'] = [false, false];
const none = undefined;
const cases: Case[] = [
  { mode: 'CLOSED', quick: 'BAB', isBetting: true, singles: 1, flags: off, expected: ['SINGLES', 'SUGGESTED'] },
  { mode: 'CLOSED', singles: 3, flags: off, expected: ['PREVIEW', 'SUGGESTED'] },
  { mode: 'CLOSED', isBetting: true, flags: off, expected: [none, none] },
  { mode: 'CLOSED', isBetting: true, flags: [true, false], expected: [none, 'SUGGESTED'] },
  { mode: 'CLOSED', quick: 'OBP_FAST_BET', flags: [true, true], expected: [none, none] },
  { mode: 'STRAIGHTS', flags: [true, false], expected: [none, 'SUGGESTED'] },
  { mode: 'STRAIGHTS', flags: [false, true], expected: [none, none] },
  { mode: 'ROUND_ROBIN', flags: [true, false], expected: [none, none] },
  { mode: 'COMBINED_RR_TEASERS', flags: [true, true], expected: [none, 'SUGGESTED'] },
  { mode: 'TEASERS', flags: [true, true], expected: [none, none] },
];

test.each(cases)('a native app asks for $expected: %j', ({ mode, quick, isBetting, singles, flags, expected }) => {
  const situation = {
    isNative: true,
    betslipMode: mode,
    quickActionMode: quick ?? 'FAST_BET',
    needsExactPrice: isBetting ?? false,
  };
  const [isEnabled, isEnabledForMultiples] = flags;
  const policy = resolvePricePolicy(situation, { isEnabled, isEnabledForMultiples });
  expect([resolveScope(situation, singles ?? 2), policy]).toEqual(expected);
});
