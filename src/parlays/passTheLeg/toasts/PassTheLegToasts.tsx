import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { Toast } from '#/design-system/talvora';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { passTheLegActions, type PassTheLegToast, ToastActions, ToastType } from '../../model/passTheLegSlice';

const EASE_DURATION_IN_MS = 150;
const TOAST_DURATION_IN_MS = 3000;
const TOAST_DEQUEUE_DELAY_IN_MS = 200;
const TRANSLATE_Y_OFFSET = 60;
const WIDEST = 320;
const MARGIN = 16;

const intents = {
  [ToastType.SUCCESS]: 'positive',
  [ToastType.ERROR]: 'alert',
  [ToastType.WARNING]: 'alert',
  [ToastType.IMPORTANT]: 'important',
} as const;

/** Each stage with how long it lasts and what follows it. */
const stages = {
  coming: { durationInMs: 0, next: 'there' },
  there: { durationInMs: EASE_DURATION_IN_MS + TOAST_DURATION_IN_MS, next: 'going' },
  going: { durationInMs: EASE_DURATION_IN_MS, next: undefined },
} as const;

interface ToastHost {
  /** The way from a leg that was added to the others, where there is one. */
  showLegs?: () => void;
}

interface MovingToastProps extends ToastHost {
  toast: PassTheLegToast;
  onDismiss: () => void;
}

/** Moves in, stays a while and moves out again, or at once when its button is pressed. */
function MovingToast({ toast, showLegs, onDismiss }: MovingToastProps) {
  const { width } = useWindowDimensions();
  const [stage, setStage] = useState<keyof typeof stages>('coming');
  const goOn = useEffectEvent(() => {
    const { next } = stages[stage];
    if (next) setStage(next);
    else onDismiss();
  });
  useEffect(() => {
    const timer = setTimeout(() => goOn(), stages[stage].durationInMs);
    return () => clearTimeout(timer);
  }, [stage]);

  const act = toast.onPress ?? (toast.action === ToastActions.ADD ? showLegs : undefined);
  const hasButton = act !== undefined && toast.buttonText !== '';
  function press() {
    act?.();
    setStage('going');
  }
  return (
    <AnimatableView isVisible={stage === 'there'} duration={EASE_DURATION_IN_MS} translateY={TRANSLATE_Y_OFFSET}>
      <Toast
        width={Math.min(WIDEST, width - 2 * MARGIN)}
        intent={intents[toast.type]}
        title={toast.header || undefined}
        action={hasButton ? toast.buttonText : undefined}
        onPress={hasButton ? press : undefined}
      >
        {toast.message}
      </Toast>
    </AnimatableView>
  );
}

/** What has become of the legs that the customer adds and takes off, one after the other. */
export function PassTheLegToasts({ collabBetSlipId, showLegs }: { collabBetSlipId: string } & ToastHost) {
  const dispatch = useStoreDispatch();
  const toast = useStateSelector(({ passTheLeg }) => passTheLeg.toastQueues[collabBetSlipId]?.[0]);
  // A page that opens over this one shows them itself.
  const isInFront = useIsFocused();
  const isOver = isInFront && toast?.isVisible === false;
  useEffect(() => {
    if (!isOver) return undefined;
    const remove = () => dispatch(passTheLegActions.removeToast({ collabBetSlipId }));
    const timer = setTimeout(remove, TOAST_DEQUEUE_DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isOver, collabBetSlipId]);

  if (!toast?.isVisible || !isInFront) return null;
  return (
    <View style={styles.place} pointerEvents="box-none">
      <MovingToast
        toast={toast}
        showLegs={showLegs}
        onDismiss={() => dispatch(passTheLegActions.hideToast({ collabBetSlipId }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: MARGIN, right: MARGIN, bottom: 24, alignItems: 'center' },
});
