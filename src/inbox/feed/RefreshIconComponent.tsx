/*
 * Draws a button that asks the vendor for new cards and spins its icon as a sign that the press
 * was taken. The rotation lives in a shared value that the animated style reads, apart from the
 * request.
 */
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { brazeContentCards } from '#/shell/vendors/contentCards';
import { useTheme } from '../theme/useTheme';

const oneTurn = { duration: 600, easing: Easing.linear };

/** Has the vendor look for new cards. It turns once, however long that takes. */
export function RefreshIconComponent() {
  const { refreshIcon } = useTheme();
  // A shared value drives the style without rendering the component again for each frame.
  const degrees = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }), [degrees]);

  function refresh() {
    // After a turn the value rests at 360. Without going back to 0, the next press would animate
    // from 360 to 360 and nothing would move.
    degrees.set(0);
    degrees.set(withTiming(360, oneTurn));
    brazeContentCards()?.requestContentCardsRefresh();
  }
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('inbox.refresh')}
      width={44}
      height={44}
      alignChildren="center"
      contentPosition="center"
      onInteraction={refresh}
    >
      <Animated.View style={style}>
        <Icon name="refresh" size={20} fill={refreshIcon} />
      </Animated.View>
    </Touchable>
  );
}
