import { Column } from '#/design-system/sportsbook/layout/Column';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { EventPage } from './EventPage';

/** One game, with all that can be bet on it. */
export default function EventScreen() {
  const { eventTypeName = '', eventName = '' } = useScreenRouteParams<{ eventTypeName?: string; eventName?: string }>();
  const eventTypeId = useGetEventFromEventTypeUrl(eventTypeName)?.eventTypeId;
  const eventId = eventIdFromEventNameURLPart(eventName);
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <JoinNowBanner />
        <Column fill backgroundColor="screen">
          {eventId && eventTypeId ? (
            <EventPage key={eventId} eventId={eventId} eventTypeId={eventTypeId} />
          ) : (
            <PageNotFound />
          )}
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
