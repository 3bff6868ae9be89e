/*
 * Draws a thin strip with a handle that asks the page to pin its game or to let it go. Whether it
 * is pinned belongs to the caller: a press reports the opposite of `isPinned`, and the arrow turns
 * once the new value has come back as a prop.
 */
import { useEffect } from 'react';
import Animated, { useSharedValue, withSpring } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';

/**
 * Strip, handle and arrow share it. With `touchSlop` the handle answers over 14 + 16 + 14 = 44 in
 * height and 30 + 30 + 30 = 90 in width.
 */
export const PIN_COMPONENT_HEIGHT = 16;
/** The strip is lower than a thumb. */
const touchSlop = { top: 14, bottom: 14, left: 30, right: 30 };
const spring = { mass: 0.25, stiffness: 25 };
const handleStyle = { borderBottomLeftRadius: 2, borderBottomRightRadius: 2 };

interface DataVizPinComponentProps {
  isPinned: boolean;
  setPinnedCallback(isPinned: boolean): void;
}

/** The handle by which a game is pulled down from the page's header, to stay there, and is let go again. */
export function DataVizPinComponent({ isPinned, setPinnedCallback }: DataVizPinComponentProps) {
  const { analytics } = useDependencies();
  const angle = useSharedValue(0);
  // 180 turns the down arrow upwards. The angle starts at 0, so a handle that mounts pinned turns
  // at once.
  useEffect(() => angle.set(withSpring(isPinned ? 180 : 0, spring)), [isPinned, angle]);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }), [angle]);

  // `isPinned` is the value of the render that was pressed, so the event logged after the callback
  // still goes by the old state: false logs the opening.
  function togglePin() {
    setPinnedCallback(!isPinned);
    analytics.log(isPinned ? EventNames.CLOSED_STATS_OVERLAY : EventNames.OPENED_STATS_OVERLAY, {
      eventCategory: EventCategories.SPORTSBOOK,
      module: ModuleNames.EVENT_DISPLAY,
    });
  }
  return (
    <Column
      height={PIN_COMPONENT_HEIGHT}
      backgroundColor="content"
      borderTopWidth={1}
      borderTopColor="primary"
      alignChildren="center"
      zIndex={2}
    >
      <Touchable
        effect="opacity"
        width={30}
        height={PIN_COMPONENT_HEIGHT}
        backgroundColor="primary"
        style={handleStyle}
        hitSlop={touchSlop}
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('dataViz.pin')}
        accessibilityState={{ selected: isPinned }}
        alignChildren="center"
        onInteraction={togglePin}
      >
        <Animated.View style={turn}>
          <Icon name="arrowDown" size={PIN_COMPONENT_HEIGHT} fill="copyDarkBackground" />
        </Animated.View>
      </Touchable>
    </Column>
  );
}
