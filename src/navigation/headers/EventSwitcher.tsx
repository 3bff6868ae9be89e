import type { EventRecord } from '#/store/content/contentRecords';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useEventURLCreator } from '../urls/urlCreatorHooks';
import { Link } from '../links/Link';

function EventLink({ event, isCurrent }: { event: EventRecord; isCurrent: boolean }) {
  const link = useEventURLCreator(event.eventId);
  return (
    <Link {...link} minHeight={44} contentPosition="center" accessibilityCurrent={isCurrent ? 'page' : undefined}>
      <Text fontVariation={isCurrent ? 'bold' : 'default'} color={isCurrent ? 'heading' : 'link'}>
        {event.name}
      </Text>
    </Link>
  );
}

/** Leads from one event of a competition to the next. */
export function EventSwitcher({ events, eventId }: { events: readonly EventRecord[]; eventId?: number }) {
  if (events.length < 2) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <Row type="nav" gap="base" paddingX="screenEdge">
        {events.map((event) => (
          <EventLink key={event.eventId} event={event} isCurrent={Number(event.eventId) === eventId} />
        ))}
      </Row>
    </ScrollView>
  );
}
