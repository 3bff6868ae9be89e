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

/** Durations in milliseconds, distances in points, angles in degrees. */
const ANIMATION_CONFIG = {
  cardSelect: { unselectedDuration: 300, scale: 1.08, scaleDuration: 150, easing: Easing.inOut(Easing.quad) },
  cardCentreExpand: { duration: 500, easing: Easing.inOut(Easing.cubic) },
  cardFloat: { floatDistance: 10, duration: 900, easing: Easing.inOut(Easing.sin) },
  cardFlip: { degrees: 180, duration: 600, easing: Easing.inOut(Easing.cubic) },
} as const;
const { cardSelect, cardCentreExpand, cardFloat, cardFlip } = ANIMATION_CONFIG;

const SHADOW_SIZE = 4;

/** A card that rises casts a longer and darker shadow; one that turns would cast that of a whole card. */
function getShadow(hover: number, turn: number): string {
  'worklet';
  if (turn !== 0 && turn !== cardFlip.degrees) return 'none';
  return `0px ${SHADOW_SIZE - hover / 2}px ${SHADOW_SIZE}px rgba(0, 0, 0, ${0.2 - hover / 100})`;
}

function makeFloat() {
  const { floatDistance, ...move } = cardFloat;
  return withRepeat(withSequence(withTiming(-floatDistance, move), withTiming(0, move)), -1);
}

interface CardMotion {
  isPicked: boolean;
  isAnyPicked: boolean;
  /** The picked card is in the middle, and its reward is known. */
  canTurn: boolean;
  /** From the middle of the game to where the card lies, in points. */
  offset: number;
  onCentred(): void;
  onTurned(): void;
}

/**
 * The picked card stirs, moves to the middle once the others have faded, floats there until its reward is known, and turns
 * over. Without motion the reward is in its place at once.
 */
export function useCardMotion({ isPicked, isAnyPicked, canTurn, offset, onCentred, onTurned }: CardMotion) {
  const isStill = useReducedMotion();
  const expand = useSharedValue(0);
  const scale = useSharedValue(1);
  const opacity = useSharedValue(1);
  const hover = useSharedValue(0);
  const turn = useSharedValue(0);
  const tellCentred = useEffectEvent(onCentred);
  const tellTurned = useEffectEvent(onTurned);

  useEffect(() => {
    if (!isAnyPicked) return;
    if (!isPicked) return opacity.set(withTiming(0, { duration: isStill ? 0 : cardSelect.unselectedDuration }));
    if (isStill) {
      expand.set(1);
      return tellCentred();
    }
    const centred = () => tellCentred();
    scale.set(
      withRepeat(
        withTiming(cardSelect.scale, { duration: cardSelect.scaleDuration, easing: cardSelect.easing }),
        2,
        true,
      ),
    );
    const expanding = withTiming(1, cardCentreExpand, (isFinished) => {
      'worklet';
      if (isFinished) scheduleOnRN(centred);
    });
    expand.set(withDelay(cardSelect.unselectedDuration, expanding));
    hover.set(withDelay(cardSelect.unselectedDuration + cardCentreExpand.duration, makeFloat()));
  }, [isAnyPicked, isPicked, isStill, expand, scale, opacity, hover]);

  const isTurning = isPicked && canTurn;
  useEffect(() => {
    if (!isTurning) return;
    if (isStill) {
      turn.set(cardFlip.degrees);
      return tellTurned();
    }
    const turned = () => tellTurned();
    const { degrees, ...move } = cardFlip;
    const duration = hover.get() === 0 ? 0 : cardFloat.duration;
    const landing = withTiming(0, { duration, easing: cardFloat.easing });
    hover.set(withSequence(landing, withDelay(cardFlip.duration, makeFloat())));
    turn.set(
      withTiming(degrees, move, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(turned);
      }),
    );
  }, [isTurning, isStill, hover, turn]);

  // Without motion the picked card goes at once: nothing is there until its reward is known.
  const isGone = isStill && isAnyPicked && !isTurning;
  const card = useAnimatedStyle(
    () => ({
      opacity: opacity.get(),
      boxShadow: isGone ? 'none' : getShadow(hover.get(), turn.get()),
      transform: [
        { translateX: offset * (1 - expand.get()) },
        { translateY: hover.get() },
        { scale: scale.get() * (1 + (CARD_SCALE - 1) * expand.get()) },
      ],
    }),
    [opacity, expand, scale, hover, turn, offset, isGone],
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
  return { card, back, front, isStill };
}
