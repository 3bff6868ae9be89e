import Animated, { withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { BodyText, Touchable } from '#/design-system/talvora';
import { getSportByEventId } from '../entry/playerCardLookups';

export interface PlayerSwapperButtonProps {
  open: boolean;
  setOpen(open: boolean): void;
  playerName: string;
  competitionName: string;
  eventId: number | undefined;
}

const LINE_HEIGHT = 20;
const TURN_IN_MS = 200;

export function PlayerSwapperButton({ open, setOpen, playerName, competitionName, eventId }: PlayerSwapperButtonProps) {
  const { analytics, store } = useDependencies();
  const isEnabled = useFeatureFlag(Flag.BRINDY_PLAYER_SWAPPER);
  const turned = useAnimatedStyle(
    () => ({ transform: [{ rotate: withTiming(open ? '180deg' : '0deg', { duration: TURN_IN_MS }) }] }),
    [open],
  );
  if (!isEnabled) return null;

  const text = QVLocalisedString(
    open ? 'playerCard.playerSwapper.hidePlayers' : 'playerCard.playerSwapper.switchPlayers',
  );
  function toggle() {
    setOpen(!open);
    analytics.log(open ? EventNames.PLAYER_CAROUSEL_CLOSED : EventNames.PLAYER_CAROUSEL_OPENED, () => ({
      competition: competitionName,
      sport: eventId ? getSportByEventId(store.getState(), eventId)?.name : competitionName,
      playerName,
      pageName: RouteNames.PLAYER_PROPS,
      module: ModuleNames.PLAYER_CAROUSEL,
      linkText: text,
    }));
  }
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap="space1"
      accessibilityRole="button"
      accessibilityState={{ expanded: open }}
      hitSlop={touchSlop(LINE_HEIGHT)}
      onPress={toggle}
    >
      <BodyText color="contentLink">{text}</BodyText>
      <Animated.View style={turned}>
        <Icon name="arrowDown" size={14} fill="link" />
      </Animated.View>
    </Touchable>
  );
}
