/** How long a play is on that has nothing to show but its words, in ms. */
export const ANIMATION_MIN_DURATION = 3000;
/** How long what covers field or court comes and goes, in ms. */
export const FADE_ANIMATION_DURATION = 250;
/** How long the view turns to the goal, and back: the ground fades first, then what stands on it, in ms. */
export const TURN_DURATION = 2 * FADE_ANIMATION_DURATION;
export const POLLING_INTERVAL_IN_SECONDS = 2;
