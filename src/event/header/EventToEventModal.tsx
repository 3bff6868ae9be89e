import { EventCategories, EventNames } from '#/analytics';
import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RowDivider } from '#/design-system/sportsbook';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { useKnownMarkets } from '#/markets/selections/references/useKnownMarkets';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { Link } from '#/navigation/links/Link';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';
import type { EventRecord } from '#/store/content/contentRecords';
import type { EventToEventData } from './useEventToEventRequest';
import { toggleMenuLogger } from './toggleMenuLogger';
import { EventScoreboard } from '../scoreboard/EventScoreboard';

const noEvents: readonly EventRecord[] = [];

function EventToEventModalListItem({ eventId, isLast }: { eventId: number; isLast: boolean }) {
  const { analytics } = useDependencies();
  const { goBackWithinSite } = useNavigation();
  const { route, parameters, title } = useEventURLCreator(eventId);
  const logNavigation = (destinationScreenName: string) =>
    analytics.log(EventNames.NAVIGATED_TO, {
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: 'event',
      module: 'event_menu',
      destinationScreenName,
    });
  return (
    <Column backgroundColor="content">
      <Link
        route={route}
        parameters={parameters}
        title={title}
        // The other game takes the place of this one.
        navOptions={isNative ? { replace: true } : undefined}
        analyticsHandler={logNavigation}
        onInteraction={isNative ? goBackWithinSite : undefined}
        direction="row"
        alignChildren="center"
        paddingRight="base"
      >
        <Column fill>
          <EventScoreboard eventId={eventId} />
        </Column>
        {route && <LinkArrow />}
      </Link>
      <RowDivider fullWidth={isLast} />
    </Column>
  );
}

/** The other games of the competition. */
export default function EventToEventModal() {
  const { modalLayoutProps } = useScreenRouteParams<{ modalLayoutProps?: EventToEventData }>();
  const { analytics } = useDependencies();
  const { goBackWithinSite } = useNavigation();
  const events = modalLayoutProps?.sortedEvents ?? noEvents;
  // The teams' badges come with their markets.
  useKnownMarkets(events.flatMap(({ primaryMarketId }) => primaryMarketId ?? []));
  function close() {
    toggleMenuLogger(analytics, false);
    goBackWithinSite();
  }
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ModalHeader title={modalLayoutProps?.competitionName ?? ''} closeButtonAction={close} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <Column fill backgroundColor="screen">
          <InterestedLiveEventIdsLifecycleHandler
            uniqueKey="e2emodal"
            idsToFetch={events.filter(({ inPlay }) => inPlay).map(({ eventId }) => eventId)}
          />
          <List
            items={events}
            keyExtractor={({ eventId }) => String(eventId)}
            itemRenderer={({ eventId }, index) => (
              <EventToEventModalListItem eventId={eventId} isLast={index === events.length - 1} />
            )}
            useFlashList
            fill
          />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
