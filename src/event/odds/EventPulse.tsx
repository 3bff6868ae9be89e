import { PulseHeader } from '#/content-components/pulse/PulseHeader';
import { PulseCardsOrigins, PulseHeaderSize } from '#/content-components/pulse/pulseTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventRecord } from '../model/eventRecordSelectors';

const layoutConfig = {
  header: PulseHeaderSize.SMALL,
  isCardListVertical: false,
  origin: PulseCardsOrigins.EVENT_PAGE,
};

/** What others bet on this game right now. Its place is held until that is known. */
export function EventPulse({ eventId, listKey }: { eventId: number | string; listKey: string }) {
  const pulse = useStateSelector((state) => getEventRecord(state, { eventId })?.pulse);
  const isLoading = !pulse?.loaded;
  if (!isLoading && pulse.pulseItems.length === 0) return null;
  return <PulseHeader listKey={listKey} items={pulse?.pulseItems} isLoading={isLoading} layoutConfig={layoutConfig} />;
}
