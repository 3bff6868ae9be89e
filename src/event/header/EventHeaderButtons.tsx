import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { useNavigation } from '#/navigation/router/useNavigation';
import { ContextualSearchPageType } from '#/services/search/searchMethods';

/** Opens the quick bets of a live game over whatever the customer follows it with. */
function QuickBetsButton({ eventId }: { eventId: number }) {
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

export function EventHeaderButtons({ eventId }: { eventId: number | undefined }) {
  return (
    <HeaderEnd>
      {eventId && <QuickBetsButton eventId={eventId} />}
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.EVENT, eventId }} />
    </HeaderEnd>
  );
}
