import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { useStateSelector } from '#/store/useStateSelector';
import { findBetsTab } from '../model/betsTab';
import { getEventRecord } from '../model/eventRecordSelectors';

const EventBetsTab = lazyPart(async () => (await import('../bets/EventBetsTab')).EventBetsTab);

/** A game that nobody can bet on any longer. Who has bet on it sees what has become of that. */
export function EventFinishedState({ eventId }: { eventId: number }) {
  const hasBets = useStateSelector((state) => findBetsTab(getEventRecord(state, { eventId })?.tabs.tabRecords));
  if (hasBets) {
    return (
      <EventBetsTab eventId={eventId} title={QVLocalisedString('emptyState.eventFinishedState.eventFinishedTitle')} />
    );
  }
  return (
    <ScreenEmptyState
      statusCode="404"
      includeIcon={false}
      titleCopy="emptyState.eventFinishedState.eventFinishedTitle"
      subtitleCopy="emptyState.eventFinishedState.eventFinishedSubTitle"
      buttonCopy="emptyState.eventFinishedState.eventFinishedBackButton"
      buttonShouldNavigateBack
    />
  );
}
