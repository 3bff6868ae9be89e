import { useSameGameParlayPlusSection } from '../../sameGame/useSameGameParlayPlusSection';
import { useSameGameParlaySection } from '../../sameGame/useSameGameParlaySection';
import { useSgpExpanderSection } from '../../sameGame/useSgpExpanderSection';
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
  return [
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
}
