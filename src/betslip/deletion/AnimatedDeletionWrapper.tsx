import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { prepareLayoutTransition } from '#/design-system/sportsbook/motion/prepareLayoutTransition';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { DELETE_LABEL_WIDTH, useSwipeToDelete } from './useSwipeToDelete';

interface AnimatedDeletionWrapperProps {
  /** Has the row leave without a swipe. */
  delete?: boolean;
  /** The row has left the screen; its owner takes it out of the list. */
  onCompletion: () => void;
  /** Nothing below has to close the gap. */
  isLastItem?: boolean;
  /** A line runs on into the next row: Android would draw a gap between rows that only touch. */
  overlapsNext?: boolean;
  /** For the whole width of the row. */
  slideOutInMs?: number;
  children: ReactNode;
}

/** A row that a swipe to the left takes away. A shorter swipe uncovers the button that does the same. */
export function AnimatedDeletionWrapper({
  delete: isDeleted = false,
  onCompletion,
  isLastItem = false,
  overlapsNext = false,
  slideOutInMs = 60,
  children,
}: AnimatedDeletionWrapperProps) {
  const { backgroundColors } = useStyleTheme();
  function finish() {
    onCompletion();
    if (!isLastItem) prepareLayoutTransition();
  }
  const swipe = useSwipeToDelete({ slideOutInMs, onGone: finish });
  const leave = useEffectEvent(() => {
    swipe.setIsUncovered(true);
    swipe.slideOut();
  });
  useEffect(() => {
    if (isDeleted) leave();
  }, [isDeleted]);
  return (
    // Around the label too: a row that is held open also moves on from there. Up and down a browser scrolls the list.
    <GestureDetector gesture={swipe.pan} touchAction="pan-y">
      <View
        testID="betslipListCellAnimatedDeletionWrapper"
        style={[
          styles.frame,
          overlapsNext && isAndroidDevice && styles.overlapping,
          swipe.isUncovered && { backgroundColor: backgroundColors.error },
        ]}
        onLayout={({ nativeEvent }) => swipe.measure(nativeEvent.layout.width)}
      >
        {swipe.isUncovered && (
          <Animated.View style={[styles.label, swipe.labelStyle]}>
            <Touchable
              fill
              contentPosition="center"
              alignChildren="center"
              accessibilityRole="button"
              testID="betslipDeleteButton"
              onInteraction={swipe.slideOut}
            >
              <Text color="copyDarkBackground" fontVariation="bold" numberOfLines={1}>
                {QVLocalisedString('app.swipeToDelete')}
              </Text>
            </Touchable>
          </Animated.View>
        )}
        <Animated.View style={swipe.rowStyle}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  overlapping: { marginBottom: -1 },
  label: { position: 'absolute', top: 0, bottom: 0, right: 0, width: DELETE_LABEL_WIDTH },
});
