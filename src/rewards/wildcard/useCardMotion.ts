import { useEffect, useEffectEvent } from 'react';
import {
  Easing,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { CARD_SCALE } from './cardSizes';

/** Durations in milliseconds, distances in points. */
const ANIMATION_CONFIG = {
  fade: { duration: 300 },
  expand: { duration: 500, easing: Easing.inOut(Easing.cubic) },
  float: { distance: 10, duration: 900, easing: Easing.inOut(Easing.sin) },
  turn: { degrees: 180, duration: 600, easing: Easing.inOut(Easing.cubic) },
} as const;

interface CardMotion {
  isPicked: boolean;
  isAnyPicked: boolean;
  hasReward: boolean;
  /** From the middle of the game to where the card lies, in points. */
  offset: number;
  onCentred(): void;
  onTurned(): void;
}

/**
 * The picked card moves to the middle, floats there until its reward is known, and turns over. The others fade. Without
 * motion the card is in its place at once.
 */
export function useCardMotion({ isPicked, isAnyPicked, hasReward, offset, onCentred, onTurned }: CardMotion) {
  const isStill = useReducedMotion();
  const expand = useSharedValue(0);
  const opacity = useSharedValue(1);
  const hover = useSharedValue(0);
  const turn = useSharedValue(0);
  const tellCentred = useEffectEvent(onCentred);
  const tellTurned = useEffectEvent(onTurned);

  useEffect(() => {
    if (!isAnyPicked) return;
    if (!isPicked) return opacity.set(withTiming(0, ANIMATION_CONFIG.fade));
    const centred = () => tellCentred();
    const { distance, ...float } = ANIMATION_CONFIG.float;
    const move = isStill ? { duration: 0 } : ANIMATION_CONFIG.expand;
    expand.set(
      withTiming(1, move, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(centred);
      }),
    );
    if (isStill) return;
    const floating = withRepeat(withSequence(withTiming(-distance, float), withTiming(0, float)), -1);
    hover.set(withDelay(ANIMATION_CONFIG.expand.duration, floating));
  }, [isAnyPicked, isPicked, isStill, expand, opacity, hover]);

  const canTurn = isPicked && hasReward;
  useEffect(() => {
    if (!canTurn) return;
    const turned = () => tellTurned();
    const { degrees, ...move } = ANIMATION_CONFIG.turn;
    const motion = isStill ? { duration: 0 } : move;
    const turning = withTiming(degrees, motion, (isFinished) => {
      'worklet';
      if (isFinished) scheduleOnRN(turned);
    });
    turn.set(withDelay(isStill ? 0 : ANIMATION_CONFIG.expand.duration, turning));
  }, [canTurn, isStill, turn]);

  const card = useAnimatedStyle(
    () => ({
      opacity: opacity.get(),
      transform: [
        { translateX: offset * (1 - expand.get()) },
        { translateY: hover.get() },
        { scale: 1 + (CARD_SCALE - 1) * expand.get() },
      ],
    }),
    [opacity, expand, hover, offset],
  );
  const back = useAnimatedStyle(
    () => ({
      opacity: turn.get() < 90 ? 1 : 0,
      transform: [{ perspective: 800 }, { rotateY: `${turn.get()}deg` }],
    }),
    [turn],
  );
  const front = useAnimatedStyle(
    () => ({
      opacity: turn.get() < 90 ? 0 : 1,
      transform: [{ perspective: 800 }, { rotateY: `${turn.get() - 180}deg` }],
    }),
    [turn],
  );
  return { card, back, front };
}
