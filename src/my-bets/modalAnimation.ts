/** The time that a shared bet takes to appear, in milliseconds. */
export const MODAL_ANIMATION_DURATION = 250;
