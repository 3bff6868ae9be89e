import { createSelector } from '@reduxjs/toolkit';
import { useState } from 'react';
import { formatAbsoluteMonthAndDay, formatAbsoluteTime } from '#/config/dates/dateFormats';
import { isWeb } from '#/config/platform/platformChecks';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { SEOFooter } from '#/design-system/sportsbook/seo/SEOFooter';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { Breadcrumbs } from './Breadcrumbs';
import { getEventRecord } from '../model/eventRecordSelectors';

interface OfEvent {
  eventId: number;
}

const competitionsWithoutFooter = [12677423];
/** Search engines read one time, wherever they ask from. */
const CLOCK_REGION = 'NJ';

export const createEventSEOFooterContent = () =>
  createSelector(
    [(state: RootState, { eventId }: OfEvent) => state.cache.cmsContent.events[eventId], getEventRecord],
    (event, record) => {
      if (!event?.name || !event.openDate || competitionsWithoutFooter.includes(event.competitionId ?? 0)) {
        return undefined;
      }
      const isDefaultTab = record?.defaultTab === record?.selectedTab;
      return QVLocalisedString(isDefaultTab ? 'seoFooter.event.default' : 'seoFooter.event.tab', {
        eventName: event.name,
        eventDate: formatAbsoluteMonthAndDay(event.openDate, CLOCK_REGION),
        eventTime: formatAbsoluteTime(event.openDate, CLOCK_REGION),
        tabName: record?.selectedTabName ?? '',
      });
    },
  );

/** The way from a game up to its competition and sport. At the end, where it takes no room from the odds. */
function EventTrail({ eventId }: OfEvent) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const record = useStateSelector((state) => getEventRecord(state, { eventId }));
  return (
    <Box paddingX="screenEdge">
      <Breadcrumbs
        eventTypeId={event?.eventTypeId}
        competitionId={event?.competitionId}
        eventId={eventId}
        eventTitle={event?.name}
        currentTab={record?.selectedTabName}
        isDefaultTab={record?.defaultTab === record?.selectedTab}
      />
    </Box>
  );
}

/** The foot of a game's web page, which search engines read, too. */
export function EventSeoFooter({ eventId }: OfEvent) {
  const [getText] = useState(createEventSEOFooterContent);
  const text = useStateSelector((state) => getText(state, { eventId }));
  if (!isWeb) return null;
  return (
    <>
      <EventTrail eventId={eventId} />
      {text && (
        <Box paddingTop="small">
          <SEOFooter text={text} />
        </Box>
      )}
    </>
  );
}
