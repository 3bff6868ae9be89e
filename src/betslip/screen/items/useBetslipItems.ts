/*
 * Builds the main betslip's list by asking one hook per section for its rows and joining the
 * answers in a fixed order. The sections don't see each other here; the rows come out as plain
 * values for the list to draw.
 */
import { useSameGameParlayPlusSection } from '../../sameGame/useSameGameParlayPlusSection';
import { useSameGameParlaySection } from '../../sameGame/useSameGameParlaySection';
import { useSgpExpanderSection } from '../../sameGame/useSgpExpanderSection';
import { useTrendingLegsSection } from '../../trendingLegs/useTrendingLegsSection';
import { useBonusFundsSection } from '../sections/useBonusFundsSection';
import { useLocationCheckSection } from '../sections/useLocationCheckSection';
import { useMainBetSuspendedOrClosedSection } from '../sections/useMainBetSuspendedOrClosedSection';
import { useParlaySection } from '../sections/useParlaySection';
import { useStraightsExpanderSection } from '../sections/useStraightsExpanderSection';
import type { BetslipItem } from './betslipItem';

/** The rows of the main betslip: what can be bet on together first, then each selection by itself. */
export function useBetslipItems(): BetslipItem[] {
  // All hooks run on each render, whether their section has rows or not. A section with nothing to
  // show has to return an empty array, since spreading undefined into an array throws.
  const locationCheck = useLocationCheckSection();
  const bonusFunds = useBonusFundsSection();
  const parlay = useParlaySection();
  const sameGameParlayPlus = useSameGameParlayPlusSection();
  const sameGameParlay = useSameGameParlaySection();
  const suspendedOrClosed = useMainBetSuspendedOrClosedSection();
  const trendingLegs = useTrendingLegsSection();
  const sgpExpander = useSgpExpanderSection();
  const straights = useStraightsExpanderSection();
  // The order here is the order of the rows. The array is a new one each time, even when no row
  // has changed.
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
