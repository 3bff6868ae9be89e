import { useRecovery } from '#/navigation/emptyStates/useRecovery';
import { CustomEventPageRouteScreen } from '../odds/CustomEventPageRouteScreen';

const REFRESH_DELAY = 60_000;

/** A game that has nothing to bet on yet. No tab would notice its first markets: the page is asked for again itself. */
export function EmptyEventPage({ eventTypeId, onRefresh }: { eventTypeId: number; onRefresh: () => void }) {
  useRecovery(true, onRefresh, REFRESH_DELAY);
  return <CustomEventPageRouteScreen eventTypeId={eventTypeId} isOver={false} />;
}
