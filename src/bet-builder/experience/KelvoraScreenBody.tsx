import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { EmptyKelvoraState } from './EmptyKelvoraState';
import { KelvoraFrame } from './frame/KelvoraFrame';
import { KelvoraExperience } from './KelvoraExperience';
import { EventSwitcher } from './switcher/EventSwitcher';
import { EventSwitcherDivider } from './switcher/EventSwitcherDivider';
import { useOfferedGames } from './switcher/useOfferedGames';
import { useKelvoraNext } from './useKelvoraNext';

/** A game's cards below the other games. They load beside each other. */
export function KelvoraScreenBody() {
  const { games, isLoading } = useOfferedGames();
  const { initialEvent, selectedEvent, setSelectedEvent } = useKelvoraNext(games);
  const hasGames = games && Object.keys(games.competitions).length > 0;
  const experience = selectedEvent ? <KelvoraExperience eventId={selectedEvent} /> : <EmptyKelvoraState />;
  return (
    <KelvoraFrame eventId={selectedEvent}>
      {hasGames ? (
        <EventSwitcher {...{ games, launchedFrom: initialEvent, selectedEvent, setSelectedEvent }} />
      ) : (
        <EventSwitcherDivider isLoading={isLoading} />
      )}
      {isLoading && !selectedEvent ? <FullScreenProgressView /> : experience}
    </KelvoraFrame>
  );
}
