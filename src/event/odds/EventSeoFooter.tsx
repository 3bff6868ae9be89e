import { createSelector } from '@reduxjs/toolkit';
import { useState } from 'react';
import { formatAbsoluteMonthAndDay, formatAbsoluteTime } from '#/config/dates/dateFormats';
import { SEOFooter } from '#/design-system/sportsbook/seo/SEOFooter';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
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

export function EventSeoFooter({ eventId }: OfEvent) {
  const [getText] = useState(createEventSEOFooterContent);
  return <SEOFooter text={useStateSelector((state) => getText(state, { eventId }))} />;
}
