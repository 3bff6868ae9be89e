import { Column } from '#/design-system/sportsbook/layout/Column';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { getReplayTimestamp } from '#/services/replay/debugSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { EventPageSkeleton } from './EventPageSkeleton';
import { EventScreen } from './EventScreen';
import { type EventRouteParams, useIsNewEventPage } from './useIsNewEventPage';

// Few games still open in the earlier layout.
const EarlierEventPage = lazyPart(async () => (await import('./EarlierEventPage')).EarlierEventPage, {
  Loading: EventPageSkeleton,
  isIndispensable: true,
});

const upward = { orientation: 'up', blur: 4 } as const;

/** One game, with all that can be bet on it, in the layout that its competition has. */
export default function EventRouteScreen() {
  const params = useScreenRouteParams<EventRouteParams & { eventName?: string }>();
  const eventTypeId = useGetEventFromEventTypeUrl(params.eventTypeName ?? '')?.eventTypeId;
  // A recorded game may be played back in place of the one that the address names.
  const recordedEventId = Number(useStateSelector(getReplayTimestamp)?.stubEventId);
  const eventId = recordedEventId || eventIdFromEventNameURLPart(params.eventName ?? '');
  const isNew = useIsNewEventPage(params);
  const Page = isNew ? EventScreen : EarlierEventPage;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        {!isNew && <JoinNowBanner />}
        <Column fill backgroundColor="screen">
          {eventId && eventTypeId ? (
            <Page key={eventId} eventId={eventId} eventTypeId={eventTypeId} />
          ) : (
            <PageNotFound />
          )}
        </Column>
        {isNew && <JoinNowBanner shadow={upward} />}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
