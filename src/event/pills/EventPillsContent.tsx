/*
 * Turns the pills offered by the event page's document into a row of tabs. The offered pills are
 * retitled where needed, passed through `pillEnhancer` and drawn by the bar. The selection belongs
 * to the screen's context: a press goes there and comes back as `selectedPill`.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { Pill } from '#/live/statsTabs/Pill';
import { PillStrip } from '#/live/statsTabs/PillStrip';
import type { EventPagePill } from '#/services/documents/live/eventPage';
import { useStateSelector } from '#/store/useStateSelector';
import { logEventPageViewed } from '../analytics/logEventPageViewed';
import { CardOptions, PillsOptions } from '../model/eventPageOptions';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { pillEnhancer } from './pillEnhancer';

interface PillBarProps {
  items: readonly EventPagePill[];
  selectedId: string;
  onPillPressCallback(id: string): void;
}

function PillBar({ items, selectedId, onPillPressCallback }: PillBarProps) {
  // `pillEnhancer` returns an empty list when the odds would be the only pill, and then the strip
  // goes too, padding included.
  if (items.length === 0) return null;
  // A press on the selected pill is swallowed, so it does not log a second page view.
  return (
    <PillStrip accessibilityRole="tablist" inset={12} paddingY="smaller">
      {items.map(({ id, title, nNotifications }) => (
        <Pill
          key={id}
          id={id}
          title={title}
          nNotifications={nNotifications}
          isSelected={id === selectedId}
          onPress={() => id !== selectedId && onPillPressCallback(id)}
        />
      ))}
    </PillStrip>
  );
}

/** Leads from the odds of a game to what is told about it. */
export function EventPillsContent({ eventId }: { eventId: number }) {
  const { data, isInPlay, isFinished, selectedPill, handlePillSelected } = useEventScreenContext();
  const { analytics, store } = useDependencies();
  const isUserLoggedIn = useStateSelector(isLoggedIn);
  const { data: eventStatus } = useGetEventStatus(eventId);
  const { summary } = QVLocalisedString('event.pillBar');
  // A missing document, layout or pills card gives undefined, which `pillEnhancer` answers with an
  // empty list.
  const offered = data?.layoutConfig?.find(({ type }) => type === CardOptions.PILLS)?.data;
  // Once the game is over the odds pill is titled as a summary. Its id stays, so selecting it
  // works as before, and the copy leaves the document's own pill untouched.
  const pills = offered?.map((pill) =>
    isFinished && pill.id === PillsOptions.ODDS ? { ...pill, title: summary } : pill,
  );

  function openPill(pill: string) {
    handlePillSelected(pill);
    // The new pill is passed explicitly, because `selectedPill` in this closure still names the
    // one from the last render. The state is read at the moment of the press.
    logEventPageViewed(analytics, { eventId, state: store.getState(), isInPlay, selectedPill: pill });
  }
  return (
    <PillBar
      items={pillEnhancer({ pills, data, hasBegun: isInPlay || isFinished, isUserLoggedIn, eventStatus })}
      selectedId={selectedPill}
      onPillPressCallback={openPill}
    />
  );
}
