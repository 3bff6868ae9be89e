import { dequal } from 'dequal';
import { useState } from 'react';
import { useSameGameParlayPlusSection } from '../../sameGame/sections/useSameGameParlayPlusSection';
import { useSameGameParlaySection } from '../../sameGame/sections/useSameGameParlaySection';
import { useSgpExpanderSection } from '../../sameGame/sections/useSgpExpanderSection';
import { useTrendingLegsSection } from '../../trendingLegs/useTrendingLegsSection';
import { useBonusFundsSection } from './useBonusFundsSection';
import { useLocationCheckSection } from './useLocationCheckSection';
import { useMainBetSuspendedOrClosedSection } from './useMainBetSuspendedOrClosedSection';
import { useParlaySection } from './useParlaySection';
import { useStraightsExpanderSection } from './useStraightsExpanderSection';
import type { BetslipItem } from './betslipItem';

/** The rows of the main betslip: what can be bet on together first, then each selection by itself. */
export function useBetslipItems(): BetslipItem[] {
  const locationCheck = useLocationCheckSection();
  const bonusFunds = useBonusFundsSection();
  const parlay = useParlaySection();
  const sameGameParlayPlus = useSameGameParlayPlusSection();
  const sameGameParlay = useSameGameParlaySection();
  const suspendedOrClosed = useMainBetSuspendedOrClosedSection();
  const trendingLegs = useTrendingLegsSection();
  const sgpExpander = useSgpExpanderSection();
  const straights = useStraightsExpanderSection();
  const items = [
    ...locationCheck,
    ...bonusFunds,
    ...parlay,
    ...sameGameParlayPlus,
    ...sameGameParlay,
    ...suspendedOrClosed,
    ...trendingLegs,
    ...sgpExpander,
    ...straights,
  ];
  // Every price makes the sections anew: while they say the same, the list has nothing to draw.
  const [shown, setShown] = useState<BetslipItem[]>(items);
  if (dequal(shown, items)) return shown;
  setShown(items);
  return items;
}
