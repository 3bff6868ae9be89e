import { PageHeader, type PageHeaderProps } from '#/navigation/headers/PageHeader';
import { useEventToEventRequest } from './useEventToEventRequest';

/** The title of an event's page, with the way to the other events of its competition. */
export function PageHeaderEventToEvent({
  competitionId = 0,
  eventId = 0,
  ...props
}: Omit<PageHeaderProps, 'eventToEventData'>) {
  const eventToEventData = useEventToEventRequest({ competitionId });
  return <PageHeader {...props} competitionId={competitionId} eventId={eventId} eventToEventData={eventToEventData} />;
}
