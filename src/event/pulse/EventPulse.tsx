import { PulseHeader } from '#/content-components/pulse/PulseHeader';
import { PulseCardsOrigins, PulseHeaderSize } from '#/content-components/pulse/pulseTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { eventContentActions } from '../model/content/eventContentSlice';
import { getEventRecord } from '../model/eventRecordSelectors';
import { PULSE_PAGE_TYPES } from './pulseItems';
import { usePulseData } from './usePulseData';

const layoutConfig = {
  header: PulseHeaderSize.SMALL,
  isCardListVertical: false,
  origin: PulseCardsOrigins.EVENT_PAGE,
};

/**
 * What others bet on this game right now. Its place is held until that is known. It asks by itself, every few seconds:
 * the markets below aren't drawn again for it.
 */
export function EventPulse({ eventId, listKey }: { eventId: number; listKey: string }) {
  const dispatch = useStoreDispatch();
  const pulse = useStateSelector((state) => getEventRecord(state, { eventId })?.pulse);
  usePulseData({
    pageType: PULSE_PAGE_TYPES.event,
    eventId,
    onLoadData: ({ items: pulseItems, loaded }) =>
      dispatch(eventContentActions.eventPulseDataReceived({ eventId, pulseItems, loaded })),
  });
  const isLoading = !pulse?.loaded;
  if (!isLoading && pulse.pulseItems.length === 0) return null;
  return <PulseHeader listKey={listKey} items={pulse?.pulseItems} isLoading={isLoading} layoutConfig={layoutConfig} />;
}
