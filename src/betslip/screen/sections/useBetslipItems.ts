/*
 * Puts the rows of all sections of the main betslip into one list, in a fixed order. Each section
 * hook reads the store by itself and gives an empty array when it has nothing to show. The joined
 * list is compared by content with the one shown last, and the old array is handed out again while
 * they match, so its consumers see a change only when a row differs.
 */
import { dequal } from 'dequal';
import { useState } from 'react';
import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { selectUserSportsbookBonusBalance } from '#/account/model/walletSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useSameGameParlayPlusSection } from '../../sameGame/sections/useSameGameParlayPlusSection';
import { useSameGameParlaySection } from '../../sameGame/sections/useSameGameParlaySection';
import { useSgpExpanderSection } from '../../sameGame/sections/useSgpExpanderSection';
import { useTrendingLegsSection } from '../../trendingLegs/useTrendingLegsSection';
import type { BetslipItem } from './betslipItem';
import {
  BONUS_FUNDS,
  ITEM_SEPARATOR_BONUS_FUNDS_0_FULL,
  LOCATION_CHECK,
  SECTION_SPACE_BONUS_FUNDS_AFTER,
} from './itemFactories';
import { useMainBetSuspendedOrClosedSection } from './useMainBetSuspendedOrClosedSection';
import { useParlaySection } from './useParlaySection';
import { useStraightsExpanderSection } from './useStraightsExpanderSection';

const useLocationCheckSection = (): BetslipItem[] =>
  useStateSelector(selectShouldDownloadGeolocationPlugin) ? [LOCATION_CHECK] : [];

/**
 * The selector gives a boolean, so a balance that goes from 5 to 10 changes nothing here, while 0
 * or no balance hides the rows.
 */
const useBonusFundsSection = (): BetslipItem[] =>
  useStateSelector((state) => Boolean(selectUserSportsbookBonusBalance(state)))
    ? [BONUS_FUNDS, SECTION_SPACE_BONUS_FUNDS_AFTER, ITEM_SEPARATOR_BONUS_FUNDS_0_FULL]
    : [];

/** The rows of the main betslip: what can be bet on together first, then each selection by itself. */
export function useBetslipItems(): BetslipItem[] {
  // Every hook is called on each render, also for sections that turn out empty, because React
  // needs the same hooks in the same order.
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
  // The comparison must go deep: the spread above makes a new array each time, and rows can hold
  // nested objects such as a runner.
  if (dequal(shown, items)) return shown;
  // Setting state while rendering makes React run the component again at once. On that run the
  // rows equal the stored ones and the line above returns, so this ends only if the sections give
  // equal rows for an unchanged store.
  setShown(items);
  return items;
}
