/** How far the game has got. */
export const AnimationStatus = {
  Idle: 'Idle',
  /** The picked card floats in the middle. */
  AnimatingPart1Complete: 'AnimatingPart1Complete',
  /** It turns over: the reward is known. */
  AnimatingPart2: 'AnimatingPart2',
  AnimationComplete: 'AnimationComplete',
  DataFetchError: 'DataFetchError',
} as const;
export type AnimationStatus = (typeof AnimationStatus)[keyof typeof AnimationStatus];

interface GameProgress {
  /** What the picked card's movements have reached, whatever the service says meanwhile. */
  isCentred: boolean;
  isTurned: boolean;
  hasReward: boolean;
  hasFailed: boolean;
}

export function getAnimationStatus({ isCentred, isTurned, hasReward, hasFailed }: GameProgress): AnimationStatus {
  if (hasFailed) return AnimationStatus.DataFetchError;
  if (!isCentred) return AnimationStatus.Idle;
  if (!hasReward) return AnimationStatus.AnimatingPart1Complete;
  return isTurned ? AnimationStatus.AnimationComplete : AnimationStatus.AnimatingPart2;
}
