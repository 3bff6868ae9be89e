/*
 * Shows a full-screen message with a button back, its texts picked by the reason that the caller
 * gives, or the empty one if none is given.
 */
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/**
 * The keys are also the type of the reason prop, so an entry added here is at once a reason that
 * callers may pass.
 */
const texts = {
  empty: { titleCopy: 'obp.emptyState.title', subtitleCopy: 'obp.emptyState.subtitle' },
  unavailable: { titleCopy: 'obp.emptyState.unavailableTitle', subtitleCopy: 'obp.emptyState.unavailableSubtitle' },
  over: {
    titleCopy: 'emptyState.eventFinishedState.eventFinishedTitle',
    subtitleCopy: 'emptyState.eventFinishedState.eventFinishedSubTitle',
  },
  live: { titleCopy: 'obp.emptyState.title', subtitleCopy: 'obp.emptyLiveState.subtitle' },
} as const;

/** Why there is nothing to build a bet on. */
export const EmptyKelvoraState = ({ reason = 'empty' }: { reason?: keyof typeof texts }) => (
  <ScreenEmptyState
    icon={reason === 'unavailable' ? undefined : 'emptyStateCoupons'}
    {...texts[reason]}
    buttonCopy="obp.emptyState.backButton"
    buttonShouldNavigateBack
  />
);
