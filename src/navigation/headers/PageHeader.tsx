import { isNative } from '#/config/platform/platformChecks';
import type { EventToEventData } from '#/event/header/useEventToEventRequest';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { EventSwitcher } from './EventSwitcher';

export interface PageHeaderProps {
  title?: string;
  eventTypeId?: number | string;
  competitionId?: number;
  eventId?: number;
  /** The other events of the competition. */
  eventToEventData?: EventToEventData;
  eventName?: string;
  /** Only the page's first tab has the page's heading: the others share its address. */
  isDefaultTab?: boolean;
}

/** The title of a web page. On a phone the navigator's header has it. */
export function PageHeader({ title, eventId, eventToEventData, eventName, isDefaultTab = true }: PageHeaderProps) {
  if (isNative) return null;
  return (
    <Column backgroundColor="content" paddingY="small" gap="siblingSpace">
      <Heading type={isDefaultTab ? 'h1' : 'p'} fontSize="title" paddingX="screenEdge">
        {eventName || title}
      </Heading>
      {eventToEventData && <EventSwitcher events={eventToEventData.sortedEvents} eventId={eventId} />}
    </Column>
  );
}
