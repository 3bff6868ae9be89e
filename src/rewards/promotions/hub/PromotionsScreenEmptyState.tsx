/*
 * Tells the customer that the hub has nothing to show, with fixed copy.
 */
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

export const PromotionsScreenEmptyState = () => (
  <ScreenEmptyState
    icon="emptyStateCoupons"
    titleCopy="emptyState.emptyTabState.title"
    subtitleCopy="emptyState.emptyTabState.subtitle"
  />
);
