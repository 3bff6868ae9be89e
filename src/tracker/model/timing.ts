/** How long a play is on that has nothing to show but its words, in ms. */
export const ANIMATION_MIN_DURATION = 3000;
export const POLLING_INTERVAL_IN_SECONDS = 2;
