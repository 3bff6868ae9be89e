/**
 * Some press every button twice. The receipt opens and closes under their finger, and its buttons lie where the one is
 * that places bets: for so long the second press must not reach the other screen.
 */
export const DOUBLE_PRESS_IN_MS = 600;
