import type { ComponentType } from 'react';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { EmptyKelvoraState } from './EmptyKelvoraState';
import { KelvoraFrame } from './frame/KelvoraFrame';
import { EventSwitcher } from './switcher/EventSwitcher';
import { EventSwitcherDivider } from './switcher/EventSwitcherDivider';
import type { OfferedGames } from './switcher/useOfferedGames';
import { useKelvoraNext } from './useKelvoraNext';

interface KelvoraPageProps extends OfferedGames {
  hasSwitcher?: boolean;
  /** Draws what can be built on one game. */
  Experience: ComponentType<{ eventId: string }>;
}

/** A game's cards below the other games. They load beside each other. */
export function KelvoraPage({ games, isLoading, onRetry, hasSwitcher = true, Experience }: KelvoraPageProps) {
  const { initialEvent, selectedEvent, setSelectedEvent } = useKelvoraNext(games);
  const withoutGame = onRetry ? <PageFailed onRetry={onRetry} /> : <EmptyKelvoraState />;
  return (
    <KelvoraFrame eventId={selectedEvent}>
      {hasSwitcher && games && Object.keys(games.competitions).length > 0 ? (
        <EventSwitcher {...{ games, launchedFrom: initialEvent, selectedEvent, setSelectedEvent }} />
      ) : (
        <EventSwitcherDivider isLoading={hasSwitcher && isLoading && !onRetry} />
      )}
      {selectedEvent ? <Experience eventId={selectedEvent} /> : isLoading ? <FullScreenProgressView /> : withoutGame}
    </KelvoraFrame>
  );
}
