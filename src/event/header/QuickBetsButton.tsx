import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { useNavigation } from '#/navigation/router/useNavigation';

/** Opens the quick bets of a live game over whatever the customer follows it with. */
export function QuickBetsButton({ eventId }: { eventId: number }) {
  const { navigate } = useNavigation();
  const { data } = useGetEventStatus(eventId);
  if (!data?.isQuickBetsAvailable) return null;
  return (
    <Touchable
      effect="opacity"
      minWidth={44}
      minHeight={44}
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('quickbets.modal.title')}
      onInteraction={() => navigate(RouteNames.QUICK_BETS, { eventId })}
    >
      <Icon name="bolt" size={20} fill="copyDarkBackground" />
    </Touchable>
  );
}
