/** On a wide screen the score and what is watched stay in the middle. */
export const WIDEST_HEAD = 529;
