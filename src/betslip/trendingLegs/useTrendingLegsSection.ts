/*
 * Turns two flags from the store, whether the trending legs show and whether they are expanded,
 * into the rows of their betslip section.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetslipItem } from '../screen/sections/betslipItem';
import { createSectionSpace, fullSeparator } from '../screen/sections/itemFactories';
import { VM } from '../screen/sections/VM';
import { getIsTrendingLegsExpanded, getIsTrendingLegsSectionVisible } from './trendingLegsSelectors';

const sectionName = 'trendingLegs';

/**
 * Recomputed only when a flag changes, so the same array comes back in between. Collapsed, the
 * header, separator and space stay; hidden, there are no rows.
 */
const getTrendingLegsItems = createSelector(
  getIsTrendingLegsSectionVisible,
  getIsTrendingLegsExpanded,
  (isVisible, isExpanded): BetslipItem[] =>
    isVisible
      ? [
          { type: VM.TrendingLegsExpanderHeader },
          ...(isExpanded ? [{ type: VM.TrendingLegs }] : []),
          fullSeparator(sectionName),
          createSectionSpace({ sectionName, position: 'after' }),
        ]
      : [],
);

export const useTrendingLegsSection = (): BetslipItem[] => useStateSelector(getTrendingLegsItems);
