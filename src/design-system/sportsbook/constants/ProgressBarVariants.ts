/** The looks of a progress bar's two parts. The end zone's is chosen in the order before the game, over, under, default. */
export const ProgressBarVariants = {
  isProgressPreGame: 'progress-PRE-GAME',
  isProgressDefault: 'progress-DEFAULT',
  isEndzonePreGame: 'endzone-PRE-GAME',
  isEndzoneOver: 'endzone-OVER',
  isEndzoneUnder: 'endzone-UNDER',
  isEndzoneDefault: 'endzone-DEFAULT',
} as const;
export type ProgressBarVariants = (typeof ProgressBarVariants)[keyof typeof ProgressBarVariants];
